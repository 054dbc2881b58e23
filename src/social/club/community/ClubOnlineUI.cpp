/*
 * Lists the members who are online, from a copy that `Apply` takes. The refresh button only asks
 * `ClubInterface` for a new answer; the count and the rows change at the next `Apply`.
 */
#include "social/club/community/ClubOnlineUI.h"

#include "app/sound/AppSound.h"
#include "engine/layout/Template.h"
#include "engine/scene/FieldList.h"
#include "engine/ui/WrapContent.h"
#include "social/club/ClubManager.h"
#include "social/club/members/ClubSmallMemberItemUI.h"
#include "social/club/scene/ClubInterface.h"
#include "ui/screens/UIUtil.h"

TEMPLATE("Club/ItemUI/OnlineList", ClubOnlineUI)

void ClubOnlineUI::Describe(Fields& f) {
  FIELDS(label_Count, go_None, rows);
  METHOD(OnOnlineRefresh);
}

void ClubOnlineUI::Init() { rows->onFill = {this, &ClubOnlineUI::Fill}; }

void ClubOnlineUI::Apply() {
  // The copy keeps the indices given to `Fill` in step with the row count until the next `Apply`.
  online = ClubManager::Inst().online().lstUsers;
  UIUtil::SetLabel(label_Count, std::to_string(online.size()));
  UIUtil::SetActive(go_None, online.empty());
  rows->SetCount(Count(online));
}

void ClubOnlineUI::OnOnlineRefresh() {
  AppSound::PlayUISound(UIEffectSound::Ok);
  ClubInterface::OnClubOnlineMember();
}

void ClubOnlineUI::Fill(Object& row, int /*place*/, int index) {
  row.Get<ClubSmallMemberItemUI>()->Apply(At(online, index));
}
