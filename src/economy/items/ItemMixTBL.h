#pragma once

#include "app/tables/Table.h"

struct itemMixValue {
  int grade, value;
};

/// What an item of each grade counts in a mix.
class ItemCostsTBL : public KeyedTable<ItemCostsTBL, itemMixValue, &itemMixValue::grade> {
 public:
  /// 0 for a grade without a row.
  static int GetItemMixValue(int itemgrade);

 private:
  itemMixValue ReadRow(const Row& row) override;
};

struct itemMixGuaranteed {
  int minvalue, maxvalue;
  /// Which of C, B, A, S and SS may come out.
  std::array<bool, 5> grade;
  int costGold, costCash;
};

/// What comes out of a mix, and its price, by the sum of its values.
class ItemMixTBL : public ListTable<ItemMixTBL, itemMixGuaranteed> {
 public:
  static std::string convertGrade(int grade);
  /// Of ranges that overlap, the last one.
  static const itemMixGuaranteed* GetData(int value);
  /// The lowest and the highest grade.
  static std::pair<std::string, std::string> GetMixGuaranteed(int value);

 private:
  itemMixGuaranteed ReadRow(const Row& row) override;
};
