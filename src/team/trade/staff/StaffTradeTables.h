#pragma once

#include "app/tables/Table.h"
#include "team/trade/TradeTypes.h"

/// The tables count chances in millionths of a percent.
inline int WholePercent(double chance) { return TruncToInt(chance / 1'000'000); }

struct StaffTradeCountData {
  NESTED_ENUM(CostType, uint8_t, None, Gold, Cash)

  int key() const { return ToInt(kindID) + useCount * 256; }

  Trade::StateType kindID;
  int maxCount, useCount, resultCount;
  CostType reofferCostType;
  int reofferCost, reofferResultCount;
};

/// In a staff trade the user gives up some staff cards, and chooses one of those that are offered for them. This table
/// says how many are offered, which depends on how many are given up, and what it costs to get new offers.
class StaffTradeCountTBL : public KeyedTable<StaffTradeCountTBL, StaffTradeCountData, &StaffTradeCountData::key> {
 public:
  static constexpr int MIN_COUNT = 3, MAX_COUNT = 5;

  static const StaffTradeCountData* GetOfferData(Trade::StateType kindID, int useCount);
  static const StaffTradeCountData* GetReofferData(Trade::StateType kindID, int resultCount);

 private:
  StaffTradeCountData ReadRow(const Row& row) override;
};

/// What the chances of a staff trade depend on.
struct StaffTradeKey {
  int key() const { return ToInt(kindID) + materialGrade * 256; }

  Trade::StateType kindID;
  uint8_t materialGrade;
};

struct StaffTradePerData : StaffTradeKey {
  struct GradeProbability {
    uint8_t grade;
    double probability;
  };

  /// The lowest and the highest grade that can be offered, for managers and coaches together.
  OfferRange gradeRange() const;
  /// The chances of managers or of coaches, whichever are traded.
  const std::vector<GradeProbability>& ownGradeProb() const;
  double ChanceOf(uint8_t grade) const;

  double managerPer, coachPer;
  /// Lowest grade first, without those that have no chance.
  std::vector<GradeProbability> managerGradeProb, coachGradeProb;
};

/// The chances of the offered grades.
class StaffTradePerTBL : public KeyedTable<StaffTradePerTBL, StaffTradePerData, &StaffTradePerData::key> {
  StaffTradePerData ReadRow(const Row& row) override;
};

struct StaffTradeOptionData : StaffTradeKey {
  static constexpr int kMostSteps = 3;
  /// How often the user has bought each of up to three steps, which raise the chance of one grade.
  using Purchases = std::array<uint8_t, kMostSteps>;

  struct IncreaseProbability {
    double probVal;
    int64_t cost;
  };

  // If a row has fewer than three steps, purchases of the missing ones are ignored.
  /// What the steps add to the chance, in whole percent.
  int AddedChance(const Purchases& bought) const;
  int64_t CostOf(const Purchases& bought) const;

  uint8_t increaseGrade;
  /// The most that steps may add.
  double maxProb;
  std::vector<IncreaseProbability> lstIncrease;
};

/// The steps that can be bought to raise the chance of one grade.
class StaffTradeOptionTBL : public KeyedTable<StaffTradeOptionTBL, StaffTradeOptionData, &StaffTradeOptionData::key> {
  StaffTradeOptionData ReadRow(const Row& row) override;
};
