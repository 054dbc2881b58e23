#pragma once

#include "ui/screens/UIBase.h"

class PlayerBase;
namespace Unit {
class PlayerBaseUI;
class PlayerPitchRankUI;
class PlayerPositionRankUI;
}  // namespace Unit

/// A card's main facts, with a batter's position grades or a pitcher's pitch grades.
class PlayerInfoBoxUI : public UIBase {
 public:
  void Describe(Fields& f) override;
  void Apply(const Ptr<PlayerBase>& card);

 private:
  Ref<Unit::PlayerBaseUI> uiPlayerBase;
  Ref<Object> goRootBatterPosRank, goRootPitchRank;
  Ref<Unit::PlayerPositionRankUI> uiPositionRank;
  Ref<Unit::PlayerPitchRankUI> uiPitchRank;
};
