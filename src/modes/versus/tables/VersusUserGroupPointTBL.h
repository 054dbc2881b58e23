#pragma once

#include "app/tables/Table.h"
#include "modes/versus/VersusTypes.h"

/// One class of a versus mode; the next higher one has the next id. A match in the zone at its lower end is against
/// demotion, and one in the zone at its upper end for promotion.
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
  /// Where the demotion zone ends and the promotion zone begins; at the class's own ends when it has none.
  int DegradePoint, UpgradePoint;
  std::string classIcon, classMark_S;
  /// True if the emblem shows the user's place, down to `topCutRank`.
  bool isTopRank;
  int topCutRank;
};

/// The classes into which the rank points sort the users.
class VersusUserGroupPointTBL : public ListTable<VersusUserGroupPointTBL, VersusUserGroupPointData> {
 public:
  /// The highest class first.
  static std::vector<const VersusUserGroupPointData*> GetDataList(Versus::eModeType mode);
  /// The class for that many points, the higher one where two overlap; null if there is none.
  static const VersusUserGroupPointData* GetData(Versus::eModeType mode, int point);
  static const VersusUserGroupPointData* GetDataByClassID(Versus::eModeType mode, int classID);
  /// The names of these classes of the simulation mode, the lowest first.
  static std::vector<StringId> GetStringId(std::span<const int> setLevel);

 private:
  VersusUserGroupPointData ReadRow(const Row& row) override;
};
