/*
 * Drives the card inventory: it binds the screen's buttons to handlers, fills the screen from the
 * card and staff managers, and sends lock and extension requests. Entering fetches the screen and
 * binds the callbacks before the first draw. Leaving drops the screen, so the public redraws first
 * check that it is there. The current tab is kept here, while the view of the player list is read
 * from the screen and handed back when the list is drawn again. Releasing, enchanting and training
 * are passed on to other code.
 */
#include "team/inventory/PlayerInvenScene.h"

#include "app/tables/constants/GameCommonTBL.h"
#include "app/text/TextUtility.h"
#include "cards/CardManager.h"
#include "cards/CardMessages.h"
#include "cards/links/TeamManageLinks.h"
#include "cards/rosters/RosterManager.h"
#include "cards/staff/StaffManager.h"
#include "economy/MoneyUtility.h"
#include "economy/carddetail/PlayerDetailBoxUI.h"
#include "economy/carddetail/PlayerDetailStateUI.h"
#include "team/inventory/InventoryMessages.h"
#include "team/inventory/ManageInventoryTBL.h"
#include "team/inventory/PlayerInvenSceneUI.h"
#include "team/inventory/Releases.h"
#include "team/scene/TeamManageScene.h"
#include "team/scene/TeamManageSceneUI.h"
#include "team/scene/TeamManageUtility.h"
#include "ui/boxes/MessageBoxUI.h"
#include "ui/boxes/MessageUI.h"

namespace GProtocol = Net::GProtocol;

namespace {

constexpr int kAllDetailButtons = ToInt(PlayerDetailStateUI::btnType::Max);

int InventorySize(bool isPlayer) { return isPlayer ? CardManager::Inst().invenCount : StaffManager::Inst().invenCount; }

// Goes by the size held at the moment of the call, so after an extension the same call finds the
// next step.
const ManageInventoryTBLData* NextExtension(bool isPlayer) {
  return ManageInventoryTBL::GetCost(InventorySize(isPlayer), isPlayer ? 1 : 2);
}

/// Cuts the list down to what one request can name, and returns the rest.
std::vector<int> CutOverflow(std::vector<int>& uids) {
  // If the limit were 3, five uids would leave the first three in `uids` and return the last two.
  // `min` keeps `end` inside a list that is shorter than the limit; the rest is then empty.
  auto end = uids.begin() + std::min(Count(uids), GProtocol::kMostCardsPerRequest);
  std::vector<int> rest(end, uids.end());
  uids.erase(end, uids.end());
  return rest;
}

}  // namespace

CardList PlayerInvenScene::GetPlayerList(ListState state) {
  // Staff and non-roster have to be handled before the cast below: their values are 4 and 3, which
  // are not roster numbers.
  if (state == ListState::Staff) return {};
  if (state == ListState::NonRoster) return CardManager::Inst().GetNonRosterPlayers();
  return CardManager::Inst().GetRosterPlayers(ToInt(state));
}

bool PlayerInvenScene::Check_RosterB() { return RosterManager::Inst().IsValidRoster(2); }

void PlayerInvenScene::Enter() {
  TeamManageSubScene::Enter();
  uiInvenScene = sceneUI() ? sceneUI()->ActivePlayerInventoryUI() : nullptr;
  if (!uiInvenScene) return;
  PlayerInvenSceneUI& screen = *uiInvenScene;
  screen.onClickTab = {this, &PlayerInvenScene::OnClickTab};
  screen.onClickPlayerPlus = {this, [this] { OnClickPlus(true); }};
  screen.onClickStaffPlus = {this, [this] { OnClickPlus(false); }};
  screen.onClickEnchant = {this, &PlayerInvenScene::OnClickMoveEnchant};
  screen.onClickTraining = {this, &PlayerInvenScene::OnClickMoveTraining};
  screen.onClickLock = {this, [this](UIDs uids) { OnSendPlayerLock(uids, true); }};
  screen.onClickUnLock = {this, [this](UIDs uids) { OnSendPlayerLock(uids, false); }};
  screen.onClickRelease = {this, &PlayerInvenScene::OnClickRelease};
  screen.onClickPlayerDetail = {this, &PlayerInvenScene::OnClickPlayerDetail};
  screen.onClickStaffLock = {this, &PlayerInvenScene::OnClickStaffLock};
  screen.onClickStaffRelease = {this, &PlayerInvenScene::OnClickStaffRelease};
  Apply();
}

void PlayerInvenScene::Exit() {
  // The lists are emptied while the pointer is still set. Once it is null, `Apply` and `Adjust` do
  // nothing, so calling them after the user has left is harmless.
  if (uiInvenScene) uiInvenScene->OnBack();
  uiInvenScene = nullptr;
  if (sceneUI()) sceneUI()->InactivePlayerInventoryUI();
}

std::function<void()> PlayerInvenScene::Restorer() {
  if (!uiInvenScene) return {};
  // Holds copies of the tab and the view but no pointer to this scene, so it can run after this
  // scene is gone. It restores whichever inventory is shown by then, or does nothing.
  return [state = sceneState, view = uiInvenScene->view()] {
    auto* scene = dynamic_cast<TeamManageScene*>(AppScene::scene());
    Ptr<PlayerInvenScene> inventory = scene ? scene->Shown<PlayerInvenScene>() : nullptr;
    if (!inventory || !inventory->uiInvenScene) return;
    inventory->sceneState = state;
    inventory->Apply(view);
  };
}

void PlayerInvenScene::Apply(ListState state) {
  sceneState = state;
  Apply();
}

void PlayerInvenScene::Apply() {
  if (uiInvenScene) Apply(uiInvenScene->view());
}

// Expects the screen to exist; both callers check that first.
void PlayerInvenScene::Apply(const PlayerListGroupUI::View& view) {
  const CardManager& cards = CardManager::Inst();
  uiInvenScene->Apply(cards.cardCount(), Count(cards.GetRosterPlayers()), Count(cards.GetNonRosterPlayers()),
                      cards.invenCount);
  ShowList(view);
}

void PlayerInvenScene::ShowList(const PlayerListGroupUI::View& view) {
  uiInvenScene->SetToggle(sceneState);
  if (sceneState == ListState::Staff) return uiInvenScene->Apply_StaffList(StaffManager::Inst().GetStaffs());
  uiInvenScene->Apply_PlayerList(GetPlayerList(sceneState), view);
}

void PlayerInvenScene::Adjust() {
  if (uiInvenScene) uiInvenScene->Adjust(GetPlayerList(sceneState));
}

void PlayerInvenScene::Adjust(UIDs staffUIDs) {
  if (uiInvenScene) uiInvenScene->Adjust(staffUIDs);
}

void PlayerInvenScene::OnClickTab(ListState state) {
  // Roster B is checked before `sceneState` changes, so the old tab stays current while the
  // purchase is offered. Otherwise `exchange` stores the new tab and returns the old one, and a
  // click on the current tab redraws nothing.
  if (state == ListState::RosterB && !Check_RosterB()) {
    TeamManage::Utility::Open_Offer_RosterB({this, &PlayerInvenScene::OnMsgRosterPurchase});
  } else if (std::exchange(sceneState, state) != state) {
    PlayerListGroupUI::View view = uiInvenScene->view();
    // The place belonged to the list of the old tab, so only the rest of the view carries over.
    view.place = {};
    ShowList(view);
  }
}

void PlayerInvenScene::OnMsgRosterPurchase(MsgID id) {
  // Ok leads to a second box, for the purchase itself; any other answer ends here.
  if (id == MsgID::Ok) TeamManage::Utility::Open_Buy_RosterB({this, &TeamManage::Utility::OnMsgRosterAdd});
}

void PlayerInvenScene::OnClickPlus(bool isPlayer) {
  constexpr StringId kMostPlayers{925827}, kMostStaff{941122}, kAskForRoom{925824}, kAskForStaffRoom{925839};
  int most = GameCommonTBL::GetData(isPlayer ? GameCommonData::TeamManagerInvenPlayerMax
                                             : GameCommonData::TEAMMANAGE_INVENTORY_STAFF_MAX);
  // The cap is compared before the table is asked, so a user at the cap gets this message whether
  // or not the table has a further step.
  if (InventorySize(isPlayer) >= most) {
    return MessageUI::Active(Manage::Utility::GetStringFormat(isPlayer ? kMostPlayers : kMostStaff, most),
                             {.activeTime = 2});
  }
  const ManageInventoryTBLData* step = NextExtension(isPlayer);
  if (!step) return;
  MessageBoxUI::Ask(
      {.msg = Manage::Utility::GetStringFormat(isPlayer ? kAskForRoom : kAskForStaffRoom, step->IncreaseNum)},
      {this, [=, this] { BuyRoom(isPlayer); }}, {.nCash = step->Cost});
}

void PlayerInvenScene::BuyRoom(bool isPlayer) {
  constexpr StringId kTooFewDiamonds{925825};
  // Looked up again, because the size may have changed while the question was open. The price
  // check and the request then use the same row.
  const ManageInventoryTBLData* step = NextExtension(isPlayer);
  if (!step || !Manage::App::Utility::HasMoney(E_GAME_MONEY::eGM_CASH, step->Cost)) {
    MessageUI::Active(kTooFewDiamonds, {.activeTime = 2});
  } else if (isPlayer) {
    // Sends the size before the purchase: for a row with `Num` 100 and `IncreaseNum` 10 this is
    // 100, not 110.
    GProtocol::OnSend_R_PLAYER_INVENTORY_EXTEND(step->Num);
  } else {
    GProtocol::OnSend_R_STAFF_INVENTORY_EXTEND(step->Num);
  }
}

void PlayerInvenScene::OnSendPlayerLock(UIDs uids, bool isLock) {
  std::vector<int> lstEnablePlayer;
  for (int uid : uids) {
    Ptr<PlayerBase> card = CardManager::Inst().FindCard(uid);
    // Skips cards that are gone or already in the wanted state. If card 5 is locked and card 8 is
    // not, locking both sends just 8.
    if (card && card->isLock != isLock) lstEnablePlayer.push_back(uid);
  }
  if (lstEnablePlayer.empty()) return Apply();
  SendLock(std::move(lstEnablePlayer), isLock);
}

void PlayerInvenScene::SendLock(std::vector<int> uids, bool isLock) {
  std::vector<int> rest = CutOverflow(uids);
  // The rest is stored only if the request went out; an empty rest clears what was there. `isLock`
  // is not stored with it, so whoever sends the rest has to pass it again.
  if (GProtocol::OnSend_R_TEAMCARD_LOCK(uids, isLock).isOK()) playersToLock = std::move(rest);
}

void PlayerInvenScene::SendStaffLock(std::vector<int> uids, bool isLock) {
  std::vector<int> rest = CutOverflow(uids);
  // Staff cards wait in a list of their own, so a player lock that is still under way keeps its
  // rest.
  if (GProtocol::OnSend_R_TEAMSTAFF_LOCK(uids, isLock).isOK()) staffToLock = std::move(rest);
}

void PlayerInvenScene::OnClickRelease(UIDs uids) { Releases::AskForPlayers(uids); }

Ptr<PlayerBase> PlayerInvenScene::FindSelected(int uid) {
  constexpr StringId kPlayerIsGone{925670};
  Ptr<PlayerBase> card = CardManager::Inst().FindCard(uid);
  if (card) return card;
  MessageUI::Active(kPlayerIsGone);
  Apply();
  return nullptr;
}

void PlayerInvenScene::OnClickMoveEnchant(UIDs uids) {
  using namespace TeamManage::App::Utility;
  // With no card or several selected, `card` is null and nothing happens. `FindSelected` gives a
  // message only when the one selected card is gone.
  if (auto card = Count(uids) == 1 ? FindSelected(uids[0]) : nullptr) MoveToEnchant(uids[0], GetRosterNo(*card));
}

void PlayerInvenScene::OnClickMoveTraining(UIDs uids) {
  using namespace TeamManage::App::Utility;
  if (auto card = Count(uids) == 1 ? FindSelected(uids[0]) : nullptr) MoveToTraining(uids[0], GetRosterNo(*card));
}

void PlayerInvenScene::OnClickPlayerDetail(int uid) {
  if (Ptr<PlayerBase> card = CardManager::Inst().FindCard(uid)) {
    PlayerDetailBoxUI::Open(card, nullptr, PlayerDetailBoxUI::Type::Defalut, kAllDetailButtons, 0);
  }
}

void PlayerInvenScene::OnClickStaffLock(bool isLock, UIDs uids) { SendStaffLock(uids, isLock); }

void PlayerInvenScene::OnClickStaffRelease(UIDs uids) { Releases::AskForStaff(uids); }
