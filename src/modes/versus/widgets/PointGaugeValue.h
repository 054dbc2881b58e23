#pragma once

struct VersusUserGroupPointData;

/// Maps the points of a class to a bar, on which the zones for demotion and for promotion have fixed lengths, however
/// many points they cover.
class PointGaugeValue {
 public:
  /// The places on the bar where the demotion zone ends and the promotion zone begins.
  PointGaugeValue(float value_a, float value_b)
      : value_a(std::clamp(value_a, 0.f, 1.f)), value_b(std::clamp(value_b, 0.f, 1.f)) {}

  void SetPoint(int min, int a, int b, int max);
  void SetPoint(const VersusUserGroupPointData& grade);
  float GetValue(int point) const;

  const float value_a, value_b;
  /// True if the class has no demotion zone, or no promotion zone.
  bool point_a_none = true, point_b_none = true;

 private:
  /// Sets `point_b` for the top class, which has no promotion zone, and so many points that the bar would hardly move.
  /// With `point_b` far below the highest points, the bar moves up to there about as in other classes.
  void AdjustPointB();

  int point_min = 0, point_a = 0, point_b = 0, point_max = 0;
};
