#pragma once

/// A range of rates, such as batting averages, and the points that they give a player for the season's awards.
/// `maxValue` itself lies above the range.
struct FloatRecordPoint {
  bool IsRange(float value) const { return value >= minValue && value < maxValue; }

  float minValue = 0, maxValue = 0;
  int point = 0;
};

/// The same for a count, such as home runs; here `maxValue` belongs to the range.
struct Int32RecordPoint {
  bool IsRange(int value) const { return value >= minValue && value <= maxValue; }

  int minValue = 0, maxValue = 0, point = 0;
};

/// Turns a value into points, by the first range that contains it.
template <class Band>
struct RecordPointList {
  void Add(const Band& band) { lstPoint.push_back(band); }
  void Clear() { lstPoint.clear(); }
  int Count() const { return ::Count(lstPoint); }
  /// 0 outside all ranges.
  int GetPoint(decltype(Band::minValue) value) const {
    const Band* band = FindIf(lstPoint, [&](const Band& each) { return each.IsRange(value); });
    return band ? band->point : 0;
  }

  std::vector<Band> lstPoint;
};

using FloatRecordPointList = RecordPointList<FloatRecordPoint>;
using Int32RecordPointList = RecordPointList<Int32RecordPoint>;
