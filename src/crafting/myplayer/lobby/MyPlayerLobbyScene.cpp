/*
 * Runs the lobby of created players: it connects the slot buttons to opening, creating, training
 * and deleting. Opening and deleting send their request once the user has agreed, and the answer
 * handlers at the end then redraw the slots. The player to create or train travels to the next
 * scene in the manager's `myplayer`, which is set before the scene changes.
 */
#include "crafting/myplayer/lobby/MyPlayerLobbyScene.h"

#include "app/text/TextUtility.h"
#include "cards/CardManager.h"
#include "cards/myplayer/MyPlayerGrowthTables.h"
#include "crafting/myplayer/Cost.h"
#include "crafting/myplayer/MyPlayerManager.h"
#include "crafting/myplayer/MyPlayerMessages.h"
#include "crafting/myplayer/lobby/MyPlayerLobbySceneUI.h"
#include "crafting/scene/LegendScene.h"
#include "crafting/scene/LegendSceneUI.h"
#include "net/Refuse.h"
#include "ui/bars/MainBottomUI.h"
#include "ui/bars/MainTopUI.h"
#include "ui/boxes/MessageBoxUI.h"
#include "ui/boxes/MessageUI.h"
#include "ui/screens/UIUtil.h"

namespace GProtocol = Net::GProtocol;

namespace {

constexpr StringId kMyPlayer{940517}, kOpenForGold{940545}, kOpenForCash{940546}, kOpenOthersFirst{940569},
    kAskToDelete{940570}, kTooPoor{940607}, kIsInRoster{940608}, kIsLocked{940642};

}  // namespace

void MyPlayerLobbyScene::Enter() {
  LegendSubScene::Enter();
  MainBottomUI::Active();
  MainTopUI::Active(true, {}, kMyPlayer);
  ui = sceneUI()->ActiveUI(sceneType).As<MyPlayerLobbySceneUI>();
  ui->onClickLobbyButton = {this, &MyPlayerLobbyScene::OnClickLobbyButton};
  ui->onClickDelect = {this, &MyPlayerLobbyScene::OnClickDelect};
  Refresh();
}

// Clearing `ui` makes a later Refresh do nothing until Enter sets it again.
void MyPlayerLobbyScene::Exit() { UIUtil::SetActive(std::exchange(ui, nullptr), false); }

bool MyPlayerLobbyScene::OnBack() {
  MyPlayerManager::Inst().DelectMyPlayer();
  scene.StateChange(Type::Select);
  return true;
}

void MyPlayerLobbyScene::Refresh() {
  if (ui) ui->Apply(MyPlayerManager::Inst().myplayerSlotData);
}

bool MyPlayerLobbyScene::IsSlotOpenPossible(int slotNo) {
  // With slots 1 and 2 open and 3 and 4 locked, slot 3 can be bought, but 4 can't, because 3 is
  // locked and lower. The slot's own lock doesn't count.
  return std::ranges::none_of(MyPlayerManager::Inst().myplayerSlotData,
                              [&](const MyPlayerSlot& slot) { return slot.isLock && slot.slotNo < slotNo; });
}

void MyPlayerLobbyScene::OnClickLobbyButton(const MyPlayerSlot& slot) {
  MyPlayerManager& players = MyPlayerManager::Inst();
  if (slot.isLock) return AskToOpen(slot.slotNo);
  if (slot.isEmpty) {
    // A new player must not begin with the growth of the one who was trained last.
    players.DelectMyPlayer();
    // Has to come before the slot number is set, since that writes into `myplayer`.
    players.InitMyPlayer();
    players.myplayer->slotNo = slot.slotNo;
    return scene.StateChange(Type::MyPlayerManufacture);
  }
  Ptr<MyPlayerBase> card = CardManager::Inst().FindCardSlot_MyPlayer(slot.slotNo);
  if (!card) return;
  // Growth gets a clone instead of the card that CardManager holds.
  players.myplayer = card->Clone();
  scene.StateChange(Type::MyPlayerGrowth);
}

void MyPlayerLobbyScene::AskToOpen(int slotNo) {
  if (!IsSlotOpenPossible(slotNo)) return MessageUI::Active(kOpenOthersFirst);
  const MyPlayerCreativeData* price = MyPlayerCreativeTBL::GetData(slotNo);
  if (!price) return;
  // Captures the pointer `price`, not a copy of the row, so the table's row must still be there
  // when the user answers.
  auto open = [=] { GProtocol::OnSend_R_MYPLAYERCARD_SLOTOPEN(slotNo, price->costType, price->costValue); };
  MessageBoxUI::Ask({.notiType = NotiType::Question, .msg = price->costType == 0 ? kOpenForGold : kOpenForCash},
                    {this, open}, CostInBox(price->costType, price->costValue));
}

void MyPlayerLobbyScene::OnClickDelect(int slotNo) {
  Ptr<MyPlayerBase> player = CardManager::Inst().FindCardSlot_MyPlayer(slotNo);
  if (!player) return;
  const PlayerBase& card = *player->playerBase;
  // A locked card is turned away before the question and without a request; the answer can still
  // report the same refusal.
  if (card.isLock) return MessageUI::Active(kIsLocked);
  // Copies the id, so that the request doesn't need the card once the user answers.
  auto remove = [=, uniqueID = card.uniqueID] { GProtocol::OnSend_R_MYPLAYERCARD_DELETE(slotNo, uniqueID); };
  MessageBoxUI::Ask(
      {.notiType = NotiType::Question, .msg = Manage::Utility::GetStringFormat(kAskToDelete, AsTyped(card.fullName()))},
      {this, remove});
}

SCENE_ANSWER(LegendScene, A_MYPLAYERCARD_DELETE) {
  using enum GProtocol::MyPlayerDeleteRefusal;
  if (Net::Result result = GProtocol::OnRecv_A_MYPLAYERCARD_DELETE(in); !result.isOK())
    return Net::Refuse(result, {{InRoster, kIsInRoster}, {Locked, kIsLocked}});
  if (auto lobby = scene->Shown<MyPlayerLobbyScene>()) lobby->Refresh();
}

SCENE_ANSWER(LegendScene, A_MYPLAYERCARD_SLOTOPEN) {
  if (Net::Result result = GProtocol::OnRecv_A_MYPLAYERCARD_SLOTOPEN(in); !result.isOK())
    return Net::Refuse(result, {{GProtocol::SlotOpenRefusal::CannotAfford, kTooPoor}});
  // The money is updated even when the lobby is no longer shown; the slots are redrawn only if it
  // is.
  MainTopUI::RefreshMyMoney();
  if (auto lobby = scene->Shown<MyPlayerLobbyScene>()) lobby->Refresh();
}
