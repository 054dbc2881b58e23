#pragma once

#include "team/growth/UpgradeUtility.h"

/// A price from the tables with the discount that runs, in percent.
struct TrainingPrice {
  /// Training points for one run.
  static TrainingPrice OfRun(bool isPitcher, TrainingPhase phase);
  /// Diamonds for one reset, also that between two runs.
  static TrainingPrice OfReset(TrainingPhase phase);

  int cost() const { return TeamManage::Upgrade::Utility::Discounted(origin, evtRate); }

  int origin = 0, evtRate = 0;
};

/// How the user would pay for passing a phase down now: with the item where he has enough of it, else in diamonds.
struct PassDownPrice {
  /// None for a phase without a price.
  static std::optional<PassDownPrice> Of(TrainingPhase phase);

  bool isUseItem() const { return stackUID != 0; }
  bool isAffordable() const;

  /// The item or the diamonds.
  int itemID = 0, amount = 0;
  int stackUID = 0;
  /// His stock of the pass-down item, whichever pays.
  int64_t ticketCount = 0;
};
