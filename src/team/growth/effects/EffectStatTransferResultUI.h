#pragma once

#include "cards/PlayerEnums.h"
#include "team/growth/effects/GrowthEffect.h"

class CardUI;
class Label;
class PlayerBase;

/// The result of a stats transfer: the stats pass over one by one, and then the card that took them is shown.
class EffectStatTransferResultUI : public GrowthEffect {
 public:
  struct Gain {
    PlayerAddStat stat;
    int amount;
  };
  using Gains = std::vector<Gain>;

  /// `prevPlayer` is the card that gave the stats.
  static Ref<EffectStatTransferResultUI> Open(const Ptr<PlayerBase>& prevPlayer, const Ptr<PlayerBase>& afterPlayer,
                                              const Gains& gains);

  void Describe(Fields& f) override;

 private:
  void ShowGains(const Gains& gains);
  void ShowStats(const PlayerBase& card, const Gains& gains);
  Routine Reveal(int count);
  void ShowEnd();
  void OnChangeEND();
  void OnClose();

  Ref<Object> obj_Intro, obj_End, go_Overall;
  Ref<CardUI> unit_prevCard, unit_aftCard, unit_resultCard;
  /// One label for each of the first transferred stats; an intro label plays its clip when it is shown.
  std::vector<Ref<Label>> label_Stat_Intro, label_Stat;
};
