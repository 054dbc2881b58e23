#pragma once

#include "cards/PlayerBase.h"
#include "ui/screens/UIBase.h"

class Label;
namespace Unit {
class PlayerPitchRankUI;
class PlayerPositionRankUI;
class PlayerStatUI;
}  // namespace Unit

/// The abilities of the player who is being created: his stats, and his grades at positions or pitches.
class MyPlayerPreviewUI : public UIBase {
 public:
  void Describe(Fields& f) override;
  void Apply(const Ptr<PlayerBase>& player);

 private:
  Ref<Label> label_Position, label_Overall;
  Ref<Unit::PlayerStatUI> uiPlayerStat;
  Ref<Unit::PlayerPositionRankUI> unit_BatterPositionRank;
  Ref<Unit::PlayerPitchRankUI> unit_PitchRank;
};
