/*
 * Lists rosters by number, marks the one in play and puts a lock on those that are not valid. A
 * click travels from the row through its onSelectRoster to one of two handlers of the box, and
 * from there to the screen's own onSelectRoster. Which handler the rows get depends on the Apply()
 * used: one for the user's own rosters, one for somebody else's.
 */
#include "team/lineupview/RosterSelectBoxUI.h"

#include "app/sound/AppSound.h"
#include "app/text/TextUtility.h"
#include "cards/rosters/RosterManager.h"
#include "engine/scene/FieldList.h"
#include "team/scene/TeamManageUtility.h"
#include "team/users/UserRosterInfo.h"
#include "ui/look/CustomColor.h"
#include "ui/screens/UIUtil.h"

COMPONENT(RosterSelectListItem)
COMPONENT(RosterSelectBoxUI)

std::string RosterSelectListItem::GetRosterName(int roster) {
  constexpr StringId kRoster{912017};
  return Manage::Utility::GetStringFormat(kRoster, roster == Roster::defRosterNo ? "A" : "B");
}

void RosterSelectListItem::Describe(Fields& f) {
  FIELDS(label_RosterName, sprite_Lock, sprite_Bg);
  METHOD(OnClick_Roaster);
}

void RosterSelectListItem::Apply(int playRoster, int roster, const RosterList& rosters) {
  currRoster = roster;
  UIUtil::SetLabel(label_RosterName, GetRosterName(roster), CustomColor::Color_112);
  UIUtil::SetColor(sprite_Bg, playRoster == roster ? CustomColor::Color_111 : CustomColor::Color_110);
  UIUtil::SetActive(sprite_Lock, !rosters.IsValidRoster(roster));
}

void RosterSelectListItem::OnClick_Roaster() {
  AppSound::PlayUISound(UIEffectSound::MenuSelect);
  onSelectRoster(currRoster);
}

void RosterSelectBoxUI::Describe(Fields& f) {
  FIELD(rows);
  METHOD(OnClose);
}

void RosterSelectBoxUI::Apply(int playroaster) {
  ShowRows(playroaster, RosterManager::Inst(), {this, &RosterSelectBoxUI::OnClick_SelectRoster});
}

void RosterSelectBoxUI::Apply(int playroaster, Ptr<UserRosterInfo> otherUser) {
  // Kept because the click handler asks it again, long after this call has returned.
  rosterInfo = std::move(otherUser);
  ShowRows(playroaster, *rosterInfo, {this, &RosterSelectBoxUI::OnClick_SelectRosterUser});
}

void RosterSelectBoxUI::ShowRows(int playroaster, const RosterList& rosters, const Callback<int>& onClick) {
  // Rows carry no number of their own: the first gets defRosterNo and each later one the next
  // number, so their order in the list matters.
  for (int roster = Roster::defRosterNo; const Ref<RosterSelectListItem>& row : rows) {
    row->Apply(playroaster, roster++, rosters);
    row->onSelectRoster = onClick;
  }
}

void RosterSelectBoxUI::OnClick_SelectRoster(int roster) {
  // The first roster is passed on without a check; another one must be valid, or the offer to buy
  // it opens instead.
  if (roster == Roster::defRosterNo || RosterManager::Inst().IsValidRoster(roster)) return onSelectRoster(roster);
  if (TeamManage::Utility::Open_Offer_RosterB({this, &TeamManage::Utility::OnMsgRosterAdd})) OnClose();
}

void RosterSelectBoxUI::OnClick_SelectRosterUser(int roster) {
  // Another user's locked roster can't be bought from here, so a click on it just closes the box.
  rosterInfo->IsValidRoster(roster) ? onSelectRoster(roster) : OnClose();
}
