#pragma once

#include "app/tables/Table.h"

struct OverrunPathData {
  /// The base at which the whole run began.
  int nStartBase;
  /// The base at which this leg ends.
  int nTargetBase;
  /// How many metres before this base the curve begins; 0 if the whole leg is a curve.
  float fStartDist;
  // The control point of the curve, as distance and angle. The developers' tool `overrun` calculates `vMidPos` from
  // them, and the game only uses that.
  float fMidDist, fMidAngle;
  /// The length from which the time of this leg is calculated. From second base it is shorter than the real one,
  /// because the runner is already moving when the ball is hit.
  float fTotalDist;
  Vec3 vMidPos;
};

/// The curves on which a runner rounds the bases.
class OverrunPathTBL : public ListTable<OverrunPathTBL, OverrunPathData> {
 public:
  static const OverrunPathData* GetData(int nStartBase, int nTargetBase);

 private:
  OverrunPathData ReadRow(const Row& row) override;
};
