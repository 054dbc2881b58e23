#pragma once

struct SynergyData;

namespace Synergy {

/// The synergies that are at work in one match team.
struct IDs {
  bool isValid() const { return !synergyIDs.empty(); }
  void Add(int id) { synergyIDs.push_back(id); }
  /// Its first occurrence; false when there is none.
  bool Remove(int id);
  /// Those that this player is a member of.
  std::vector<const SynergyData*> GetAdjustSynergyList(int playerID) const;

  std::vector<int> synergyIDs;
};

}  // namespace Synergy
