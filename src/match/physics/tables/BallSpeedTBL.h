#pragma once

#include "app/tables/Table.h"

struct BallSpeedData {
  int ballUID = 0;
  std::string ballName;
  /// One for each value of the speed stat.
  std::vector<float> addBallSpeed;
};

/// What a pitcher's speed stat adds to each pitch, in kilometres per hour.
class BallSpeedTBL : public ListTable<BallSpeedTBL, BallSpeedData> {
 public:
  static float GetAddBallSpeed(int ballUID, int stat_Speed);

 private:
  BallSpeedData ReadRow(const Row& row) override;
};
