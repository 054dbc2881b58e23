#pragma once

#include "app/tables/Table.h"

/// Lists the names of a table's constants, in the order of its cells and with `Max` at the end.
class NamedConstants {
 public:
  virtual ~NamedConstants() = default;
  virtual const EnumNames& keys() const = 0;
};

/// A table of named constants. Its first line holds one number for each member of `Key` before `Max`. The second line
/// holds their names, for people who search the files for a constant; the game ignores it.
template <class T, class Key, class Number = float>
class LineTable : public CustomTable<T>, public NamedConstants {
 public:
  /// 0 for an unknown key.
  static Number GetData(Key key) { return AtOrEmpty(static_cast<LineTable&>(T::Inst()).data, key); }
  std::string ToString() const override { return Format("{0}({1})", this->name(), data.size()); }
  const EnumNames& keys() const override { return EnumNames::Of<Key>(); }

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
