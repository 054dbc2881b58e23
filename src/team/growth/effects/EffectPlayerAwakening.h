#pragma once

#include "team/growth/effects/GrowthEffect.h"

class CardUI;
class Label;
class Picture;
class PlayerBase;

/// The animation after an awakening: the player steps out of his old card, and the awakened card appears.
class EffectPlayerAwakening : public GrowthEffect {
 public:
  static Ref<EffectPlayerAwakening> Open(const Ptr<PlayerBase>& sourPlayer, const Ptr<PlayerBase>& destPlayer);

  void Describe(Fields& f) override;

 private:
  void OnEndEffect();
  void OnClickOk() { Leave(); }
  void OnClickMove();

  Ref<CardUI> sourPlayerCard, destPlayerCard;
  Ref<Picture> tex_CardSilhouette;
  Ref<Label> label_AwakenDesc3;
  Ref<Object> go_EffComplete, go_DestCardRoot;
  int playerUid_ = 0;
};
