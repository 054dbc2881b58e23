#pragma once

#include "ui/screens/UIBase.h"

class CardUI;
class PlayerBase;
namespace Unit {
class PlayerStatUI;
}

/// The chosen batter's card and stats.
class HomerunSelectPlayerInfoUI : public UIBase {
 public:
  void Describe(Fields& f) override;
  /// Hides the panel if there is no batter.
  void Apply(const Ptr<PlayerBase>& batter);

 private:
  void OnClickPlayerDetail();

  Ref<CardUI> card;
  Ref<Unit::PlayerStatUI> uiPlayerStat;
};
