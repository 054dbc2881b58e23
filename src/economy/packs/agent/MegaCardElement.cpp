/*
 * Shows one offered card with its fee and its protect button. Apply fills in what stays the same
 * for the offer, and SetProtect is called again whenever the marks are redrawn. A tap only reports
 * the slot; the look changes when the panel answers with SetProtect.
 */
#include "economy/packs/agent/MegaCardElement.h"

#include "app/sound/AppSound.h"
#include "app/text/TextUtility.h"
#include "cards/PlayerBase.h"
#include "economy/packs/DraftSlotUI.h"
#include "economy/shop/tables/RuleFutureTBL.h"
#include "engine/scene/FieldList.h"
#include "ui/screens/UIUtil.h"
#include "user/GameMoney.h"

TEMPLATE("EffectUI/Draft/MegaCardElement", MegaCardElement)

using namespace Manage::Utility;

void MegaCardElement::Describe(Fields& f) {
  FIELDS(uiCardItem, btn_Protect, goFee, label_Protect, label_ProtectMoney, sprite_Money);
  METHOD(OnClickProtect);
}

void MegaCardElement::Apply(const Ptr<PlayerBase>& card, const RuleFutureData& rule) {
  constexpr StringId kFee{936561}, kGold{970214}, kDiamonds{970215};
  // The marks are looked up by this number, both when the panel redraws and when a tap is
  // reported.
  slotIndex_ = card->uniqueID;
  uiCardItem->Apply(card);
  uiCardItem->LayOpen();
  // The fee has two looks: cash is named as diamonds, and any other currency as gold.
  bool isCash = E_GAME_MONEY(rule.btProtectMoneyType) == E_GAME_MONEY::eGM_CASH;
  UIUtil::SetSprite(sprite_Money, isCash ? "CASH_GOLD_002" : "CASH_GOLD_001");
  UIUtil::SetLabel(label_ProtectMoney, GetStringFormat(kFee, GetString(isCash ? kDiamonds : kGold),
                                                       GetMoneyText(rule.nProtectMoneyAmount)));
}

void MegaCardElement::SetProtect(bool isProtected, bool isOffered) {
  constexpr StringId kProtect{936562}, kProtected{936564};
  uiCardItem->ShowChoice(isProtected ? DraftSlotUI::Choice::Taken : DraftSlotUI::Choice::None);
  // A marked card keeps its button even when no more marks are left, because a tap on it takes the
  // mark away.
  UIUtil::SetActive(btn_Protect, isProtected || isOffered);
  UIUtil::SetActive(goFee, !isProtected);
  UIUtil::SetLabel(label_Protect, isProtected ? kProtected : kProtect);
}

void MegaCardElement::OnClickProtect() {
  AppSound::PlayUISound(UIEffectSound::Ok);
  onClickProtect(slotIndex_);
}
