#pragma once

#include "engine/base/Date.h"
#include "standin/keeping/Kept.h"

namespace StandIn {

/// The badges that the user is making or owns, and those that their rosters wear.
struct Badges {
  struct Work {
    /// The cards that were given up for the badge, each as its player id times 100 plus how far it had grown; 0 where
    /// one is missing.
    std::array<int, 8> cards{};
    bool isStarted = false, isOwned = false;
    DateTime end;
    KEPT(cards, isStarted, isOwned, end)
  };
  struct Worn {
    std::array<int, 5> ids{};
    /// What the legend cards in the lineup add to the effect of the worn team badge, as the client has reported it.
    int pitcherBonus = 0, batterBonus = 0;
    KEPT(ids, pitcherBonus, batterBonus)
  };

  bool Owns(int id) const { return works.contains(id) && works.at(id).isOwned; }
  const Worn& WornBy(int rosterNo) const { return At(worn, rosterNo - 1); }
  /// The five ids of a roster, for a message.
  auto IDsOf(int rosterNo) const {
    return [ids = WornBy(rosterNo).ids](auto& out) {
      for (int id : ids) out.Write(id);
    };
  }

  /// Keyed by badge id.
  std::map<int, Work> works;
  /// Indexed by roster.
  std::array<Worn, 2> worn{};
  KEPT(works, worn)
};

}  // namespace StandIn
