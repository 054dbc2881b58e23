#pragma once

#include "team/growth/effects/GrowthEffect.h"

class CardUI;
class Label;
class PlayerBase;
class Sprite;

/// A rank-up gives a card another star, or fails. This shows how the card charges up, and then whether a star falls
/// into it.
class EffectPlayerRankUp : public GrowthEffect {
 public:
  static Ref<EffectPlayerRankUp> Open(const Ptr<PlayerBase>& prevPlayer, const Ptr<PlayerBase>& resPlayer,
                                      bool isSuccess);

  void Describe(Fields& f) override;

 private:
  void Apply(const Ptr<PlayerBase>& prevPlayer, const Ptr<PlayerBase>& resPlayer);
  void OnEvt_Animaion();
  void OnClickOK() { Leave(); }

  Ref<CardUI> prevPlayerCard, resPlayerCard;
  Ref<ClipPlayer> anim_Eff_Card;
  std::vector<Ref<Object>> group_SuccessInfo;
  Ref<Object> go_Eff_Fail;
  std::vector<Ref<Sprite>> stars;
  Ref<Label> label_Result, label_RankUp_Bonus_String;
  bool isSuccess = false, isFirstRank_ = false;
};
