#pragma once

#include "app/tables/Table.h"

/// A table of named constants: its first line holds one number for each member of `Key` before `Max`.
template <class T, class Key, class Number = float>
class LineTable : public CustomTable<T> {
 public:
  /// 0 for an unknown key.
  static Number GetData(Key key) { return AtOrEmpty(static_cast<LineTable&>(T::Inst()).data, key); }
  std::string ToString() const override { return Format("{0}({1})", this->name(), data.size()); }

 private:
  bool Load() override {
    bool hasLine = false;
    bool isWhole = this->ReadRows([&](const Row& row) {
      if (std::exchange(hasLine, true)) return;
      for (int i = 0; i < Count(data); ++i) data[i] = i < row.size() ? Read(row, i) : 0;
    });
    return isWhole && hasLine;
  }
  static Number Read(const Row& row, int cell) {
    if constexpr (std::is_integral_v<Number>)
      return row.Int(cell);
    else
      return row.Float(cell);
  }

  std::array<Number, ToInt(Key::Max)> data{};
};
