/*
 * Plays the awakening from the old card to the new one. Open fills both cards and the summary at
 * once but hides the result, and OnEndEffect reveals it. From there the user can leave, or go
 * straight to the potential of the awakened card.
 */
#include "team/growth/effects/EffectPlayerAwakening.h"

#include "app/sound/AppSound.h"
#include "cards/CardManager.h"
#include "cards/growth/ManagePotentialFunctionTBL.h"
#include "cards/links/TeamManageLinks.h"
#include "cards/resources/CardUtility.h"
#include "cards/widgets/CardUI.h"
#include "team/growth/effects/GrowthSummaryUI.h"
#include "ui/screens/MainUI.h"
#include "ui/screens/UIUtil.h"

TEMPLATE("EffectUI/EffectPlayerAwakening", EffectPlayerAwakening)

Ref<EffectPlayerAwakening> EffectPlayerAwakening::Open(const Ptr<PlayerBase>& sourPlayer,
                                                       const Ptr<PlayerBase>& destPlayer) {
  constexpr StringId kSpecialPotential{925612}, kPotentialMayOpen{925697};
  auto effect = MainUI::ActiveUI<EffectPlayerAwakening>(UI::PlayerAwakening, "EffectUI/EffectPlayerAwakening");
  if (!effect) return {};
  // The window may still show the result of an earlier run, so the parts that OnEndEffect turns on
  // are hidden before the effect begins.
  effect->go_EffComplete->SetActive(false);
  effect->go_DestCardRoot->SetActive(false);
  effect->Begin();
  // Only the id is kept, and OnClickMove looks the card up again with it.
  effect->playerUid_ = destPlayer->uniqueID;
  effect->sourPlayerCard->Apply(sourPlayer);
  effect->destPlayerCard->Apply(destPlayer);
  Card::Utility::SetPlayerPhoto(effect->tex_CardSilhouette, UnitEnum::Size::Large, sourPlayer->playerID());
  bool hasSpecialPotential = ManagePotentialFunctionTBL::IsContainsKind(destPlayer->cardKind());
  UIUtil::SetLabel(effect->label_AwakenDesc3, hasSpecialPotential ? kSpecialPotential : kPotentialMayOpen);
  effect->summary->Apply(*sourPlayer, *destPlayer);
  AppSound::PlayUISound(UIEffectSound::Awake_Start);
  return effect;
}

void EffectPlayerAwakening::Describe(Fields& f) {
  GrowthEffect::Describe(f);
  FIELDS(sourPlayerCard, destPlayerCard, tex_CardSilhouette, label_AwakenDesc3, go_EffComplete, go_DestCardRoot);
  METHOD(OnEndEffect);
  METHOD(OnClickOk);
  METHOD(OnClickMove);
}

void EffectPlayerAwakening::OnEndEffect() {
  go_EffComplete->SetActive(true);
  go_DestCardRoot->SetActive(true);
}

void EffectPlayerAwakening::OnClickMove() {
  using namespace TeamManage::App::Utility;
  AppSound::PlayUISound(UIEffectSound::Ok);
  SetActive(false);
  // If the card is no longer found, the window has simply closed and the user stays where they
  // were.
  if (Ptr<PlayerBase> card = CardManager::Inst().FindCard(playerUid_)) MoveToPotential(playerUid_, GetRosterNo(*card));
}
