#pragma once

struct PlayerSynergyData;

namespace Synergy {

// Partial: only what a match reads.
/// The synergies that are at work in one team.
struct IDs {
  /// Those that this player is a member of.
  std::vector<const PlayerSynergyData*> GetAdjustSynergyList(int playerID) const;

  std::vector<int> ids;
};

}  // namespace Synergy
