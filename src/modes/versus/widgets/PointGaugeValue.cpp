/*
 * Maps points to the bar in up to three straight pieces that meet at the zone borders. `SetPoint`
 * has to run before `GetValue`, as the borders are all 0 until then.
 */
#include "modes/versus/widgets/PointGaugeValue.h"

#include "league/tables/VersusUserGroupPointTBL.h"

void PointGaugeValue::SetPoint(int min, int a, int b, int max) {
  std::tie(point_min, point_a, point_b, point_max) = std::tie(min, a, b, max);
  point_a_none = a == min;
  point_b_none = b == max;
  if (point_b_none && !point_a_none && value_a > 0 && value_b > 0) AdjustPointB();
}

void PointGaugeValue::AdjustPointB() {
  // With places 0.25 and 0.75, a minimum of 1000 and `point_a` at 1100, this gives 1000 + 2 * 300
  // = 1600, or the maximum if that is lower.
  point_b = std::min(point_max, point_min + 2 * TruncToInt(value_b * (point_a - point_min) / value_a));
}

void PointGaugeValue::SetPoint(const VersusUserGroupPointData& grade) {
  SetPoint(grade.pointMin, grade.DegradePoint, grade.UpgradePoint, grade.pointMax);
}

float PointGaugeValue::GetValue(int point) const {
  if (point <= point_min) return 0;
  if (point >= point_max) return 1;
  // The comparisons below admit only pieces that contain the point, so `last - first` is never
  // zero.
  auto between = [&](float from, float to, int first, int last) {
    return from + (to - from) * (point - first) / (last - first);
  };
  if (point < point_a) return between(0, value_a, point_min, point_a);
  // Without a demotion zone this piece starts at 0; from `value_a` the bar would jump at the first
  // point.
  if (point < point_b) return between(point_a_none ? 0 : value_a, value_b, point_a, point_b);
  return between(value_b, 1, point_b, point_max);
}
