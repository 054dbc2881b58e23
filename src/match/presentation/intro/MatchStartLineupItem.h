#pragma once

#include "ui/screens/UIBase.h"

class IRecord;
class Sprite;
namespace Match {
class Player;
}
namespace Unit {
class PlayerBaseUI;
class PlayerRecordUI;
}  // namespace Unit

/// The row of one batter in the batting order, or of the starting pitcher.
class MatchStartLineupItem : public UIBase {
 public:
  void Describe(Fields& f) override;
  void Apply(int teamID, const Ref<Match::Player>& whom, const Ptr<IRecord>& rec, bool isBatter);
  void SetSelected(bool isSelected);

  Ref<Match::Player> player;

 private:
  Ref<Unit::PlayerBaseUI> unit_PlayerBase;
  Ref<Unit::PlayerRecordUI> unit_PlayerRecord;
  Ref<Sprite> sprite_SelectBG;
};
