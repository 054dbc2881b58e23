/*
 * Shows one lobby slot as locked, empty or taken, and passes clicks on through callbacks. Apply
 * stores the slot first, because the price, the player and the clicks all read the stored copy.
 */
#include "crafting/myplayer/lobby/MyPlayerLobbyButtonUI.h"

#include "app/sound/AppSound.h"
#include "app/text/TextUtility.h"
#include "cards/CardManager.h"
#include "cards/myplayer/MyPlayerGrowthTables.h"
#include "cards/widgets/FrontCardItem.h"
#include "cards/widgets/PlayerStatUI.h"
#include "crafting/myplayer/Cost.h"
#include "ui/screens/UIUtil.h"

TEMPLATE("Legend/MyPlayer/MyPlayerLobbyButtonUI", MyPlayerLobbyButtonUI)

void MyPlayerLobbyButtonUI::Describe(Fields& f) {
  FIELDS(emptyInfo, lockInfo, existInfo, sprite_CostType, label_CostValue, label_PlayPoint, frontCard, uiPlayerStat);
  METHOD(OnClickLobbyButton);
  METHOD(OnClickDelect);
}

void MyPlayerLobbyButtonUI::Apply(const MyPlayerSlot& slot) {
  slotData = slot;
  // The lock wins over the other flag: a slot that is both locked and empty shows the lock and its
  // price.
  UIUtil::SetActive(lockInfo, slot.isLock);
  UIUtil::SetActive(emptyInfo, !slot.isLock && slot.isEmpty);
  UIUtil::SetActive(existInfo, !slot.isLock && !slot.isEmpty);
  if (slot.isLock) return ShowPrice();
  if (!slot.isEmpty) ShowPlayer();
}

void MyPlayerLobbyButtonUI::ShowPrice() {
  const MyPlayerCreativeData* price = MyPlayerCreativeTBL::GetData(slotData.slotNo);
  if (price) ShowCost(sprite_CostType, label_CostValue, price->costType, price->costValue);
}

void MyPlayerLobbyButtonUI::ShowPlayer() {
  Ptr<MyPlayerBase> player = CardManager::Inst().FindCardSlot_MyPlayer(slotData.slotNo);
  // Without a card for the slot, the widgets keep what they showed before.
  if (!player) return;
  frontCard->Apply(player->playerBase);
  uiPlayerStat->SetTypes(Unit::PairedStats(player->playerBase->isPitcher()));
  uiPlayerStat->Apply(player->playerBase);
  UIUtil::SetLabel(label_PlayPoint, Manage::Utility::GetMoneyText(player->playPoint));
}

// Locked and empty slots are passed on too; the receiver decides what a click means.
void MyPlayerLobbyButtonUI::OnClickLobbyButton() {
  AppSound::PlayUISound(UIEffectSound::Ok);
  onClickLobbyButton(slotData);
}
