#pragma once

#include "app/tables/Table.h"

/// A range of values with the grade letter and the colour shown for it.
struct GradeBand {
  int uID = 0, min = 0, max = 0;
  std::string grade;
  int colorNo = 0;
  float alpha = 1;

  bool Holds(int value) const { return min <= value && value <= max; }
};

/// Grade bands in ascending order, each numbered by its place.
template <class T>
class GradeBandTable : public ListTable<T, GradeBand> {
 public:
  /// A value outside every band gets the first.
  static const GradeBand* GetData(int value) {
    const GradeBand* band = FindBand(value);
    return band || T::Rows().empty() ? band : &T::Rows().front();
  }

  static const GradeBand* FindBand(int value) {
    return T::FindRow([&](const GradeBand& band) { return band.Holds(value); });
  }
  GradeBand ReadRow(const Row& row) override {
    return {row.Int(0), row.Int(1), row.Int(2), row.Text(3), row.Int(4), row.Float(5)};
  }
};
