/*
 * Draws the friendly room and passes the user's taps on through callbacks. Init connects the
 * toggles once, Apply prepares the screen for the host or the guest, and Refresh redraws the
 * choices from the room in VersusManager. A tap does not store a match setting here: it goes out
 * through a callback, and the screen follows on the next Refresh. The table of match kinds links
 * each toggle to its settings and its name.
 */
#include "modes/versus/friendly/FriendShipMatchMainUI.h"

#include "app/frame/Config.h"
#include "app/sound/AppSound.h"
#include "engine/layout/Template.h"
#include "engine/scene/FieldList.h"
#include "engine/ui/Button.h"
#include "engine/ui/Toggle.h"
#include "engine/ui/TouchArea.h"
#include "league/TeamUtility.h"
#include "league/tables/StadiumTBL.h"
#include "league/tables/TeamGroupTBL.h"
#include "modes/versus/VersusManager.h"
#include "modes/versus/start/VersusMatchFriendBottom.h"
#include "modes/versus/start/VersusMatchMiddle.h"
#include "modes/versus/start/VersusMatchTop.h"
#include "ui/lists/ScrollViewUI.h"
#include "ui/screens/UIUtil.h"

TEMPLATE("FriendShipMatch/GroundItem", FriendShipGroundItemUI)
TEMPLATE("FriendShipMatch/FriendShipMatchMainUI", FriendShipMatchMainUI)

namespace {

using enum Versus::eInningType;
using Match::GameRule;
using Match::PlayType;

// One row joins the three settings that a single toggle stands for with the text shown for them.
struct MatchKind {
  Versus::eInningType innings;
  GameRule rule;
  PlayType playType;
  StringId name;
};

/// In the order of the toggles.
constexpr MatchKind kKinds[] = {{Inning1, GameRule::Normal, PlayType::Play, {912202}},
                                {Inning3, GameRule::Normal, PlayType::Play, {912203}},
                                {Inning9, GameRule::Normal, PlayType::Play, {912204}},
                                {Inning9, GameRule::FullCount, PlayType::Play, {912205}},
                                {Inning9, GameRule::Normal, PlayType::Relay, {912206}}};

const VersusInfo& room() { return VersusManager::Inst().vsFriendly(); }

// Turns the room's settings back into a row of kKinds, so the enum must keep the table's order.
// Rule and play type are tested before the innings, because three rows have nine innings: nine
// innings with Relay gives 4, not 2.
int GetModeTypeIndex() {
  enum { kOneInning, kThreeInnings, kNineInnings, kFullCount, kSimulation };
  const VersusSetInfo& chosen = room().setInfo;
  if (chosen.ruleType == GameRule::FullCount) return kFullCount;
  if (chosen.playType == PlayType::Relay) return kSimulation;
  return chosen.inningType == Inning1 ? kOneInning : chosen.inningType == Inning3 ? kThreeInnings : kNineInnings;
}

// An id of 0 and an id without stadium data both give the text for the host's own ballpark.
Text GroundName(int stadiumID) {
  constexpr StringId kHostsPark{912207};
  const StadiumData* stadium = stadiumID != 0 ? Manage::Utility::GetStadiumData(stadiumID) : nullptr;
  return stadium ? Text(stadium->name) : Text(kHostsPark);
}

// The lambda copies the index and the callback. Captured by reference, both would be gone by the
// time of a tap.
void OnTap(const std::vector<Ref<Toggle>>& toggles, Callback<int> choose) {
  for (int index = 0; index < Count(toggles); ++index)
    toggles[index]->object().Get<TouchArea>()->onClick.Add([=] { choose(index); });
}

void SwitchOn(const std::vector<Ref<Toggle>>& toggles, int index) {
  // An index without a toggle is skipped, so a starter outside the row marks nothing.
  if (HasIndex(toggles, index)) toggles[index]->SetQuietly(true);
}

}  // namespace

void FriendShipGroundItemUI::Describe(Fields& f) {
  FIELDS(label_Name, Lit);
  METHOD(OnClickGround);
}

void FriendShipGroundItemUI::Apply(int stadium, bool isChosen) {
  stadiumID = stadium;
  object().name = Format("Ground.{0}", stadium);
  UIUtil::SetLabel(label_Name, GroundName(stadium));
  Lit->SetActive(isChosen);
}

void FriendShipMatchMainUI::Describe(Fields& f) {
  FIELDS(uiMatchTop, uiMatchMiddle, uiMatchBottom, toggle_HomeSp, toggle_AwaySp, toggle_Inning, FieldGroup, btn_Inning,
         btn_Ground, InningGroup, GroundGroup, leagueSelectGroup, uiGroundList);
  METHOD(OnShowInning);
  METHOD(OnShowGround);
  METHOD(OnCloseLists);
  METHOD(OnEL);
  METHOD(OnWL);
}

void FriendShipMatchMainUI::Init() {
  // Home and away share one callback that does not name the side. That works because a cover
  // leaves the user only their own row to tap.
  OnTap(toggle_HomeSp, {this, [this](int slot) { onSpChange(slot); }});
  OnTap(toggle_AwaySp, {this, [this](int slot) { onSpChange(slot); }});
  OnTap(toggle_Inning, {this, &FriendShipMatchMainUI::OnInning});
  // The toggle's number is the row in kKinds, so the layout may not hold more toggles than the
  // table has rows.
  for (int kind = 0; kind < Count(toggle_Inning); ++kind)
    UIUtil::SetLabel(toggle_Inning[kind]->object(), "Label", kKinds[kind].name);
}

void FriendShipMatchMainUI::Apply() {
  bool isHost = room().vsMatchInfo.isHost();
  uiMatchTop->Initalize(room(), false);
  uiMatchMiddle->HideTimer();
  uiMatchBottom->Initalize(room());
  // The bottom part gets its own copies of these callbacks, so they must be set before Apply; a
  // later assignment here would not reach it.
  uiMatchBottom->onRoasterChange = onRoasterChange;
  uiMatchBottom->MatchStart = onMatchStart;
  leagueSelectGroup->SetActive(Config::isQSL());
  // The cover goes over the other side's pitchers: the host plays at home and gets the away side
  // covered, the guest the reverse.
  At(FieldGroup, Match::FieldType::Away)->SetActive(isHost);
  At(FieldGroup, Match::FieldType::Home)->SetActive(!isHost);
  Refresh();
}

void FriendShipMatchMainUI::Refresh() {
  uiMatchBottom->Refresh();
  uiMatchMiddle->Apply(room().vsMatchInfo);
  // A new state of the room also closes an open list, so a choice needs no closing step of its
  // own.
  OnCloseLists();
  SwitchOn(toggle_HomeSp, room().vsMatchInfo.homeTeam.starter);
  SwitchOn(toggle_AwaySp, room().vsMatchInfo.awayTeam.starter);
  SwitchOn(toggle_Inning, GetModeTypeIndex());
  bool isHost = room().vsMatchInfo.isHost();
  UIUtil::SetButton(btn_Ground, isHost, GroundName(room().setInfo.stadiumID));
  UIUtil::SetButton(btn_Inning, isHost, kKinds[GetModeTypeIndex()].name);
}

// Rebuilds the whole list on opening and after each filter change, so the marked row matches the
// room's current ballpark.
void FriendShipMatchMainUI::SetGround() {
  auto add = [&](int stadiumID) {
    Ref<FriendShipGroundItemUI> row = uiGroundList->AddItem<FriendShipGroundItemUI>();
    row->Apply(stadiumID, stadiumID == room().setInfo.stadiumID);
    row->onClick = {this, &FriendShipMatchMainUI::OnGround};
  };
  uiGroundList->RemoveAll();
  // The host's own ballpark is added outside the loop, so it stays first and no league filter can
  // hide it.
  add(0);
  for (int stadiumID : StadiumTBL::GetUsableStadiumIDs()) {
    const TeamGroupData* club = TeamGroupTBL::GetTeamGroupByStadiumID(stadiumID);
    // With a filter of 3 all usable ballparks are listed, with 1 only those of clubs in league 1.
    // A ballpark without a club passes under any filter, even 0.
    if (!club || FilterType == kBothLeagues || FilterType == club->teamLeague) add(stadiumID);
  }
  uiGroundList->ResetPosition();
}

void FriendShipMatchMainUI::OnGround(int stadiumID) {
  // Tapping the ballpark already chosen sends nothing and just closes the lists. For another one
  // the list stays open until a Refresh closes it.
  stadiumID == room().setInfo.stadiumID ? OnCloseLists() : onGroundChange(stadiumID);
}

void FriendShipMatchMainUI::OnInning(int kind) {
  onModeChange(kKinds[kind].innings, kKinds[kind].rule, kKinds[kind].playType);
}

void FriendShipMatchMainUI::OnShowInning() {
  AppSound::PlayUISound(UIEffectSound::MenuSelect);
  InningGroup->SetActive(true);
}

void FriendShipMatchMainUI::OnShowGround() {
  AppSound::PlayUISound(UIEffectSound::MenuSelect);
  GroundGroup->SetActive(true);
  // The rows are filled only now, so they reflect the ballpark and filter at the moment of
  // opening.
  SetGround();
}

void FriendShipMatchMainUI::OnCloseLists() {
  InningGroup->SetActive(false);
  GroundGroup->SetActive(false);
}

void FriendShipMatchMainUI::ToggleLeague(int league) {
  // Flips one league's bit and leaves the other: from 3, switching league 1 gives 2, and switching
  // it again gives 3. Both can be off, which gives 0.
  FilterType ^= league;
  SetGround();
}
