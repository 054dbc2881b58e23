/*
 * Shows another user's team: name, uniform, badges, power, record against others, and the list of
 * pitchers or batters. ApplyLineup() stores the user's data and the roster number, fills the parts
 * that don't depend on the toggles, and ends in RefreshUI(), which draws the rest from setInfo and
 * userRosterInfo. The toggles change setInfo and call RefreshUI() again, while a change of roster
 * goes through the whole of ApplyLineup(). Init() has to come before all this because it creates
 * setInfo, and SetActiveByFriendButton() needs the user that ApplyLineup() stores.
 */
#include "team/lineupview/UserLineupViewBoxUI.h"

#include "app/frame/AppScene.h"
#include "app/sound/AppSound.h"
#include "cards/utility/TeamUtility.h"
#include "economy/equipment/widgets/UniformInfoItemUI.h"
#include "engine/scene/FieldList.h"
#include "engine/ui/Button.h"
#include "match/core/TeamInfo.h"
#include "shell/global/DataGlobalProtocol.h"
#include "social/club/ClubManager.h"
#include "social/friends/FriendManager.h"
#include "social/friends/FriendMessages.h"
#include "team/ability/TeamAbilityTBL.h"
#include "team/ability/TeamAbilityUtility.h"
#include "team/lineupview/LineupViewPlayerListUI.h"
#include "team/lineupview/RosterSelectBoxUI.h"
#include "team/roster/RosterUtility.h"
#include "team/widgets/TeamAbilityUnitUI.h"
#include "team/widgets/TeamInfoUI.h"
#include "team/widgets/TeamPowerUnitUI.h"
#include "ui/screens/MainUI.h"
#include "ui/screens/UIUtil.h"
#include "user/UserBase.h"
#include "user/UserRosterInfo.h"

TEMPLATE("BoxUI/UserLineupViewBoxUI", UserLineupViewBoxUI)

namespace {

struct Relation {
  bool isFriend, isOnline;
};

/// What the list of the present scene knows of that user.
std::optional<Relation> RelationTo(int userIndex) {
  // The user's own lineup gets no relation, so neither friend button shows for it.
  if (userIndex == UserBase::Inst().nUserKey()) return {};
  if (AppScene::sceneType() == SceneType::ClubScene) {
    for (const auto& member : ClubManager::Inst().members().lstUsers) {
      // Club membership says nothing about friendship, so isFriend stays false here even if the
      // two are friends.
      if (member->userKey == userIndex) return Relation{false, member->isLogin};
    }
  } else if (AppScene::sceneType() == SceneType::FriendScene) {
    if (auto pal = FriendManager::Inst().GetFriend(FriendType::Accept, userIndex)) return Relation{true, pal->isOnline};
  }
  // Also reached in other scenes, and when the user is not in the list that was searched.
  return {};
}

}  // namespace

Ref<UserLineupViewBoxUI> UserLineupViewBoxUI::Open() {
  return MainUI::ActiveUI<UserLineupViewBoxUI>(UI::UserLineupViewBox, "BoxUI/UserLineupViewBoxUI");
}

// Redraws nothing itself: it only hands out the open box, so that the caller can update it.
Ref<UserLineupViewBoxUI> UserLineupViewBoxUI::Refresh() {
  if (!MainUI::IsActiveUI(UI::UserLineupViewBox)) return {};
  return MainUI::GetUI<UserLineupViewBoxUI>(UI::UserLineupViewBox);
}

void UserLineupViewBoxUI::Describe(Fields& f) {
  FIELDS(buttonEx_FriendDelete, buttonEx_SendVersus, button_Roster, uiRosterSelectBox, unit_TeamInfo, unit_TeamPower,
         uiUniformInfo, uiLineupList, lstTeamAbility, uiToggleGroup, uiRateRecordsInfo);
  METHOD(OnClickPitcher);
  METHOD(OnClickBatter);
  METHOD(OnClick_DHo);
  METHOD(OnClick_DHx);
  METHOD(OnClickRoster);
  METHOD(OnClickFriendDelete);
  METHOD(OnClickFriendSendVersus);
  METHOD(OnClose);
}

void UserLineupViewBoxUI::Init() {
  // Replaces all earlier choices of roster, lineup and DH with a fresh set.
  setInfo.emplace(LineupView::ContentsType::UserView, true, LineupBoxSetInfo::SelectType::None);
  uiRosterSelectBox->OnClose();
}

bool UserLineupViewBoxUI::Shuts() {
  OnClose();
  return true;
}

void UserLineupViewBoxUI::ApplyLineup(int rosterNo, Ptr<UserRosterInfo> userInfo, Ptr<UserVsRankInfo> userVsRank) {
  setInfo->SetRosterNo(rosterNo);
  // The parameter is empty after the move, so the code below reads the field.
  userRosterInfo = std::move(userInfo);
  userVsRankInfo = std::move(userVsRank);

  int teamID = Manage::Utility::GetTeamIDFromTeamNO(userRosterInfo->userTeamNo);
  Ptr<Roster> roster = userRosterInfo->FindRoster(rosterNo);
  unit_TeamInfo->SetTeamSymbolFromTeamID(teamID, UnitEnum::TeamSymbol::Symbol_32, false);
  unit_TeamInfo->SetUserName(userRosterInfo->userName);
  unit_TeamInfo->SetUserNation(userRosterInfo->userNation, true);
  // A roster the user doesn't have gives uniform item 0.
  uiUniformInfo->Apply(teamID, roster ? roster->uniformItemID : 0);
  uiRateRecordsInfo.Apply(userVsRankInfo.get());
  RefreshUI();
}

void UserLineupViewBoxUI::RefreshUI() {
  Ptr<Roster> roster = userRosterInfo->FindRoster(setInfo->rosterNo());
  // An empty roster with the same number stands in for a missing one, so the steps below need no
  // null checks and the button still shows the right name.
  if (!roster) roster = MakePtr<Roster>(setInfo->rosterNo());
  RefreshTeamAbility(*roster);
  // Batting power is taken from the lineup with a DH whichever way the toggle stands, so switching
  // it leaves the number unchanged.
  unit_TeamPower->SetTeamPowerInfo(Manage::Utility::GetLineupPower(roster->Slots(LineupKind::Pitcher)),
                                   Manage::Utility::GetLineupPower(roster->Slots(LineupKind::WithDH)));
  UIUtil::SetButton(button_Roster, true, RosterSelectListItem::GetRosterName(roster->rosterNo));
  uiToggleGroup.Apply(*setInfo);
  RefreshPlayers(*roster);
  uiRosterSelectBox->OnClose();
}

void UserLineupViewBoxUI::RefreshTeamAbility(const Roster& roster) {
  auto badge = [&](int slot) { return TeamAbilityTBL::Find(roster.teamAbilityIDs[slot]); };
  const TeamAbilityData* deck = badge(Match::TeamInfo::kDeckSlot);
  // Picture 0 is shared by the deck and the enchant badge, and also gets the bonus that the deck
  // badge gives this roster.
  At(lstTeamAbility, 0)
      ->Apply(deck, badge(Match::TeamInfo::kEnchantSlot), TeamAbility::Utility::GetBonusAbility(roster, deck));
  // The remaining pictures are one ahead of the badge slots: picture 1 shows slot 0 with the
  // background of category 1, picture 2 shows slot 1 with category 2, and so on up to picture
  // kDeckSlot.
  for (int shape = 1; shape <= Match::TeamInfo::kDeckSlot; ++shape) {
    At(lstTeamAbility, shape)->Apply(badge(shape - 1));
    At(lstTeamAbility, shape)->SetTeamAbilityBG(TEAM_ABILITY_EFFECT_CATEGORY(shape));
  }
}

void UserLineupViewBoxUI::RefreshPlayers(const Roster& roster) {
  bool isPitcher = setInfo->isPitcherType();
  // Without a DH the batters depend on the chosen starter too, so his number goes along with the
  // roster's.
  Roster::Cards cards = isPitcher         ? userRosterInfo->GetLineupPitchers(roster.rosterNo)
                        : setInfo->isDH() ? userRosterInfo->GetLineupBatters(roster.rosterNo)
                                          : userRosterInfo->GetLineupBatters(roster.rosterNo, setInfo->starterNo);
  uiLineupList->Apply(*setInfo, cards, roster.GetLineupStaffs(isPitcher), nullptr, false, false);
}

void UserLineupViewBoxUI::SetActiveByFriendButton() {
  std::optional<Relation> relation = RelationTo(userRosterInfo->userIndex);
  // Both buttons appear for any relation, but each is enabled on its own condition. A club member
  // who is online gets a disabled delete button and an enabled invitation.
  UIUtil::SetActive(buttonEx_FriendDelete, relation.has_value());
  UIUtil::SetActive(buttonEx_SendVersus, relation.has_value());
  if (!relation) return;
  buttonEx_FriendDelete->SetEnabled(relation->isFriend);
  buttonEx_SendVersus->SetEnabled(relation->isOnline);
}

void UserLineupViewBoxUI::ShowLineup(LineupBoxSetInfo::LineupType type) {
  AppSound::PlayUISound(UIEffectSound::Ok);
  // The click sounds even when the choice is already shown; only the redraw is skipped.
  if (type == setInfo->lineupType()) return;
  setInfo->SetLineupType(type);
  RefreshUI();
}

void UserLineupViewBoxUI::ShowDH(bool isDH) {
  AppSound::PlayUISound(UIEffectSound::Ok);
  if (isDH == setInfo->isDH()) return;
  setInfo->SetDHType(isDH);
  RefreshUI();
}

void UserLineupViewBoxUI::OnClickRoster() {
  AppSound::PlayUISound(UIEffectSound::MenuSelect);
  // Passing the user's data makes the box judge locks and clicks by that user's rosters, not by
  // one's own.
  uiRosterSelectBox->Apply(setInfo->rosterNo(), userRosterInfo);
  uiRosterSelectBox->onSelectRoster = {this, &UserLineupViewBoxUI::OnClick_SelectRoster};
  uiRosterSelectBox->SetActive(true);
}

void UserLineupViewBoxUI::OnClick_SelectRoster(int rosterNo) {
  uiRosterSelectBox->OnClose();
  // Both pointers are passed by value, so ApplyLineup() can move them back into the same fields
  // without losing them. A full pass is needed because the uniform belongs to the roster.
  if (rosterNo != setInfo->rosterNo()) ApplyLineup(rosterNo, userRosterInfo, userVsRankInfo);
}

void UserLineupViewBoxUI::OnClickFriendDelete() {
  // Disabled before the request goes out, so that a second click doesn't send it again.
  buttonEx_FriendDelete->SetEnabled(false);
  if (!userRosterInfo->isValid()) return;
  Net::GProtocol::OnSend_R_FRIEND_DELETE(uint8_t(userRosterInfo->userDivision), userRosterInfo->userIndex);
}

void UserLineupViewBoxUI::OnClickFriendSendVersus() {
  if (!userRosterInfo->isValid()) return;
  DataGlobalProtocol::Inst().OnSend_R_EXERCISE_INVITE_SEND(userRosterInfo->userIndex, userRosterInfo->userName);
}

void UserLineupViewBoxUI::OnClose() {
  // Resetting on the way out means the next opening doesn't start with this user's roster and
  // toggles.
  Init();
  SetActive(false);
}
