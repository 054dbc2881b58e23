#pragma once

#include "team/growth/UpgradeUtility.h"

class MaterialChoice;
class PlayerBase;
class StaffBase;
struct EnchantTrainerData;

/// The parts of an enchant's chance. They count in hundredths of the tables' unit, so that an event's percentage of
/// them is a whole number.
struct EnchantRates {
  static constexpr int64_t kCertain = int64_t{TeamManage::Upgrade::Utility::BASE_PERCENTILE} * 100;

  /// A rate of the tables, raised by an event of that many percent.
  static int64_t Term(int64_t tableRate, int evtRate = 0) { return tableRate * (100 + evtRate); }
  static double Percent(int64_t term) { return static_cast<double>(term) / (kCertain / 100); }

  /// The parts for the next enchant of that card; `trainer` may be null.
  static EnchantRates Of(const PlayerBase& card, const MaterialChoice& materials, const EnchantTrainerData* trainer);
  /// The user's staff member whose team effect raises the chance; null if there is none.
  static Ptr<StaffBase> TeamStaff();

  int64_t bonus() const { return trainerRate + equalRate + staffRate + cardRate; }
  int64_t total() const { return baseRate + bonus(); }
  bool needsNoTrainer() const { return baseRate + equalRate + staffRate >= kCertain; }

  int64_t baseRate = 0, trainerRate = 0, staffRate = 0;
  /// What cards of the same player add: those that are chosen now, and those of earlier charges.
  int64_t equalRate = 0, cardRate = 0;
};
