/*
 * Shows the outcome of an enchant attempt and offers what can follow it. Open stores the two
 * cards, the price and the follow-ups, after which ShowVerdict draws the result and ShowOffers
 * decides between further training, a paid restore and a restore for watching an advertisement.
 * The actions themselves belong to the caller, who passes them in as followUps.
 */
#include "team/growth/effects/EffectPlayerEnchant.h"

#include "app/sound/AppSound.h"
#include "app/text/TextUtility.h"
#include "cards/PlayerBase.h"
#include "cards/widgets/CardUI.h"
#include "economy/ads/ADButtonUI.h"
#include "economy/ads/AdMessages.h"
#include "economy/ads/RewardedVideoPlugin.h"
#include "team/growth/effects/GrowthSummaryUI.h"
#include "team/growth/enchant/EnchantTables.h"
#include "team/growth/widgets/EnchantMarkUI.h"
#include "team/growth/widgets/EventPriceUI.h"
#include "ui/screens/MainUI.h"
#include "ui/screens/UIUtil.h"
#include "user/EVENT_INFO.h"

TEMPLATE("EffectUI/EffectPlayerEnchant", EffectPlayerEnchant)

using Manage::Utility::GetStringFormat;

Ref<EffectPlayerEnchant> EffectPlayerEnchant::Open(const Ptr<PlayerBase>& pb_prev, const Ptr<PlayerBase>& pb_cur,
                                                   int trainingPoint, bool success, EnchantFollowUps followUps) {
  auto effect = MainUI::ActiveUI<EffectPlayerEnchant>(UI::PlayerEnchant, "EffectUI/EffectPlayerEnchant");
  if (!effect) return {};
  // The two cards and the price are static, unlike the fields set through effect. ShowVerdict and
  // ShowOffers read them, so they must be set before those calls.
  prevPlayer = pb_prev;
  curPlayer = pb_cur;
  // The restore fee depends on the price of the card as it was before the attempt.
  restorePrice = pb_prev->price;
  effect->isSuccess = success;
  effect->followUps_ = std::move(followUps);
  effect->Begin();
  effect->ShowVerdict(trainingPoint);
  effect->ShowOffers();
  AppSound::PlayUISound(UIEffectSound::Enchant_Start);
  return effect;
}

void EffectPlayerEnchant::Describe(Fields& f) {
  GrowthEffect::Describe(f);
  FIELDS(card_Player, card_New, mark_Old, mark_New, group_Success, group_Fail, label_EnchantResult, label_Notice,
         label_TrainingPointValue, label_Evt_TP, goTraining, goRestore, restoreCost, btn_AD);
  METHOD(OnFinish_EnchantStartAni);
  METHOD(OnClick_Action);
  METHOD(OnClick_Close);
  METHOD(OnClickAD);
}

void EffectPlayerEnchant::ShowVerdict(int trainingPoint) {
  constexpr StringId kSuccess{925540}, kFailed{925541}, kNewPhase{925675}, kBadLuck{925676}, kPointBonus{926008};
  card_Player->Apply(prevPlayer);
  card_New->Apply(curPlayer);
  mark_Old->Apply(prevPlayer->playerEnchant);
  mark_New->Apply(curPlayer->playerEnchant);
  for (const Ref<Object>& part : group_Success) part->SetActive(isSuccess);
  for (const Ref<Object>& part : group_Fail) part->SetActive(!isSuccess);
  UIUtil::SetLabel(label_EnchantResult, isSuccess ? kSuccess : kFailed, summary->VerdictColor(isSuccess));
  UIUtil::SetLabel(label_Notice, isSuccess ? kNewPhase : kBadLuck);
  summary->Apply(*prevPlayer, *curPlayer, isSuccess);

  int bonus = Net::EVENT_INFO::enchantBonusTrainingPoint;
  UIUtil::SetLabel(label_TrainingPointValue, Manage::Utility::GetMoneyText(trainingPoint), summary->VerdictColor(true));
  // The bonus label is hidden when no event gives extra training points.
  UIUtil::SetActive(UIUtil::SetLabel(label_Evt_TP, GetStringFormat(kPointBonus, bonus)), bonus > 0);
}

void EffectPlayerEnchant::ShowOffers() {
  constexpr StringId kDiscount{925620}, kFreeRestore{965004};
  // A failure alone does not bring up a restore. Falling from level 5 to 4 counts as a loss, but
  // failing and staying at 5 does not.
  bool hasLostLevel = !isSuccess && curPlayer->playerEnchant < prevPlayer->playerEnchant;
  const EnchantRestoreData* band = hasLostLevel ? ManageEnchantRestoreTBL::GetData(restorePrice) : nullptr;
  goTraining->SetActive(isSuccess && followUps_.action);
  // Training needs a success and restoring needs a lost level, so at most one of the two buttons
  // shows, and neither does without an action to run.
  goRestore->SetActive(band && followUps_.action);
  if (band) restoreCost->Apply(band->costCash, band->GetCost(followUps_.evtRate), followUps_.evtRate, kDiscount);

  // The free restore does not depend on a price band: a lost level and a callback are enough to
  // try the advertisement button.
  if (!hasLostLevel || !followUps_.onClickAD) return btn_AD->SetActive(false);
  // The server is told of the offer only when Apply returns true for the button.
  if (btn_AD->Apply(ADCOUNTLIMIT::EnchantRestore, kFreeRestore))
    Net::GProtocol::OnSend_N_COMMERCIAL_INFO(ADAction::Offer, ADCategory::EnchantRestore);
}

void EffectPlayerEnchant::OnFinish_EnchantStartAni() {
  AppSound::PlayUISound(isSuccess ? UIEffectSound::Enchant_Success : UIEffectSound::Enchant_Fail);
}

void EffectPlayerEnchant::OnClickAD() {
  // The free restore hangs on the callback given here, so a tap on the button does not by itself
  // close the window or restore anything.
  RewardedVideoPlugin::ShowRV({this, &EffectPlayerEnchant::OnClickFreeAD}, {}, ADCategory::EnchantRestore);
}

void EffectPlayerEnchant::OnClickFreeAD() {
  SetActive(false);
  followUps_.onClickAD();
}
