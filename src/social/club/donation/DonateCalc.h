#pragma once

struct ClubDonateData;

/// What the user is about to donate in one currency, and what that brings the club.
struct DonateCalc {
  /// The most that can be donated in a day; 0 for no limit.
  int limit() const;
  int64_t currAccUse() const { return use + accUse; }
  /// True if nothing more can be donated today.
  bool isMax() const { return limit() > 0 && accUse >= limit(); }
  /// Adds an amount, up to the day's limit.
  void Add(const ClubDonateData& tier);
  void Reset() { use = rewardPoint = rewardExp = 0; }

  /// The currency, as numbered in `ClubDonateTBL`.
  int currency = 0;
  int use = 0, rewardPoint = 0, rewardExp = 0;
  /// What the user has already donated today.
  int64_t accUse = 0;
};
