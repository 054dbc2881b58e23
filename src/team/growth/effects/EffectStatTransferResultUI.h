#pragma once

#include "cards/PlayerEnums.h"
#include "team/growth/effects/GrowthEffect.h"

class CardUI;
class Label;
class PlayerBase;

/// The result of a stats transfer, for which one card is given up to improve another: the stats pass over one by one,
/// and then the card that has received them is shown.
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
  /// One label for each transferred stat; if there are more stats than labels, the last ones are left out. Those of
  /// `label_Stat_Intro` play their clip when they are shown.
  std::vector<Ref<Label>> label_Stat_Intro, label_Stat;
};
