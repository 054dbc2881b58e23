/*
 * Fills a result screen with a card as it was before and after a restore: `Open` starts the guard
 * time and the clip, then hands both states to the cards, the level marks and the summary.
 */
#include "team/growth/effects/EffectPlayerEnchantRestore.h"

#include "app/sound/AppSound.h"
#include "cards/PlayerBase.h"
#include "cards/widgets/CardUI.h"
#include "team/growth/effects/GrowthSummaryUI.h"
#include "team/growth/widgets/EnchantMarkUI.h"
#include "ui/screens/MainUI.h"

TEMPLATE("EffectUI/EffectPlayerEnchantRestore", EffectPlayerEnchantRestore)

Ref<EffectPlayerEnchantRestore> EffectPlayerEnchantRestore::Open(const Ptr<PlayerBase>& prevPlayer,
                                                                 const Ptr<PlayerBase>& curPlayer) {
  auto effect = MainUI::ActiveUI<EffectPlayerEnchantRestore>(UI::EnchantRestore, "EffectUI/EffectPlayerEnchantRestore");
  if (!effect) return {};
  effect->Begin();
  effect->card_Player->Apply(prevPlayer);
  effect->card_New->Apply(curPlayer);
  effect->mark_Old->Apply(prevPlayer->playerEnchant);
  effect->mark_New->Apply(curPlayer->playerEnchant);
  effect->summary->Apply(*prevPlayer, *curPlayer);
  AppSound::PlayUISound(UIEffectSound::Enchant_Restore);
  return effect;
}

void EffectPlayerEnchantRestore::Describe(Fields& f) {
  // Without the fields of the base, `summary` would not be bound when `Open` uses it.
  GrowthEffect::Describe(f);
  FIELDS(card_Player, card_New, mark_Old, mark_New);
  METHOD(OnClick_Close);
}
