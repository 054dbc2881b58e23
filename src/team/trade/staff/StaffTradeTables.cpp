#include "team/trade/staff/StaffTradeTables.h"

#include "cards/staff/StaffDefineKindTBL.h"

TABLE(StaffTradeCountTBL)
TABLE(StaffTradePerTBL)
TABLE(StaffTradeOptionTBL)

using Trade::StateType;

static StaffTradeKey ReadKey(const Row& row) { return {row.Enum<StateType>(0), row.Byte(1)}; }

StaffTradeCountData StaffTradeCountTBL::ReadRow(const Row& row) {
  return {row.Enum<StateType>(0),
          row.Int(1),
          row.Int(2),
          row.Int(3),
          row.Enum<StaffTradeCountData::CostType>(4),
          row.Int(5),
          row.Int(6)};
}

const StaffTradeCountData* StaffTradeCountTBL::GetOfferData(StateType kindID, int useCount) {
  return FindRow([&](const auto& data) { return data.kindID == kindID && data.useCount == useCount; });
}

const StaffTradeCountData* StaffTradeCountTBL::GetReofferData(StateType kindID, int resultCount) {
  return FindRow([&](const auto& data) { return data.kindID == kindID && data.resultCount == resultCount; });
}

StaffTradePerData StaffTradePerTBL::ReadRow(const Row& row) {
  constexpr int kGrades = StaffDefineKindTBL::gradeCount, kFirstChance = 4;
  auto readGrades = [&](int cell) {
    std::vector<StaffTradePerData::GradeProbability> grades;
    for (uint8_t grade = 1; grade <= kGrades; ++grade) {
      if (double chance = row.Double(cell++); chance != 0) grades.push_back({grade, chance});
    }
    return grades;
  };
  return {ReadKey(row), row.Double(2), row.Double(3), readGrades(kFirstChance), readGrades(kFirstChance + kGrades)};
}

OfferRange StaffTradePerData::gradeRange() const {
  std::set<int> grades;
  for (const auto* list : {&managerGradeProb, &coachGradeProb}) {
    for (const GradeProbability& each : *list) grades.insert(each.grade);
  }
  return grades.empty() ? OfferRange() : OfferRange{*grades.begin(), *grades.rbegin()};
}

const std::vector<StaffTradePerData::GradeProbability>& StaffTradePerData::ownGradeProb() const {
  return kindID == StateType::Coach ? coachGradeProb : managerGradeProb;
}

double StaffTradePerData::ChanceOf(uint8_t grade) const {
  const auto* found = FindIf(ownGradeProb(), [&](const auto& each) { return each.grade == grade; });
  return found ? found->probability : 0;
}

StaffTradeOptionData StaffTradeOptionTBL::ReadRow(const Row& row) {
  constexpr int kFirstStep = 4;
  StaffTradeOptionData data{ReadKey(row), row.Byte(2), row.Double(3), {}};
  for (int step = 0; step < StaffTradeOptionData::kMostSteps; ++step) {
    int cell = kFirstStep + 2 * step;
    if (row.Double(cell) != 0) data.lstIncrease.push_back({row.Double(cell), row.Long(cell + 1)});
  }
  return data;
}

int StaffTradeOptionData::AddedChance(const Purchases& bought) const {
  int added = 0;
  for (int step = 0; step < Count(lstIncrease); ++step) added += bought[step] * WholePercent(lstIncrease[step].probVal);
  return added;
}

int64_t StaffTradeOptionData::CostOf(const Purchases& bought) const {
  int64_t cost = 0;
  for (int step = 0; step < Count(lstIncrease); ++step) cost += bought[step] * lstIncrease[step].cost;
  return cost;
}
