#pragma once

#include "cards/PlayerEnums.h"
#include "cards/widgets/UnitSub.h"
#include "ui/screens/UIBase.h"

class PlayerBase;

namespace Unit {

/// A position's name, and a grade for how well a player fits it.
struct PlayerPositionRank {
  void Apply(const Ptr<PlayerBase>& card, UnitEnum::Language language) const;
  void SetPosition(UnitEnum::Language language, PlayerPosition position) const;
  void SetRank(int positionStat) const;
  void SetRank(const Ptr<PlayerBase>& card, PlayerPosition position) const;
  void SetRankBG(int positionStat) const;
  static Color GetRankColor(int value);
  void SetType(PlayerPosition position) { enum_PlayerPosition = position; }

  PlayerPosition enum_PlayerPosition{};
  Ref<Label> label_Position, label_Rank;
  Ref<Sprite> sprite_RankBG;
  RECORD_FIELDS(enum_PlayerPosition, label_Position, label_Rank, sprite_RankBG)
};

/// A player's grades at the positions that the layout names.
class PlayerPositionRankUI : public UIBase {
 public:
  void Describe(Fields& f) override { FIELDS(enum_Language, positionRanks); }

  void Apply(const Ptr<PlayerBase>& card);
  void SetType(UnitEnum::Language language) { enum_Language = language; }
  void SetType(int index, PlayerPosition position);

  UnitEnum::Language enum_Language{};
  std::vector<PlayerPositionRank> positionRanks;
};

}  // namespace Unit
