#pragma once

#include "app/tables/Table.h"

struct ClubDonateData {
  /// 1 diamonds, 2 gold.
  int uID;
  /// What one press adds.
  int unit;
  StringId unitDesc;
  int rewardID1;
  /// Experience for the club.
  int rewardValue1;
  int rewardID2;
  /// Points for the club.
  int rewardValue2;
};

/// The amounts that can be donated at a press, and what they bring the club.
class ClubDonateTBL : public ListTable<ClubDonateTBL, ClubDonateData> {
 public:
  static constexpr int kCash = 1, kGold = 2;

  static std::vector<const ClubDonateData*> GetMoneyList(int uID) { return FindRows(&ClubDonateData::uID, uID); }
  /// Returns the smallest amount of a currency, by whose rate other amounts are converted.
  static const ClubDonateData* GetMoneyData(int goodsID) { return FindRow(&ClubDonateData::uID, goodsID); }

 private:
  ClubDonateData ReadRow(const Row& row) override;
};
