#include "social/ticker/MissionNoticeUI.h"

#include "app/text/TextUtility.h"
#include "social/ticker/MissionNoticeManager.h"
#include "ui/boxes/MessageUI.h"
#include "ui/screens/UIUtil.h"
#include "user/UserBase.h"

COMPONENT(MissionNoticeUI)

namespace {

int TitleOf(int kind) {
  if (kind == MissionNoticeManager::kProgramme) return UserBase::Inst().newDailyData.isNewUser() ? 936084 : 936085;
  if (kind == MissionNoticeManager::kDaily) return 936086;
  return kind == MissionNoticeManager::kClub ? 936087 : 936010;
}

}  // namespace

void MissionNoticeUI::Describe(Fields& f) {
  FIELD(label_Title);
  FIELD(lines);
  METHOD(OnClickClose);
}

void MissionNoticeUI::Active(const std::map<int, MissionNoticeData>& messages, float activeTime) {
  using namespace Manage::Utility;
  SetActive(true);
  UIUtil::SetLabel(label_Title, StringId{936082});
  shownFor = 0;
  hideTime = activeTime < 0 ? MessageUI::StandardTime() : activeTime;
  isNotToast = false;
  auto message = messages.begin();
  for (const Ref<Label>& line : lines) {
    UIUtil::SetActive(line, message != messages.end());
    if (message == messages.end()) continue;
    const auto& [kind, data] = *message++;
    line->SetText(GetStringFormat(936083, GetString(TitleOf(kind)), SetNotUseNewLineText(data.missionNotice)));
    isNotToast = data.isNotToast;
  }
}

void MissionNoticeUI::OnUpdate() {
  shownFor += Time::realDelta;
  if (!isNotToast && shownFor >= hideTime) Inactive();
}

void MissionNoticeUI::OnClickClose() {
  if (isNotToast || shownFor >= 0.5f) Inactive();
}
