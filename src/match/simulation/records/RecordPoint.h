#pragma once

/// The points for a rate from `minValue` up to, but without, `maxValue`.
struct FloatRecordPoint {
  bool IsRange(float value) const { return value >= minValue && value < maxValue; }

  float minValue = 0, maxValue = 0;
  int point = 0;
};

/// The points for a count from `minValue` to `maxValue`.
struct Int32RecordPoint {
  bool IsRange(int value) const { return value >= minValue && value <= maxValue; }

  int minValue = 0, maxValue = 0, point = 0;
};

/// Turns a record into points, by the first band that holds it.
template <class Band>
struct RecordPointList {
  void Add(const Band& band) { lstPoint.push_back(band); }
  void Clear() { lstPoint.clear(); }
  int Count() const { return ::Count(lstPoint); }
  /// 0 outside all bands.
  int GetPoint(decltype(Band::minValue) value) const {
    const Band* band = FindIf(lstPoint, [&](const Band& each) { return each.IsRange(value); });
    return band ? band->point : 0;
  }

  std::vector<Band> lstPoint;
};

using FloatRecordPointList = RecordPointList<FloatRecordPoint>;
using Int32RecordPointList = RecordPointList<Int32RecordPoint>;
