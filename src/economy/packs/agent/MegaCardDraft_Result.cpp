/*
 * Shows the offered cards, the time left and the prices, and passes the user's taps to its owner.
 * It only reads the offer: a tap on a card goes out through `onProtect`, the owner changes the
 * marks, and its call to ApplyReOpen brings the new state back onto the screen. The protect mode
 * is the one thing decided here, as it governs which cards show a button.
 */
#include "economy/packs/agent/MegaCardDraft_Result.h"

#include "app/frame/GameSetting.h"
#include "app/sound/AppSound.h"
#include "app/text/TextUtility.h"
#include "cards/PlayerBase.h"
#include "economy/packs/agent/DraftAgentInfo.h"
#include "economy/packs/agent/MegaCardElement.h"
#include "economy/shop/GoodsData.h"
#include "economy/shop/tables/RuleFutureTBL.h"
#include "economy/shop/tiles/GoodsPriceUI.h"
#include "economy/shop/tiles/TriggerBtnUI.h"
#include "economy/shop/withdrawal/WithdrawalButton.h"
#include "engine/scene/FieldList.h"
#include "engine/ui/Button.h"
#include "engine/ui/ScrollView.h"
#include "ui/screens/UIUtil.h"

COMPONENT(MegaCardDraft_Result)

using namespace Manage::Utility;

void MegaCardDraft_Result::Describe(Fields& f) {
  FIELDS(sv, grid, goMegaCard, label_AuctionPrice, label_Desc, label_ExpireTime, label_Protect, btn_ReOpen, reOpenCost,
         priceUI, group_Withdrawal);
  METHOD(OnClickClose);
  METHOD(OnClickReOpen);
  METHOD(OnClickBuy);
  METHOD(OnClickProtectMode);
}

void MegaCardDraft_Result::Apply(const Net::DraftAgentInfo& newInfo, const Ptr<GoodsData>& goods) {
  constexpr StringId kMayProtect{936559};
  // A copy would miss the marks that the owner changes later.
  info = &newInfo;
  SetActive(true);
  // Builds `cardList`, which ApplyReOpen goes through at the end, so the order matters.
  ApplyCard();
  UIUtil::SetLabel(label_Desc, GetStringFormat(kMayProtect, info->tableData->btProtectMaxCount));
  UIUtil::SetLabel(label_AuctionPrice, GetMoneyText(info->GetAuctionPrice()));
  priceUI->Apply(goods);
  // Shown only for purchases through the device's store, and only when the game's language is
  // Korean.
  group_Withdrawal->Show(goods->buyMethod == GoodsBuyMethod::Directly &&
                         GameSetting::Language == GameSetting::LANGUAGE::KOR);
  // An offer that already has marks opens in protect mode, so the first tap on the mode button
  // ends the mode and clears them.
  isProtectMode = info->protectCount() > 0;
  ApplyReOpen();
}

void MegaCardDraft_Result::ApplyCard() {
  constexpr int kMostInView = 5;
  // Removes the elements of the previous offer, which would otherwise stay in the grid beside the
  // new ones. The list is emptied before the first of them is destroyed.
  for (const auto& element : std::exchange(cardList, {})) Destroy(element->object());
  for (const auto& card : info->agentCards) {
    cardList.push_back(UIUtil::GetFromTemplate<MegaCardElement>(grid, goMegaCard, true));
    cardList.back()->Apply(card, *info->tableData);
    cardList.back()->onClickProtect = {this, [this](int slotIndex) { onProtect(slotIndex); }};
  }
  // Up to five cards are centred; from the sixth on, the list is aligned to the top left.
  sv->contentPivot = Count(cardList) > kMostInView ? Pivot::TopLeft : Pivot::Center;
  sv->ResetPosition();
}

void MegaCardDraft_Result::ApplyReOpen() {
  constexpr StringId kReOpen{936557}, kProtect{936580}, kEndProtection{936581}, kCostWithProtection{936558};
  const RuleFutureData& rule = *info->tableData;
  // With a maximum of 3 and two marks, one is left and the unmarked cards show a button. The third
  // mark takes those buttons away, while marked cards keep theirs.
  bool isOffered = isProtectMode && info->remainProtectCount() > 0;
  for (const auto& element : cardList) element->SetProtect(info->IsProtected(element->SlotIndex()), isOffered);
  UIUtil::SetLabel(label_Protect, isProtectMode ? kEndProtection : kProtect);
  UIUtil::SetButtonEnable(btn_ReOpen, info->IsEnableReOpen());
  reOpenCost->Apply(TriggerBtnUI::MoneyType(rule.btProtectMoneyType),
                    GetStringFormat(kReOpen, info->reOpenCount, rule.btReOpenMaxCount), info->totalReOpenAmount());
  // Shows the cost in its two parts instead of the total given to Apply above: with amounts of 100
  // and 20 and three marks, 100 and 60 rather than 160.
  if (info->protectCount() > 0) {
    reOpenCost->SetCostText(
        GetStringFormat(kCostWithProtection, rule.nReOpenMoneyAmount, rule.nProtectMoneyAmount * info->protectCount()));
  }
}

void MegaCardDraft_Result::OnUpdate() {
  constexpr StringId kStays{936560};
  UIUtil::SetLabel(label_ExpireTime, GetStringFormat(kStays, info->timer.ToString()));
  // Takes the same way out as the close button; the owner looks at the timer itself and dismisses
  // the agent.
  if (info->timer.isExpire()) onClose();
}

// Leaving the mode sends the last marked card to `onProtect` until no marks are left, so three
// marks take three calls. The handler must remove the mark before it returns, or the loop would
// not end.
void MegaCardDraft_Result::OnClickProtectMode() {
  AppSound::PlayUISound(UIEffectSound::Ok);
  // In this mode the user protects players from being replaced. When they leave it, all protection ends.
  isProtectMode = !isProtectMode;
  while (!isProtectMode && info->protectCount() > 0) onProtect(info->protectCards.back()->uniqueID);
  ApplyReOpen();
}

void MegaCardDraft_Result::OnClickClose() {
  AppSound::PlayUISound(UIEffectSound::Cancel);
  onClose();
}

void MegaCardDraft_Result::OnClickReOpen() {
  AppSound::PlayUISound(UIEffectSound::Ok);
  onReOpen();
}

void MegaCardDraft_Result::OnClickBuy() {
  AppSound::PlayUISound(UIEffectSound::Ok);
  onBuy();
}
