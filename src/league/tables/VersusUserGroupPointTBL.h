#pragma once

#include "app/tables/Table.h"
#include "league/VersusTypes.h"

/// One class of a versus mode; the next higher one has the next id. It has a demotion zone at its lower end and a
/// promotion zone at its upper end. With points in such a zone, a user plays against demotion or for promotion.
struct VersusUserGroupPointData {
  // The neighbouring classes; null at the ends.
  const VersusUserGroupPointData* above() const;
  const VersusUserGroupPointData* below() const;
  /// What a user of this class plays for at these points. The promotion zone only counts if there is a higher class,
  /// the demotion zone if there is a lower one.
  Versus::eBalanceType GetBalance(int point) const;

  Versus::eModeType modeType;
  int classID;
  StringId classNameStringID;
  /// The points of this class, both ends included.
  int pointMin, pointMax;
  /// The highest points of the demotion zone, and the lowest of the promotion zone. A class without such a zone has its
  /// own lowest or highest points here.
  int DegradePoint, UpgradePoint;
  std::string classIcon, classMark_S;
  /// True if the emblem shows the user's place, down to `topCutRank`.
  bool isTopRank;
  int topCutRank;
};

/// The classes of the versus modes. The rank points of a user decide their class.
class VersusUserGroupPointTBL : public ListTable<VersusUserGroupPointTBL, VersusUserGroupPointData> {
 public:
  /// The highest class first.
  static std::vector<const VersusUserGroupPointData*> GetDataList(Versus::eModeType mode);
  /// The class for that many points, the higher one where two overlap; null if there is none.
  static const VersusUserGroupPointData* GetData(Versus::eModeType mode, int point);
  static const VersusUserGroupPointData* GetDataByClassID(Versus::eModeType mode, int classID);
  /// The names of the simulation mode's classes with these ids, the lowest class first.
  static std::vector<StringId> GetStringId(std::span<const int> setLevel);

 private:
  VersusUserGroupPointData ReadRow(const Row& row) override;
};
