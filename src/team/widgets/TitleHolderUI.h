#pragma once

#include "league/UnitEnum.h"
#include "ui/screens/UIBase.h"

class Label;
class Sprite;
struct PlayerRecRank;

namespace Unit {

/// The medal for a player's place on one leader board.
struct TitleHolderUnitUI {
  void Describe(Fields& f);
  void Apply(const PlayerRecRank& rank) const;

  UnitEnum::PlayerRecord enum_Type = UnitEnum::PlayerRecord::None;
  Ref<Object> gameObject;
  Ref<Label> label_Rank;
  Ref<Sprite> sprite_Rank;
};

/// A player's medals.
class TitleHolderUI : public UIBase {
 public:
  void Describe(Fields& f) override;
  void Apply(const PlayerRecRank& rank);

 private:
  std::vector<TitleHolderUnitUI> titleHolders;
};

}  // namespace Unit
