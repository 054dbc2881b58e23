/*
 * Draws a lineup popup from `setInfo`, which holds the chosen roster, tab and batting order, and
 * from either the user's own rosters or those in `userRosterInfo`. Clicks change `setInfo` first
 * and then redraw, fully for a new tab, order or roster, but only the selection marks for a
 * clicked player. Derived boxes hook in through the virtual methods. `setInfo` must hold a value
 * before anything is shown or clicked, since it is used without a check.
 */
#include "team/lineupview/LineupViewBoxUI.h"

#include "cards/equipment/UniformUtility.h"
#include "cards/rosters/RosterManager.h"
#include "cards/rosters/TeamAbilityTBL.h"
#include "cards/rosters/TeamInfo.h"
#include "engine/scene/FieldList.h"
#include "engine/ui/Button.h"
#include "league/TeamUtility.h"
#include "team/badges/TeamAbilityUtility.h"
#include "team/lineupview/LineupViewPlayerListUI.h"
#include "team/lineupview/RosterSelectBoxUI.h"
#include "team/roster/RosterUtility.h"
#include "team/users/UserRosterInfo.h"
#include "team/widgets/TeamAbilityUnitUI.h"
#include "team/widgets/TeamInfoUI.h"
#include "team/widgets/TeamPowerUnitUI.h"
#include "ui/screens/UIUtil.h"
#include "user/UserBase.h"

using namespace Manage::Utility;

void LineupViewBoxUI::Describe(Fields& f) {
  PopupUI::Describe(f);
  FIELDS(button_Roster, uiRosterSelectBox, unit_TeamInfo, unit_TeamPower, uiLineupList, lstTeamAbility, uiToggleGroup);
  METHOD(OnClickPitcher);
  METHOD(OnClickBatter);
  METHOD(OnClick_DHo);
  METHOD(OnClick_DHx);
  METHOD(OnClickRoster);
  METHOD(OnClickMoveChangeLineup);
}

Ptr<Roster> LineupViewBoxUI::shownRoster() const {
  int rosterNo = setInfo->rosterNo();
  Ptr<Roster> roster =
      userRosterInfo ? userRosterInfo->FindRoster(rosterNo) : RosterManager::Inst().FindRoster(rosterNo);
  return roster ? roster : MakePtr<Roster>(rosterNo);
}

void LineupViewBoxUI::Apply(int rosterNo) {
  // Must come first, because `RefreshUI` finds the roster through `setInfo`.
  setInfo->SetRosterNo(rosterNo);
  // The uniform follows the roster just for the user's own club; looking at another user's lineup
  // leaves it alone.
  if (!userRosterInfo) RefreshUniformToRoster(rosterNo);

  const UserBase& user = UserBase::Inst();
  int teamID = userRosterInfo ? GetTeamIDFromTeamNO(userRosterInfo->userTeamNo) : user.TeamID();
  unit_TeamInfo->SetTeamSymbolFromTeamID(teamID, UnitEnum::TeamSymbol::Symbol_32, false);
  unit_TeamInfo->SetUserName(userRosterInfo ? userRosterInfo->userName : user.TeamName);
  unit_TeamInfo->SetUserNation(userRosterInfo ? userRosterInfo->userNation : user.nNation, true);
  RefreshUI();
}

void LineupViewBoxUI::RefreshUI() {
  Ptr<Roster> roster = shownRoster();
  RefreshTeamAbility(*roster);
  RefreshTeamPower(*roster);
  UIUtil::SetButton(button_Roster, true, RosterSelectListItem::GetRosterName(roster->rosterNo));
  uiToggleGroup.Apply(*setInfo);
  RefreshPlayers();
  // Any full redraw also closes the roster list, so it does not stay open over a changed lineup.
  uiRosterSelectBox->OnClose();
}

void LineupViewBoxUI::RefreshTeamAbility(const Roster& roster) {
  auto badge = [&](int slot) { return TeamAbilityTBL::Find(roster.teamAbilityIDs[slot]); };
  const TeamAbilityData* deck = badge(Match::TeamInfo::kDeckSlot);
  At(lstTeamAbility, 0)
      ->Apply(deck, badge(Match::TeamInfo::kEnchantSlot), TeamAbility::Utility::GetBonusAbility(roster, deck));
  // The first picture is already taken by the deck and enchant badges, so the pictures are one
  // ahead of the slots: picture 1 shows slot 0, and picture `kDeckSlot` shows slot `kDeckSlot -
  // 1`.
  for (int shape = 1; shape <= Match::TeamInfo::kDeckSlot; ++shape) {
    At(lstTeamAbility, shape)->Apply(badge(shape - 1));
    At(lstTeamAbility, shape)->SetTeamAbilityBG(TEAM_ABILITY_EFFECT_CATEGORY(shape));
  }
}

void LineupViewBoxUI::RefreshTeamPower(const Roster& roster) {
  // The user's own roster is passed by number. For another user the power is worked out here from
  // the slots of his roster.
  if (!userRosterInfo) return unit_TeamPower->SetTeamPowerInfo(roster.rosterNo, setInfo->isDH());
  unit_TeamPower->SetTeamPowerInfo(GetLineupPower(roster.Slots(LineupKind::Pitcher)),
                                   GetLineupPower(roster.Slots(LineupKind::WithDH)));
}

// The order without a designated hitter is asked for with the starter's number, because there the
// starting pitcher bats.
Roster::Cards LineupViewBoxUI::ShownCards(const Roster& roster) const {
  if (userRosterInfo) {
    if (setInfo->isPitcherType()) return userRosterInfo->GetLineupPitchers(roster.rosterNo);
    if (setInfo->isDH()) return userRosterInfo->GetLineupBatters(roster.rosterNo);
    return userRosterInfo->GetLineupBatters(roster.rosterNo, setInfo->starterNo);
  }
  if (setInfo->isPitcherType()) return roster.GetLineupPitchers();
  return setInfo->isDH() ? roster.GetLineupBatters() : roster.GetLineupBatters(setInfo->starterNo);
}

void LineupViewBoxUI::RefreshPlayers() {
  Ptr<Roster> roster = shownRoster();
  // Clears the selection before the items are built, since they read it from `setInfo` to draw
  // their marks.
  setInfo->SelPlayersClear();
  uiLineupList->onClickCard = {this, &LineupViewBoxUI::OnClickPlayer};
  ShowPlayers(ShownCards(*roster), roster->GetLineupStaffs(setInfo->isPitcherType()));
  uiLineupList->SetSelectActive(*setInfo);
}

void LineupViewBoxUI::ShowPlayers(const Roster::Cards& cards, const Roster::Staffs& staffs) {
  uiLineupList->Apply(*setInfo, cards, staffs, nullptr, false, false);
}

void LineupViewBoxUI::ShowLineup(LineupBoxSetInfo::LineupType type) {
  AppSound::PlayUISound(tabSound);
  // A click on the current tab still makes its sound but does not redraw, so the selected player
  // stays selected.
  if (type == setInfo->lineupType()) return;
  setInfo->SetLineupType(type);
  RefreshUI();
}

void LineupViewBoxUI::ShowDH(bool isDH) {
  AppSound::PlayUISound(tabSound);
  // As with the other tabs, choosing the order already shown keeps the selection.
  if (isDH == setInfo->isDH()) return;
  setInfo->SetDHType(isDH);
  RefreshUI();
}

// Marks the player without rebuilding the list, so the list's scroll position is not reset.
void LineupViewBoxUI::OnClickPlayer(int uID) {
  setInfo->SetPlayer(uID);
  uiLineupList->SetSelectActive(*setInfo);
}

void LineupViewBoxUI::OnClickRoster() {
  AppSound::PlayUISound(UIEffectSound::MenuSelect);
  if (userRosterInfo) {
    uiRosterSelectBox->Apply(setInfo->rosterNo(), userRosterInfo);
  } else {
    uiRosterSelectBox->Apply(setInfo->rosterNo());
  }
  // Set before the list is shown, so that a choice has somewhere to go.
  uiRosterSelectBox->onSelectRoster = {this, &LineupViewBoxUI::OnClick_SelectRoster};
  uiRosterSelectBox->SetActive(true);
}

void LineupViewBoxUI::OnClick_SelectRoster(int rosterNo) {
  uiRosterSelectBox->OnClose();
  // Choosing the roster already shown merely closes the list. Another one goes through the virtual
  // `ChangeRoster`, so that a derived box can do more than redraw.
  if (rosterNo != setInfo->rosterNo()) ChangeRoster(rosterNo);
}

void LineupViewBoxUI::OnClickMoveChangeLineup() {
  AppSound::PlayUISound(UIEffectSound::Ok);
  onChangeLineup(setInfo->rosterNo());
}
