#pragma once

#include "cards/growth/UpgradeUtility.h"

/// A price from the tables, and the running discount in percent.
struct TrainingPrice {
  /// The training points that it costs to train a phase once.
  static TrainingPrice OfRun(bool isPitcher, TrainingPhase phase);
  /// The diamonds that it costs to take a trained phase back. Only then can the phase be trained again.
  static TrainingPrice OfReset(TrainingPhase phase);

  int cost() const { return TeamManage::Upgrade::Utility::Discounted(origin, evtRate); }

  int origin = 0, evtRate = 0;
};

/// How the user would pay for passing a trained phase down to another card now: with the item if they have enough of
/// it, else in diamonds.
struct PassDownPrice {
  /// Empty for a phase without a price.
  static std::optional<PassDownPrice> Of(TrainingPhase phase);

  bool isUseItem() const { return stackUID != 0; }
  bool isAffordable() const;

  /// What is paid: a number of items, or diamonds.
  int itemID = 0, amount = 0;
  int stackUID = 0;
  /// How many pass-down items the user has, even if they pay in diamonds.
  int64_t ticketCount = 0;
};
