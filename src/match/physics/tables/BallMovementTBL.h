#pragma once

#include "app/tables/Table.h"

struct BallMovementData {
  /// One offset for each point of the path.
  std::vector<Vec3> vec() const;

  std::vector<float> value;
};

/// What a pitcher's movement stat adds to the break of each pitch. The table has three lines for each point of the
/// pitch's path, and in each line a cell for every value of the stat.
class BallMovementTBL : public CustomTable<BallMovementTBL> {
 public:
  /// Null, with a log line, for an unknown pitch.
  static const BallMovementData* GetData(int tID, int stat);

  std::string ToString() const override { return Format("BallMovementTBL({0})", dicData.size()); }
  void Destroy() override { dicData.Clear(); }

 private:
  bool Load() override;

  Map<int, std::vector<BallMovementData>> dicData;
};
