#pragma once

/// Maps the points of a class to a bar on which its two zones always take the same room.
struct PointGaugeValue {
  /// Where the demotion zone ends and the promotion zone begins, on the bar.
  PointGaugeValue(float value_a, float value_b) : value_a(value_a), value_b(value_b) {}

  void SetPoint(int min, int a, int b, int max);
  float GetValue(int point) const;

 private:
  float value_a, value_b;
  int point_min = 0, point_a = 0, point_b = 0, point_max = 0;
};
