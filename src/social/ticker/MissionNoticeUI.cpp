/*
 * Shows which missions were just completed and hides itself again. `Active` fills the lines and
 * restarts the clock, `OnUpdate` hides a toast when its time is up, and `OnClickClose` lets the
 * user close the notice.
 */
#include "social/ticker/MissionNoticeUI.h"

#include "app/text/TextUtility.h"
#include "engine/scene/FieldList.h"
#include "social/ticker/MissionNoticeManager.h"
#include "ui/boxes/MessageUI.h"
#include "ui/screens/UIUtil.h"
#include "user/UserBase.h"

COMPONENT(MissionNoticeUI)

namespace {
constexpr int kNewPlayer = 936084, kComeback = 936085, kDailyText = 936086, kClubText = 936087, kMission = 936010;

int TitleOf(int kind) {
  if (kind == MissionNoticeManager::kProgramme)
    return UserBase::Inst().newDailyData.isNewUser() ? kNewPlayer : kComeback;
  if (kind == MissionNoticeManager::kDaily) return kDailyText;
  // A kind outside the enum gets the general title.
  return kind == MissionNoticeManager::kClub ? kClubText : kMission;
}

}  // namespace

void MissionNoticeUI::Describe(Fields& f) {
  FIELDS(label_Title, lines);
  METHOD(OnClickClose);
}

void MissionNoticeUI::Active(const std::map<int, MissionNoticeData>& messages, float activeTime) {
  constexpr StringId kMissionComplete{936082}, kTitleAndText{936083};
  using namespace Manage::Utility;
  SetActive(true);
  UIUtil::SetLabel(label_Title, kMissionComplete);
  shownFor = 0;
  hideTime = activeTime < 0 ? MessageUI::StandardTime() : activeTime;
  isNotToast = false;
  auto message = messages.begin();
  // The map is sorted by kind, so daily missions come first, then those of clubs. Messages beyond
  // the last line are not shown.
  for (const Ref<Label>& line : lines) {
    UIUtil::SetActive(line, message != messages.end());
    // Goes on instead of stopping, so that the lines left over are hidden and don't keep an old
    // text.
    if (message == messages.end()) continue;
    const auto& [kind, data] = *message++;
    line->SetText(GetStringFormat(kTitleAndText, GetString(TitleOf(kind)), SetNotUseNewLineText(data.missionNotice)));
    isNotToast = data.isNotToast;
  }
}

void MissionNoticeUI::OnUpdate() {
  shownFor += Time::realDelta;
  // A notice that is not a toast ignores the time and waits for the user.
  if (!isNotToast && shownFor >= hideTime) Inactive();
}

void MissionNoticeUI::OnClickClose() {
  // A toast ignores clicks in its first half second, so it can't vanish as soon as it appears.
  if (isNotToast || shownFor >= 0.5f) Inactive();
}
