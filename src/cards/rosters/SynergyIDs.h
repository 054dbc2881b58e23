#pragma once

struct SynergyData;

namespace Synergy {

/// A synergy is a group of players who gain a skill when they play together. These are the ones at work in one match
/// team.
struct IDs {
  bool isValid() const { return !synergyIDs.empty(); }
  void Add(int id) { synergyIDs.push_back(id); }
  /// Removes one synergy with that id; false if there is none.
  bool Remove(int id);
  /// The synergies of which this player is a member.
  std::vector<const SynergyData*> GetAdjustSynergyList(int playerID) const;

  std::vector<int> synergyIDs;
};

}  // namespace Synergy
