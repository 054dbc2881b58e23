#pragma once

#include "ui/screens/UIBase.h"

class Sprite;
namespace Match {
class Player;
}
namespace Unit {
class PlayerBaseUI;
class PlayerStatUI;
}  // namespace Unit

/// Follows one player over the field with his name and the stat that counts for him at the moment.
class GameNameCardItem : public UIBase {
 public:
  void Describe(Fields& f) override;
  void Apply(const Ref<Match::Player>& whom, bool isCaught);
  void Refresh(bool isShown, bool isCaught);
  /// Moves the card up until it covers none of the others.
  void RiseAbove(std::vector<Ref<GameNameCardItem>> others);

 private:
  void RefreshStat();

  Ref<Sprite> sprite_Strip;
  Ref<Unit::PlayerBaseUI> unit_Base;
  Ref<Unit::PlayerStatUI> unit_Stat;
  Ref<Match::Player> player;
  bool isCatchBall = false;
};
