#pragma once

#include "cards/growth/UpgradeUtility.h"

class MaterialChoice;
class PlayerBase;
class StaffBase;
struct EnchantTrainerData;

/// The chance that an enchant succeeds in raising a card's level, split into its parts. Each part is 100 times the rate
/// in the tables, so that it stays a whole number when an event raises it by some percent.
struct EnchantRates {
  static constexpr int64_t kCertain = int64_t{TeamManage::Upgrade::Utility::BASE_PERCENTILE} * 100;

  /// A rate of the tables, raised by an event of that many percent.
  static int64_t Term(int64_t tableRate, int evtRate = 0) { return tableRate * (100 + evtRate); }
  static double Percent(int64_t term) { return static_cast<double>(term) / (kCertain / 100); }

  /// The parts for the next enchant of that card; `trainer` may be null.
  static EnchantRates Of(const PlayerBase& card, const MaterialChoice& materials, const EnchantTrainerData* trainer);
  /// The staff member in the user's rosters who raises the chance; null if there is none.
  static Ptr<StaffBase> TeamStaff();

  int64_t bonus() const { return trainerRate + equalRate + staffRate + cardRate; }
  int64_t total() const { return baseRate + bonus(); }
  bool needsNoTrainer() const { return baseRate + equalRate + staffRate >= kCertain; }

  int64_t baseRate = 0, trainerRate = 0, staffRate = 0;
  /// What cards of the same player add: those that are chosen now, and those that were turned into experience before.
  int64_t equalRate = 0, cardRate = 0;
};
