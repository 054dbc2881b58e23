#pragma once

#include "ui/screens/UIBase.h"

class CardUI;
namespace Match {
class Player;
}
namespace Unit {
class PlayerBaseUI;
class PlayerRecordUI;
}  // namespace Unit

/// A player's card with his place in the lineup and his records.
class GameSimulCardItem : public UIBase {
 public:
  void Describe(Fields& f) override;
  void Apply(const Match::Player& player, bool bPitcher) { Apply(player, player, bPitcher); }
  /// For one of the two players in a substitution: shows his card, but the position of `changePlayer`.
  void Apply(const Match::Player& player, const Match::Player& changePlayer, bool bPitcher);

 private:
  void ApplyRecord(const Match::Player& player, bool bPitcher);

  Ref<Unit::PlayerBaseUI> unit_PlayerBase;
  Ref<Unit::PlayerRecordUI> unit_BatterRec, unit_BatterRec_Hit, unit_PitcherRec;
  Ref<CardUI> cardItem;
};
