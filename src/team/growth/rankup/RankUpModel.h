#pragma once

#include "cards/PlayerBase.h"
#include "team/growth/rankup/RankUpTerms.h"

struct ItemData;

/// The card that is to rank up, and the materials that the user gives up for it: a staff member, and a player or an
/// item.
struct RankUpModel {
  // The candidates, best first; locked ones are among them.
  CardList GetMaterialPlayers() const;
  std::vector<Ptr<StaffBase>> GetMaterialStaffs() const;
  /// Removes materials that were locked, put into a roster or used up since they were chosen.
  void DropUnusable();

  bool isReady() const { return (materialPlayer || materialItem) && materialStaff; }
  // The parts of the chance to succeed, in units of 1 / `BASE_PERCENTILE`. What an event adds is not included.
  int baseRate() const { return terms ? terms->step.rankupBaseProb : 0; }
  int playerBonus() const;
  int staffBonus() const;

  Ptr<PlayerBase> targetPlayer;
  /// Set once the server has accepted the target.
  std::optional<RankUpTerms> terms;
  /// The material is a player or an item, never both.
  Ptr<PlayerBase> materialPlayer;
  Ptr<ItemData> materialItem;
  Ptr<StaffBase> materialStaff;
};
