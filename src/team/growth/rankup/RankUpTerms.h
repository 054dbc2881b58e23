#pragma once

#include "team/growth/rankup/RankUpTables.h"

class PlayerBase;
class StaffBase;

/// To raise a card's rank, the user gives up a player and a staff member (its materials). This says which ones will do,
/// and what they add to the chance of success. The rank-up tab and the stand-in both use it.
struct RankUpTerms {
  static bool IsAtMaxRank(const PlayerBase& card);
  /// Empty if there is no next rank in the table.
  static std::optional<RankUpTerms> Of(const PlayerBase& target);

  int lowestOverall() const { return targetBaseOverall + step.matOverallGap; }
  bool Accepts(const PlayerBase& material) const;
  bool Accepts(const StaffBase& staff) const;
  /// An item can take the place of the player. It only has to reach the target's overall; a player has to exceed that
  /// by a certain gap.
  bool AcceptsItem(int effectValue) const { return effectValue >= targetBaseOverall; }

  int BonusOfOverall(int overall) const;
  int BonusOfStaff(int grade) const;

  ManageRankUpStepData step;
  int targetID = 0, targetBaseOverall = 0;
  bool isPitcher = false;
};
