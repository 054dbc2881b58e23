#pragma once

#include "team/growth/effects/GrowthEffect.h"

class CardUI;
class EnchantMarkUI;
class PlayerBase;

/// Shows that a card has got back the level that it had lost in a failed enchant: the card turns over and has its level
/// again.
class EffectPlayerEnchantRestore : public GrowthEffect {
 public:
  static Ref<EffectPlayerEnchantRestore> Open(const Ptr<PlayerBase>& prevPlayer, const Ptr<PlayerBase>& curPlayer);

  void Describe(Fields& f) override;

 private:
  void OnClick_Close() { Leave(); }

  Ref<CardUI> card_Player, card_New;
  Ref<EnchantMarkUI> mark_Old, mark_New;
};
