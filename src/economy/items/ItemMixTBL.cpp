#include "economy/items/ItemMixTBL.h"

TABLE(ItemCostsTBL)
TABLE(ItemMixTBL)

itemMixValue ItemCostsTBL::ReadRow(const Row& row) { return {.grade = row.Int(0), .value = row.Int(1)}; }

int ItemCostsTBL::GetItemMixValue(int itemgrade) {
  const itemMixValue* row = Find(itemgrade);
  if (!row) Log::Warning("[TBL] {0} : ItemCostsTBL : GRADE ({1}) is not exists!", Inst().ToString(), itemgrade);
  return row ? row->value : 0;
}

itemMixGuaranteed ItemMixTBL::ReadRow(const Row& row) {
  constexpr int kLeastSet = 2;
  itemMixGuaranteed data{
      .minvalue = row.Int(0), .maxvalue = row.Int(1), .costGold = row.Int(7), .costCash = row.Int(8)};
  for (int i = 0; int cell : row.Ints<5>(2)) data.grade[i++] = cell >= kLeastSet;
  return data;
}

std::string ItemMixTBL::convertGrade(int grade) {
  constexpr std::array kNames{"C", "B", "A", "S", "SS"};
  return HasIndex(kNames, grade) ? kNames[grade] : "OVER";
}

const itemMixGuaranteed* ItemMixTBL::GetData(int value) {
  auto rows = FindRows([&](const itemMixGuaranteed& row) { return row.minvalue <= value && value <= row.maxvalue; });
  return rows.empty() ? nullptr : rows.back();
}

std::pair<std::string, std::string> ItemMixTBL::GetMixGuaranteed(int value) {
  int lowest = 0, highest = 0;
  if (const itemMixGuaranteed* row = GetData(value)) {
    for (int grade = Count(row->grade) - 1; grade >= 0; --grade) {
      if (!row->grade[grade]) continue;
      lowest = grade;
      highest = std::max(highest, grade);
    }
  }
  return {convertGrade(lowest), convertGrade(highest)};
}
