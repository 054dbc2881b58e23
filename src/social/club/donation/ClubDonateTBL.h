#pragma once

#include "app/tables/Table.h"

struct ClubDonateData {
  /// The currency: 1 for diamonds, 2 for gold.
  int uID;
  /// The amount that one press of the button adds.
  int unit;
  StringId unitDesc;
  int rewardID1;
  /// The experience that the club gets for one press.
  int rewardValue1;
  int rewardID2;
  /// The points that the club gets for one press.
  int rewardValue2;
};

/// The amounts that one press can donate, and what the club gets for each.
class ClubDonateTBL : public ListTable<ClubDonateTBL, ClubDonateData> {
 public:
  static constexpr int kCash = 1, kGold = 2;

  static std::vector<const ClubDonateData*> GetMoneyList(int uID) { return FindRows(&ClubDonateData::uID, uID); }
  /// Returns the row with the smallest amount of a currency. If the day's limit cuts a donation down, this row sets the
  /// reward for what is left of it.
  static const ClubDonateData* GetMoneyData(int goodsID) { return FindRow(&ClubDonateData::uID, goodsID); }

 private:
  ClubDonateData ReadRow(const Row& row) override;
};
