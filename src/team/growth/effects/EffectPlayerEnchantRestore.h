#pragma once

#include "team/growth/effects/GrowthEffect.h"

class CardUI;
class EnchantMarkUI;
class PlayerBase;

/// The result of a restore: the card turns over and has its level back.
class EffectPlayerEnchantRestore : public GrowthEffect {
 public:
  static Ref<EffectPlayerEnchantRestore> Open(const Ptr<PlayerBase>& prevPlayer, const Ptr<PlayerBase>& curPlayer);

  void Describe(Fields& f) override;

 private:
  void OnClick_Close() { Leave(); }

  Ref<CardUI> card_Player, card_New;
  Ref<EnchantMarkUI> mark_Old, mark_New;
};
