/*
 * Finds the class of a versus mode by points or by class id, and tells whether points lie in a
 * promotion or demotion zone. `GetData` and `GetStringId` both build on the order of
 * `GetDataList`, while the neighbours of a class are looked up by the adjacent id in the same
 * mode.
 */
#include "league/tables/VersusUserGroupPointTBL.h"

TABLE(VersusUserGroupPointTBL)

using Grade = VersusUserGroupPointData;

const Grade* Grade::above() const { return VersusUserGroupPointTBL::GetDataByClassID(modeType, classID + 1); }
const Grade* Grade::below() const { return VersusUserGroupPointTBL::GetDataByClassID(modeType, classID - 1); }

Versus::eBalanceType Grade::GetBalance(int point) const {
  using enum Versus::eBalanceType;
  // Promotion is tested first, so it wins where a narrow class has overlapping zones.
  if (point >= UpgradePoint && above()) return Challenger;
  return point <= DegradePoint && below() ? Demotion : Rank;
}

std::vector<const Grade*> VersusUserGroupPointTBL::GetDataList(Versus::eModeType mode) {
  std::vector<const Grade*> grades = FindRows(&Grade::modeType, mode);
  if (grades.empty()) Log::Warning("[TBL] {0} : data({1}) is not exists!", Inst().ToString(), mode);
  std::ranges::stable_sort(grades, std::greater(), &Grade::classID);
  return grades;
}

const Grade* VersusUserGroupPointTBL::GetData(Versus::eModeType mode, int point) {
  // The list starts with the highest class, so the first match is the higher one of two that
  // overlap.
  for (const Grade* grade : GetDataList(mode)) {
    if (point >= grade->pointMin && point <= grade->pointMax) return grade;
  }
  Log::Warning("[TBL] {0} : data({1},{2}) is not exists!", Inst().ToString(), mode, point);
  return nullptr;
}

const Grade* VersusUserGroupPointTBL::GetDataByClassID(Versus::eModeType mode, int classID) {
  return FindRow([&](const Grade& grade) { return grade.modeType == mode && grade.classID == classID; });
}

std::vector<StringId> VersusUserGroupPointTBL::GetStringId(std::span<const int> setLevel) {
  std::vector<StringId> names;
  // Each class goes in front of the higher ones before it, which turns the order round. An id that
  // occurs twice in `setLevel` gives its name twice.
  for (const Grade* grade : GetDataList(Versus::eModeType::Simulation))
    names.insert(names.begin(), std::ranges::count(setLevel, grade->classID), grade->classNameStringID);
  return names;
}

Grade VersusUserGroupPointTBL::ReadRow(const Row& row) {
  // The mode column is one above the enum value. The zones are stored as widths: a class from 100
  // to 199 with widths 10 and 20 gets a demotion zone up to 110 and a promotion zone from 179.
  return {.modeType = Versus::eModeType(row.Int(0) - 1),
          .classID = row.Int(1),
          .classNameStringID = row.StringId(2),
          .pointMin = row.Int(3),
          .pointMax = row.Int(4),
          .DegradePoint = row.Int(3) + row.Int(5),
          .UpgradePoint = row.Int(4) - row.Int(6),
          .classIcon = row.Text(7),
          .classMark_S = row.Text(8),
          .isTopRank = row.Int(22) > 0,
          .topCutRank = row.Int(23)};
}
