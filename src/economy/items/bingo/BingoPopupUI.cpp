#include "economy/items/bingo/BingoPopupUI.h"

#include "app/sound/AppSound.h"
#include "app/text/TextUtility.h"
#include "cards/utility/ItemUtility.h"
#include "economy/ads/ADTopFixItem.h"
#include "economy/ads/AdManager.h"
#include "economy/ads/AdMessages.h"
#include "economy/ads/RewardedVideoPlugin.h"
#include "economy/items/ItemToolTip.h"
#include "economy/items/bingo/BingoItem.h"
#include "economy/items/bingo/BingoRewardItem.h"
#include "economy/items/bingo/BingoTBL.h"
#include "economy/items/widgets/ItemUnitUI.h"
#include "engine/layout/Template.h"
#include "engine/scene/FieldList.h"
#include "engine/ui/Button.h"
#include "ui/screens/MainUI.h"
#include "ui/screens/UIUtil.h"

TEMPLATE("BoxUI/Advertisement/BingoPopupUI", BingoPopupUI)

using namespace Manage::Utility;

void BingoPopupUI::Open(const ADBingoData& data) {
  auto popup = MainUI::ActiveUI<BingoPopupUI>(UI::BingoPopup, "BoxUI/Advertisement/BingoPopupUI");
  if (!popup) return;
  if (!data.isActive()) return popup->SetActive(false);
  if (data.canShow()) Net::GProtocol::OnSend_N_COMMERCIAL_INFO(ADAction::Offer, ADCategory::Bingo);
  popup->Apply(data);
}

void BingoPopupUI::Refresh() {
  const ADBingoData& data = AdManager::Inst().GetBingoData();
  if (data.isActive() && MainUI::IsActiveUI(UI::BingoPopup)) MainUI::GetUI<BingoPopupUI>(UI::BingoPopup)->Apply(data);
}

void BingoPopupUI::Describe(Fields& f) {
  PopupUI::Describe(f);
  FIELDS(label_ADCount, label_Timer, label_ExpireTime, label_Name, itemUnitUI, grid_Bingo, go_ExpireAD, btn_AD,
         sprite_ADIcon, bingoRewardItems);
  METHOD(OnClickAD);
}

void BingoPopupUI::Init() {
  for (int slot = 0; slot < ADBingoData::slotCount; ++slot) {
    items.push_back(MakeUI<BingoItem>(grid_Bingo, "BoxUI/Advertisement/BingoItem"));
    items.back()->onClick = {this, &BingoPopupUI::SelectSlot};
  }
  itemUnitUI->SetToolTip(&ItemToolTip::Inst());
}

void BingoPopupUI::Apply(const ADBingoData& newData) {
  constexpr StringId kViewsLeft{965021};
  data = newData;
  selectIndex = -1;
  UIUtil::SetLabel(label_ADCount, GetStringFormat(kViewsLeft, data.maxCount - data.curCount));
  ApplyBingoInfo();
  StopAllRoutines();
  Start(Countdown());
}

void BingoPopupUI::ApplyBingoInfo() {
  for (int slot = 0; slot < Count(items); ++slot) items[slot]->Apply(slot, data.lstBingo[slot]);
  auto slotRewards = BingoTBL::GetBingoTypeList(BingoData::Type::BingoReward);
  if (!slotRewards.empty()) {
    const BingoData& reward = *slotRewards.front();
    itemUnitUI->Apply({reward.rewardItemID, reward.rewardItemCount}, false);
    UIUtil::SetLabel(label_Name, Manage::Utility::GetItemName(reward.rewardItemID, reward.rewardItemCount));
  }
  for (int line = 1; line <= Count(bingoRewardItems); ++line) {
    if (const BingoData* reward = BingoTBL::GetData(BingoData::Type::BingoCompleteReward, line))
      bingoRewardItems[line - 1]->Apply(*reward, data.IsLineComplete(line));
  }
}

void BingoPopupUI::ApplyButton() {
  bool isReady = data.isEnableADBtn();
  UIUtil::SetActive(btn_AD, isReady);
  UIUtil::SetActive(go_ExpireAD, !isReady);
  UIUtil::SetSprite(sprite_ADIcon, data.canShow() ? "ad_icon_on" : "ad_icon_off");
  UIUtil::SetButtonEnable(btn_AD, data.canShow() && selectIndex >= 0);
}

void BingoPopupUI::ShowTimes() {
  constexpr StringId kBoardEnds{965023}, kNextView{965027};
  UIUtil::SetLabel(label_Timer, GetStringFormat(kBoardEnds, ADTopFixItem::GetRemainTime(data.remainTimer)));
  UIUtil::SetLabel(label_ExpireTime, GetStringFormat(kNextView, ADTopFixItem::GetRemainTime(data.slotRemainTimer)));
  ApplyButton();
}

Routine BingoPopupUI::Countdown() {
  constexpr int kSecondsBeforeAskingAgain = 5;
  while (true) {
    ShowTimes();
    bool isOver = data.remainTimer.isExpire();
    co_await RealSeconds{isOver ? kSecondsBeforeAskingAgain : 1};
    if (isOver) Net::GProtocol::OnSend_R_COMMERCIAL_BINGO_INFO();
  }
}

void BingoPopupUI::SelectSlot(int index) {
  selectIndex = index;
  for (int slot = 0; slot < Count(items); ++slot) items[slot]->SetSelect(slot == index);
  ApplyButton();
}

void BingoPopupUI::OnClickAD() {
  AppSound::PlayUISound(UIEffectSound::Ok);
  int slot = selectIndex;
  if (slot < 0 || AdManager::Inst().GetBingoSlotData(slot) != ADBingoData::BingoItemState::Open) return;
  RewardedVideoPlugin::ShowRV([slot] { Net::GProtocol::OnSend_R_COMMERCIAL_BINGO_SLOT_OPEN(slot); }, {},
                              ADCategory::Bingo);
}
