/*
 * Keeps the first line of a table as an array of numbers, with the members of `Key` as positions.
 */
#pragma once

#include "app/tables/Table.h"

/// One line of constants, each in the column that its name has in `Key`.
template <class T, class Key, class Number>
class ConstantsTable : public CustomTable<T> {
 public:
  static Number GetData(Key type) {
    const ConstantsTable& self = T::Inst();
    // `Max` and anything beyond it are logged and give 0.
    if (HasIndex(self.data, ToInt(type))) return self.data[ToInt(type)];
    Log::Error("[TBL] {0} : data({1}) find failed!", self.ToString(), ToInt(type));
    return 0;
  }

  std::string ToString() const override { return Format("{0}({1})", this->name(), data.size()); }

 private:
  bool Load() override {
    return this->ReadRows([this, isFirst = true](const Row& row) mutable {
      // The visitor is still called for later lines, but they change nothing.
      if (!std::exchange(isFirst, false)) return;
      for (int i = 0; i < row.size(); ++i) {
        Number value = Read(row, i);
        // Each surplus cell is logged and dropped without failing the load. Constants whose cells
        // are missing keep the value they had.
        HasIndex(data, i) ? void(data[i] = value) : Log::Error("[TBL] {0} : data({1}) add failed!", ToString(), i);
      }
    });
  }
  static Number Read(const Row& row, int cell) {
    if constexpr (std::is_integral_v<Number>) return row.Int(cell);
    else return row.Float(cell);
  }

  std::array<Number, ToInt(Key::Max)> data{};
};
