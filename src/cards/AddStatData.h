#pragma once

#include "cards/PlayerEnums.h"

class StatUnit;

/// One stat or a group of stats, as the tables number them.
GAME_ENUM(AddStatType, int, None = 0, B_Contact = 11, B_Power, B_BattingEye, C_Speed, C_Defense, C_Throw,
          P_Control = 21, P_Movement, P_Power, P_Speed, P_Stamina, P_Spirits, P_Recovery, AllStats = 30,
          B_AllStat = 101, P_AllStat = 201, AllStat = 301)

/// A bonus that a card gets from equipment, skills or badges. A card's stats are the sum of layers, one for each
/// source; the bonus is added to one of these layers, or taken off again.
struct AddStatData {
  AddStatType statType = AddStatType::None;
  int statValue = 0;

  bool isValid() const { return ToInt(statType) > 0 && statValue > 0; }

  // These change nothing and return false if the bonus is invalid, or of a kind that they don't handle. The versions
  // with `isPitcher` only handle `AllStats`; in the others, `AllStats` has no effect.
  bool Apply(StatUnit& stat) const;
  bool Apply(StatUnit& stat, bool isPitcher) const;
  bool MinusApply(StatUnit& stat) const;
  bool MinusApply(StatUnit& stat, bool isPitcher) const;
  bool ApplyToPlayer(StatValues& addStat) const;
  /// Merges a bonus of the same kind into this one.
  bool Add(const AddStatData& addStat);

  std::string ToString() const;
  bool operator==(const AddStatData&) const = default;
};
