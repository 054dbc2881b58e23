#pragma once

struct AssetFile;

/// The blending weights of a cubic B-spline, and the matrices that make it pass through given points.
class SplineData {
 public:
  static constexpr int SPL_WEIGHT = 256, kFewestPoints = 4, kMostPoints = 10;
  static constexpr std::array extensions{".bytes"};
  static Ptr<SplineData> Decode(const AssetFile& file);

  /// Each point of a segment is a mix of four control points. Returns the weight of control point `3 - pos` at each
  /// 256th of the segment.
  std::span<const float> GetPositionData(int pos) const;
  /// The matrix for `dim` points, row by row; empty if there is none.
  std::span<const float> GetRapGTable(int dim) const;

 private:
  std::vector<float> values_;
};

/// A smooth path through 4 to 10 points. `fDelta` is 0 at the first point and 1 at the last, and grows by the same
/// amount from each point to the next.
class Spline {
 public:
  /// False for too few or too many points.
  bool Initialize(std::span<const Vec3> points);
  bool isInitialized() const { return !m_OrigPoints.empty(); }

  Vec3 FindPosition(float fDelta) const { return FindPosition(m_Rotation, m_StartPos, fDelta); }
  Vec3 FindPosition(Quat rot, Vec3 startPos, float fDelta) const;
  /// A point of the path before it is turned and moved into place.
  Vec3 FindABSPosition(float fDelta) const;

  Quat m_Rotation{1, 0, 0, 0};
  Vec3 m_StartPos{0};
  /// How much the pitch that follows this path breaks, from 0 to 1.
  float m_fRatio = 0;
  /// The factor by which the path is stretched in the direction of the pitch.
  float m_fThrowRatio = 1;

 private:
  std::vector<Vec3> m_Points, m_OrigPoints;
  Ptr<SplineData> m_SplineData;
};
