/*
 * Loads the spline's weights and matrices and evaluates paths with them. `Initialize` turns the
 * given points into control points, so that the curve passes through the former, and the `Find`
 * methods then blend four control points for a position. Before a successful `Initialize` they
 * return the zero vector.
 */
#include "match/physics/Spline.h"

#include "engine/services/Resources.h"

namespace {

// One more than the steps, because both ends of a segment have a weight.
constexpr int kWeights = SplineData::SPL_WEIGHT + 1;

/// Where the matrix for `dim` points begins. The data are four tables of weights, then the matrices, the smallest
/// first.
constexpr int MatrixOffset(int dim) {
  // The tables take 4 * 257 = 1028 floats, so the matrix for 4 points starts at 1028 and the one
  // for 5 at 1044. One past the largest size gives the length of the data, 1399.
  return dim == SplineData::kFewestPoints ? 4 * kWeights : MatrixOffset(dim - 1) + (dim - 1) * (dim - 1);
}

}  // namespace

Ptr<SplineData> SplineData::Decode(const AssetFile& file) {
  auto data = MakePtr<SplineData>();
  data->values_.resize(MatrixOffset(kMostPoints + 1));
  if (file.bytes.size() != data->values_.size() * sizeof(float)) throw GameError("not the size of spline data");
  std::memcpy(data->values_.data(), file.bytes.data(), file.bytes.size());
  return data;
}

std::span<const float> SplineData::GetPositionData(int pos) const {
  if (pos < 0 || pos > 3) return {};
  return std::span(values_).subspan(pos * kWeights, kWeights);
}

std::span<const float> SplineData::GetRapGTable(int dim) const {
  if (dim < kFewestPoints || dim > kMostPoints) return {};
  return std::span(values_).subspan(MatrixOffset(dim), dim * dim);
}

bool Spline::Initialize(std::span<const Vec3> points) {
  if (!m_SplineData) m_SplineData = Resources::Load<SplineData>("SPLData");
  const int n = Count(points);
  std::span<const float> matrix = m_SplineData->GetRapGTable(n);
  // Nothing of the path has been changed yet, so a refused call keeps the old one.
  if (matrix.empty()) return false;

  m_fRatio = 0;
  m_OrigPoints.assign(points.begin(), points.end());
  m_Points.assign(n + 2, Vec3(0));
  for (int i = 0; i < n; ++i) {
    for (int k = 0; k < n; ++k) m_Points[i + 1] += matrix[i * n + k] * points[k];
  }
  // A segment needs four control points, so the ends get one extra each, copied from the inner
  // ones, which must be filled first.
  m_Points[0] = m_Points[1];
  m_Points[n + 1] = m_Points[n - 1];
  return true;
}

Vec3 Spline::FindPosition(Quat rot, Vec3 startPos, float fDelta) const {
  return isInitialized() ? rot * FindABSPosition(fDelta) + startPos : Vec3(0);
}

Vec3 Spline::FindABSPosition(float fDelta) const {
  if (!isInitialized()) return Vec3(0);
  const int lastSegment = Count(m_OrigPoints) - 2;
  float along = (fDelta > 0 ? std::min(fDelta, 1.f) : 0) * (lastSegment + 1);
  // With 5 points, a `fDelta` of 0.6 gives `along` 2.4: segment 2, share 0.4, sample 102.4. The
  // caps here and on `index` let 1 end at the last segment's last weight instead of reading past
  // it.
  int segment = std::min(TruncToInt(along), lastSegment);
  float share = along - segment, sample = share * SplineData::SPL_WEIGHT;
  int index = std::min(TruncToInt(sample), SplineData::SPL_WEIGHT - 1);

  Vec3 point(0);
  for (int i = 0; i < 4; ++i) {
    std::span<const float> weights = m_SplineData->GetPositionData(3 - i);
    point += m_Points[segment + i] * Lerp(weights[index], weights[index + 1], sample - index);
  }
  if (segment < lastSegment) {
    // Height and depth follow the parabola through the next three points, so that the ball keeps its pace.
    const Vec3* given = &m_OrigPoints[segment];
    // The last segment has no third point, so it stays on the spline.
    Vec3 step = given[1] - given[0], bend = given[2] - given[1] - step;
    Vec3 parabola = given[0] + share * step + share * (share - 1) / 2 * bend;
    point = {point.x, parabola.y, parabola.z};
  }
  return {point.x, point.y, point.z * m_fThrowRatio};
}
