#pragma once

struct ClubDonateData;

/// What the user is about to donate in one currency, and what that brings the club.
struct DonateCalc {
  /// 0 is none.
  int limit() const;
  int64_t currAccUse() const { return use + accUse; }
  /// Nothing more can be donated today.
  bool isMax() const { return limit() > 0 && accUse >= limit(); }
  /// Up to the day's limit.
  void Add(const ClubDonateData& tier);
  void Reset() { use = rewardPoint = rewardExp = 0; }

  /// By `ClubDonateTBL`.
  int currency = 0;
  int use = 0, rewardPoint = 0, rewardExp = 0;
  /// Donated today already.
  int64_t accUse = 0;
};
