#pragma once

#include "app/tables/Table.h"

struct itemMixValue {
  int grade, value;
};

/// The value that an item of each grade would add to a mix of items. No screen mixes items today.
class ItemCostsTBL : public KeyedTable<ItemCostsTBL, itemMixValue, &itemMixValue::grade> {
 public:
  /// 0 for a grade without a row.
  static int GetItemMixValue(int itemgrade);

 private:
  itemMixValue ReadRow(const Row& row) override;
};

struct itemMixGuaranteed {
  int minvalue, maxvalue;
  /// Which of the grades C, B, A, S and SS can come out.
  std::array<bool, 5> grade;
  int costGold, costCash;
};

/// The result and the price of a mix, by the sum of its items' values.
class ItemMixTBL : public ListTable<ItemMixTBL, itemMixGuaranteed> {
 public:
  static std::string convertGrade(int grade);
  /// The last row whose range includes the value; null if there is none.
  static const itemMixGuaranteed* GetData(int value);
  /// The names of the lowest and the highest grade that can come out.
  static std::pair<std::string, std::string> GetMixGuaranteed(int value);

 private:
  itemMixGuaranteed ReadRow(const Row& row) override;
};
