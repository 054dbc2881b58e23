/*
 * Controls the roster editor: turns clicks into picks in `setInfo` and has the screen redrawn from
 * it. A click on a player sets or clears the destination or source, `ShowPicks` derives the step
 * from the number of picks, and `ChangeStepState` sets the filter and calls `Adjust`. Changes of
 * view or DH rule go through `Refresh`, which drops all picks and reloads the inventory. `Enter`
 * must find and bind the screen before its `Refresh`; after `Exit` there is no screen, and
 * `Refresh` and `Adjust` do nothing.
 */
#include "team/editor/TeamManageRosterScene.h"

#include "app/frame/AppScene.h"
#include "cards/CardManager.h"
#include "economy/carddetail/PlayerDetailBoxUI.h"
#include "economy/carddetail/PlayerDetailStateUI.h"
#include "league/TeamUtility.h"
#include "league/tables/TeamGroupTBL.h"
#include "team/editor/TeamManageRosterSceneUI.h"
#include "team/lineupview/PreviewBoxUI.h"
#include "team/roster/RosterMessages.h"
#include "team/scene/TeamManageScene.h"
#include "team/scene/TeamManageSceneUI.h"
#include "ui/boxes/MessageUI.h"
#include "ui/links/AppMove.h"
#include "user/UserBase.h"

using TeamManage::PositionFilterType;
using TeamManage::SelectCardType;
using Self = TeamManageRosterScene;

namespace {

/// The filter for pitchers of this role; `Usable` if it is a batter's position.
PositionFilterType GetPitcherFilterType(PlayerPosition role) {
  using enum PositionFilterType;
  if (role == PlayerPosition::SP) return PosSP;
  if (role == PlayerPosition::RP) return PosRP;
  return role == PlayerPosition::CP ? PosCP : Usable;
}

}  // namespace

TeamManageRosterScene::TeamManageRosterScene(TeamManageScene& scene, Type type)
    : TeamManageSubScene(scene, type), setInfo(TeamManage::ContentsType::TeamManageScene, RosterNoOf(type)) {
  setInfo.sortType = TeamManage::PlayerSortType::OldPlayer;
  // Without club data the DH setting keeps its default.
  if (auto* club = Manage::Utility::GetTeamGroupData(UserBase::Inst().TeamNo())) setInfo.SetDHType(club->teamIsWithDH);
}

void TeamManageRosterScene::Enter() {
  constexpr StringId kNoRosterB{929069};
  TeamManageSubScene::Enter();
  // Leaves before any screen is bound, because the rest of the editor reads the roster without
  // checking it.
  if (!setInfo.roster()) {
    scene.sceneMgr.Change(Type::Lobby, true);
    return MessageUI::ActiveBriefly(kNoRosterB);
  }
  rosterUI = sceneUI() ? sceneUI()->ActiveRosterLineupUI() : nullptr;
  if (rosterUI) Bind(*rosterUI);
  // A player view survives leaving and coming back; a staff view is replaced by the pitchers.
  setInfo.SetLineupType(setInfo.isPlayer() ? setInfo.lineupType() : LineupType::Pitcher);
  Refresh();
  if (sceneType == Type::Roster_A && UserBase::Inst().newDailyData.userCase != 0)
    Net::GProtocol::OnSend_N_MANAGEMENT_ENTER();
}

// Shows a given roster and reserve instead of the user's own cards, until `Exit` clears
// `demoRoster`.
void TeamManageRosterScene::Demonstrate(Ptr<Roster> roster, std::vector<Ptr<PlayerBase>> reserve, LineupType view) {
  setInfo.demoRoster = std::move(roster);
  demoReserve = std::move(reserve);
  setInfo.SetLineupType(view);
  setInfo.SetDHType(true);
  // Runs after the view is set, since `setInfo` tells from it which kind of player to keep.
  std::erase_if(demoReserve, [&](const auto& card) { return card->isPitcher() != setInfo.isPitcherType(); });
  Refresh();
}

void TeamManageRosterScene::Exit() {
  setInfo.demoRoster = nullptr;
  if (rosterUI) std::exchange(rosterUI, nullptr)->uiChoiceBox->Close();
  if (sceneUI()) sceneUI()->InactiveRosterLineupUI();
}

void TeamManageRosterScene::Bind(TeamManageRosterSceneUI& screen) {
  screen.onChangeLineupType = {this, &Self::OnChangeLineupType};
  screen.onChangeDH = {this, &Self::OnChange_DH};
  screen.onPreview = {this, [this] { PreviewBoxUI::Open(setInfo.roster(), setInfo.isDH()); }};
  screen.onAutoLineup = {this, &Self::OnClickAutoLineup};
  screen.onClickSwap = {this, &Self::OnClickSwap};
  screen.onClickSort = {this, [this] { rosterUI->uiChoiceBox->OpenSortUI(setInfo); }};
  screen.onClickFilter = {this, [this] { rosterUI->uiChoiceBox->OpenFilterUI(setInfo); }};
  // Sorting happens when the inventory takes its cards, so the list is handed over again. This
  // calls `Adjust` and not `ChangeStepState`, which would overwrite the filter the user has just
  // chosen.
  screen.uiChoiceBox->onChosen = {this, [this] {
                                    ApplyInventory();
                                    Adjust();
                                  }};

  RosterCardEvents players{
      {this, &Self::OnClickLineupCard}, {this, &Self::OnClickPlayerDetail}, {this, &Self::OnClickPlayerChange}};
  RosterCardEvents staff{
      {this, &Self::OnClickLineupStaff}, {this, &Self::OnClickStaffDetail}, {this, &Self::OnClickStaffChange}};
  screen.uiLineupGroup->playerEvents = players;
  screen.uiLineupGroup->staffEvents = staff;
  screen.uiLineupGroup->onClickEmptyCard = {this, &Self::OnClickLineupEmptyStaff};
  // The lineup has its copies by now, so the inventories can reuse the structs with another click
  // handler. Detail and change stay shared.
  players.onClickCard = {this, &Self::OnClickInvenCard};
  staff.onClickCard = {this, &Self::OnClickInvenStaff};
  screen.uiInvenGroup->events = players;
  screen.uiStaffInvenGroup->events = staff;
  BindSteps(screen);
}

void TeamManageRosterScene::BindSteps(TeamManageRosterSceneUI& screen) {
  constexpr int kRecruitLink = 210, kSellingPage = 1;
  screen.uiWaitStep->onTeamEquipEvent = {this, [this] { scene.sceneMgr.MoveTo(Type::TeamUniform, true); }};
  screen.uiWaitStep->onTeamPowerEvent = [] { AppMove::Action(kRecruitLink, 0); };
  screen.uiWaitStep->onTeamPriceEvent = [] { AppScene::Load(SceneType::PlayerRecruitScene, kSellingPage); };
  // One handler serves both panels, because it works out from the id which pick is meant.
  screen.uiSelectStep->onSelectCancel = screen.uiChangeStep->onSelectCancel = {this, &Self::OnClickCardCancel};
  screen.uiSelectStep->onDetail = screen.uiChangeStep->onDetail = {this, &Self::OnClickPlayerDetail};
  screen.uiChangeStep->onChange = {this, &Self::OnClickPlayerChange};
  screen.uiChangeStep->onPositionChangeEvent = {this, &Self::OnClickPositionChange};
  screen.uiChangeStaffStep->onSelectCancel = {this, &Self::OnClickStaffCancel};
  screen.uiChangeStaffStep->onDetail = {this, &Self::OnClickStaffDetail};
  screen.uiChangeStaffStep->onChange = {this, &Self::OnClickStaffChange};
}

// Picks are cleared first, so that the step, the filter and the drawing all start from an empty
// selection.
void TeamManageRosterScene::Refresh() {
  if (!rosterUI) return;
  setInfo.ResetCardUID();
  setInfo.ResetStaff();
  rosterUI->uiChoiceBox->Close();
  ApplyInventory();
  ChangeStepState(StepType::Wait);
}

void TeamManageRosterScene::Adjust() {
  if (rosterUI) rosterUI->Adjust(setInfo);
}

// Needs a bound screen: `Refresh` checks for one, and the choice box belongs to one.
void TeamManageRosterScene::ApplyInventory() { rosterUI->uiInvenGroup->Apply(setInfo, GetInventoryList()); }

std::vector<Ptr<PlayerBase>> TeamManageRosterScene::GetInventoryList() const {
  if (setInfo.demoRoster) return demoReserve;
  const CardManager& cards = CardManager::Inst();
  return setInfo.isPitcherType() ? cards.GetNonRosterPitchers(setInfo.rosterNo)
                                 : cards.GetNonRosterBatters(setInfo.rosterNo);
}

// The order matters: the filter depends on the step, and `Adjust` draws with both.
void TeamManageRosterScene::ChangeStepState(StepType step) {
  setInfo.stepType = step;
  SetFilterTypeByStepType();
  Adjust();
}

// If a player of the lineup is picked, the inventory shows those who can take his place.
void TeamManageRosterScene::SetFilterTypeByStepType() {
  using enum PositionFilterType;
  // In the other steps the filter stays as it is, so the list doesn't change under the user once
  // both cards are picked.
  if (setInfo.stepType != StepType::Wait && setInfo.stepType != StepType::Select) return;
  if (!setInfo.isDestCard()) {
    setInfo.filterType = setInfo.isPitcherType() ? PosPitcher : PosBatter;
    return;
  }
  // A starter's slot lists starters. A batter's slot gives `Usable`, which the inventory narrows
  // to those who can play that position.
  setInfo.filterType = GetPitcherFilterType(setInfo.destSlot().position);
}

void TeamManageRosterScene::OnChangeLineupType(LineupType type) {
  // Choosing the current view again keeps the picks, which `Refresh` would drop.
  if (type == setInfo.lineupType()) return;
  setInfo.SetLineupType(type);
  Refresh();
}

void TeamManageRosterScene::OnChange_DH(bool bDHo) {
  setInfo.SetLineupType(LineupType::Batter);
  setInfo.SetDHType(bDHo);
  Refresh();
}

void TeamManageRosterScene::ShowPicks() {
  constexpr StepType kByPicks[] = {StepType::Wait, StepType::Select, StepType::Change};
  // The two flags add up to 0, 1 or 2, which is the index into the table; a single pick leads to
  // `Select` whichever side it is on.
  ChangeStepState(kByPicks[setInfo.isDestCard() + setInfo.isSrcCard()]);
}

// The first pick becomes the destination and the next one the source. With A and B picked, a click
// on C replaces B, a click on B drops it, and a click on A makes B the destination.
void TeamManageRosterScene::OnClickLineupCard(int uID) {
  // While staff are shown, a click on a player just switches to the players and picks nobody.
  if (!setInfo.isPlayer()) return OnChangeLineupType(playerView());
  Ptr<PlayerBase> card = setInfo.roster()->SlotOf(setInfo.lineupKind(), uID).playerBase;
  if (!card) return;
  if (!setInfo.isDestCard()) {
    setInfo.SetDestInfo(card, SelectCardType::Lineup);
  } else if (card == setInfo.srcPlayer()) {
    setInfo.ResetSrcInfo();
  } else if (card != setInfo.destPlayer()) {
    setInfo.SetSrcInfo(card, SelectCardType::Lineup);
  } else if (setInfo.isSrcInLineup()) {
    // The source is copied over before it is reset. This keeps a lone pick from the lineup on the
    // destination side, which the filter relies on.
    setInfo.SetDestInfo(setInfo.srcPlayer(), SelectCardType::Lineup);
    setInfo.ResetSrcInfo();
  } else {
    // A source from the inventory stays where it is, so the user can choose another place for him.
    setInfo.ResetDestInfo();
  }
  ShowPicks();
}

void TeamManageRosterScene::OnClickInvenCard(int uID) {
  Ptr<PlayerBase> card = CardManager::Inst().FindCard(uID);
  if (!card) return;
  // A second click on the same card takes it back; any other card replaces the source, even one
  // from the lineup.
  card == setInfo.srcPlayer() ? setInfo.ResetSrcInfo() : setInfo.SetSrcInfo(card, SelectCardType::Inven);
  ShowPicks();
}

// Cancelling equals clicking the picked card once more, so it is passed to the handler of the list
// the card came from.
void TeamManageRosterScene::OnClickCardCancel(int uID) {
  bool isFromInventory = uID == setInfo.srcInfo.uID() && !setInfo.isSrcInLineup();
  isFromInventory ? OnClickInvenCard(uID) : OnClickLineupCard(uID);
}

void TeamManageRosterScene::OnClickPlayerDetail(int uID) {
  constexpr int kAllButtons = ToInt(PlayerDetailStateUI::btnType::Max);
  Ptr<PlayerBase> card = CardManager::Inst().FindCard(uID);
  if (!card) return;
  // The comparison opens only when both cards are picked and this is one of them; any other card
  // gets the plain detail box.
  bool isOfPair = setInfo.stepType == StepType::Change && (card == setInfo.destPlayer() || card == setInfo.srcPlayer());
  // The comparison reads each player's position from the card itself, so update the cards first.
  if (isOfPair) setInfo.roster()->PlaceTeam(setInfo.isDH());
  Ref<PlayerDetailBoxUI> box =
      isOfPair
          ? PlayerDetailBoxUI::OpenCompare(setInfo.rosterNo, setInfo.destPlayer(), setInfo.srcPlayer(), kAllButtons)
          : PlayerDetailBoxUI::OpenDetail(card, PlayerDetailBoxUI::Type::Defalut, kAllButtons);
  if (!box) return;
  // The box offers the same changes as the editor, so its buttons lead to the same handlers.
  box->onChangePlayer = {this, &Self::OnClickPlayerChange};
  box->onChangePosition = {this, &Self::OnClickPositionChange};
}
