#pragma once

#include "league/MatchTypes.h"

namespace Match {

class Player;

/// One substitution, or one exchange of positions when both players are in the lineup.
struct ChangeData {
  MatchId in, out;

  bool operator==(const ChangeData&) const = default;
};

using ChangeList = std::vector<ChangeData>;

/// A change that was made, as the screens announce it.
struct ChangeViewData {
  NESTED_ENUM(ChangeType, int, None, PlayerChange, PositionChange)

  Ref<Player> inPlayer, outPlayer;
  ChangeType changeType = ChangeType::None;
};

}  // namespace Match
