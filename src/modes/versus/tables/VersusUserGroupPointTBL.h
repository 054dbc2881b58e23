#pragma once

#include "app/tables/Table.h"
#include "modes/versus/VersusTypes.h"

/// One class of a versus mode; the next higher one has the next id.
struct VersusUserGroupPointData {
  Versus::eModeType modeType;
  int classID;
  StringId classNameStringID;
  /// Both belong to it.
  int pointMin, pointMax;
  /// Where the demotion zone ends and the promotion zone begins; at the class's own ends when it has none.
  int DegradePoint, UpgradePoint;
  std::string classIcon, classMark_S;
  bool isTopRank;
  int topCutRank;
};

/// The classes into which the rank points sort the users.
// Partial: only the look-ups of the result screens.
class VersusUserGroupPointTBL : public ListTable<VersusUserGroupPointTBL, VersusUserGroupPointData> {
 public:
  /// Where ranges overlap, the higher class; null outside them all.
  static const VersusUserGroupPointData* GetData(Versus::eModeType mode, int point);
  static const VersusUserGroupPointData* GetDataByClassID(Versus::eModeType mode, int classID);

 private:
  VersusUserGroupPointData ReadRow(const Row& row) override;
};
