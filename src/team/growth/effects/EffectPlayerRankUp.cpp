/*
 * Shows a rank-up in two stages that share `isSuccess` and `isFirstRank_`. `Open` stores both
 * flags, starts the clip and fills in the cards, stars and texts, with the animation of the
 * outcome still hidden. `OnEvt_Animaion` then plays the sound of the outcome and, after a success,
 * that animation.
 */
#include "team/growth/effects/EffectPlayerRankUp.h"

#include "app/sound/AppSound.h"
#include "cards/PlayerBase.h"
#include "cards/growth/ManageRankUpStatUpTBL.h"
#include "cards/widgets/CardUI.h"
#include "engine/ui/ClipPlayer.h"
#include "team/growth/effects/GrowthSummaryUI.h"
#include "ui/screens/MainUI.h"
#include "ui/screens/UIUtil.h"

TEMPLATE("EffectUI/EffectPlayerRankUp", EffectPlayerRankUp)

Ref<EffectPlayerRankUp> EffectPlayerRankUp::Open(const Ptr<PlayerBase>& prevPlayer, const Ptr<PlayerBase>& resPlayer,
                                                 bool isSuccess) {
  auto effect = MainUI::ActiveUI<EffectPlayerRankUp>(UI::PlayerEnchant, "EffectUI/EffectPlayerRankUp");
  if (!effect) return {};
  effect->isSuccess = isSuccess;
  effect->isFirstRank_ = resPlayer->rank == 1;
  effect->Begin();
  effect->Apply(prevPlayer, resPlayer);
  AppSound::PlayUISound(UIEffectSound::RankUp_Start);
  return effect;
}

void EffectPlayerRankUp::Describe(Fields& f) {
  GrowthEffect::Describe(f);
  FIELDS(prevPlayerCard, resPlayerCard, anim_Eff_Card, group_SuccessInfo, go_Eff_Fail, stars, label_Result,
         label_RankUp_Bonus_String);
  METHOD(OnEvt_Animaion);
  METHOD(OnClickOK);
}

void EffectPlayerRankUp::Apply(const Ptr<PlayerBase>& prevPlayer, const Ptr<PlayerBase>& resPlayer) {
  constexpr StringId kRankedUp{925568}, kFailed{925569};
  prevPlayerCard->Apply(prevPlayer);
  resPlayerCard->Apply(resPlayer);
  // Ranks count from 1, so with `rank` 3 the first three sprites get "star_on" and the rest
  // "star_off".
  for (int rank = 1; const Ref<Sprite>& star : stars)
    UIUtil::SetSprite(star, rank++ <= resPlayer->rank ? "star_on" : "star_off");
  UIUtil::SetLabel(label_Result, isSuccess ? kRankedUp : kFailed, summary->VerdictColor(isSuccess));
  summary->Apply(*prevPlayer, *resPlayer, isSuccess);
  for (const Ref<Object>& part : group_SuccessInfo) part->SetActive(isSuccess);
  go_Eff_Fail->SetActive(!isSuccess);
  // A screen that is opened again could otherwise still show the animation of an earlier success.
  UIUtil::SetActive(anim_Eff_Card, false);
  // Without a row for this rank, the label keeps the text it had.
  if (const auto* reached = ManageRankUpStatUpTBL::GetData(resPlayer->rank))
    UIUtil::SetLabel(label_RankUp_Bonus_String, StringId{reached->rankBonusStringNo});
}

void EffectPlayerRankUp::OnEvt_Animaion() {
  AppSound::PlayUISound(isSuccess ? UIEffectSound::RankUp_Success : UIEffectSound::RankUp_Fail);
  UIUtil::SetActive(anim_Eff_Card, isSuccess);
  // A card that has just reached rank 1 gets a clip of its own; the other ranks share one.
  if (isSuccess) anim_Eff_Card->Play(isFirstRank_ ? "Eff_RankUp_Add_01" : "Eff_RankUp_Add_02");
}
