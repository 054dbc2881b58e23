#pragma once

#include "app/tables/Table.h"

/// The path and speed of one kind of pitch.
struct BallData {
  /// The points of the path. `fRatio` is the pitch's movement, from 0 for `SPMin` to 1 for `SPMax`.
  std::vector<Vec3> PointsAt(float fRatio) const;
  /// The share of the path at which the pitch crosses the plate.
  float GetZeroPosTime(float fRatio) const { return Lerp(outTime, inTime, fRatio); }
  bool operator==(const BallData&) const = default;

  int uID = 0;
  std::string dataName;
  /// The path with the most and with the least movement, as the pitcher sees it: z points to the plate.
  std::vector<Vec3> SPMax, SPMin;
  float inTime = 0, outTime = 0;
  /// In metres per hour.
  float minSpeed = 0, maxSpeed = 0;
  /// The speed that is shown, divided by the speed at which the ball really flies. `hitViewThrowRatio` is not used.
  float throwViewThrowRatio = 1, hitViewThrowRatio = 1;
};

/// Two sets of pitches: a user's pitches break away from the point at which they were aimed, and the computer's end at
/// that point.
class BallDataTBL : public CustomTable<BallDataTBL> {
 public:
  /// Null, with a log line, for an unknown pitch.
  static const BallData* GetBallData(int uID, bool isAI);
  static const BallData* TryGetData(int uID, bool isAI);

  /// Appends the pitches of a table file; false when it is missing. Throws when it is damaged.
  static bool ReadPitches(std::string_view file, std::vector<BallData>& pitches);
  std::string ToString() const override { return Format("BallDataTBL({0},{1})", ballList.size(), aiBallList.size()); }
  void Destroy() override;

 private:
  bool Load() override;

  std::vector<BallData> ballList, aiBallList;
};
