#pragma once

#include "app/tables/Table.h"

struct OverrunPathData {
  /// Where the whole run began.
  int nStartBase;
  /// Where this leg ends.
  int nTargetBase;
  /// The curve begins this far before the base; with 0 the whole leg is curved.
  float fStartDist;
  // The control point as the designer placed it; `vMidPos` is the result.
  float fMidDist, fMidAngle;
  /// Sets the time of the leg. That from second is short of its length, for he is moving at the hit.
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
