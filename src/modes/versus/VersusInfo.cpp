#include "modes/versus/VersusInfo.h"

#include "modes/versus/tables/VersusUserGroupPointTBL.h"

Versus::eBalanceType VersusInfo::GetBalance(bool isNowPoint) const {
  using enum Versus::eBalanceType;
  int point = isNowPoint ? nowRankPoint() : oldRankPoint();
  const VersusUserGroupPointData* grade = VersusUserGroupPointTBL::GetData(modeType(), point);
  if (!grade) return Rank;
  auto hasClass = [&](int step) {
    return VersusUserGroupPointTBL::GetDataByClassID(modeType(), grade->classID + step);
  };
  if (point >= grade->UpgradePoint && hasClass(1)) return Challenger;
  return point <= grade->DegradePoint && hasClass(-1) ? Demotion : Rank;
}

const VersusUserGroupPointData* VersusInfo::oldGrade() const {
  return VersusUserGroupPointTBL::GetData(modeType(), oldRankPoint());
}

const VersusUserGroupPointData* VersusInfo::nowGrade() const {
  return VersusUserGroupPointTBL::GetData(modeType(), nowRankPoint());
}
