#pragma once

#include "app/tables/Table.h"

/// A rule: in this situation the computer chooses this formation.
struct AutoFormationData {
  /// Includes both limits.
  struct Range {
    bool Contains(float value) const { return min <= value && value <= max; }
    int min = 0, max = 0;
  };
  enum class Side { Any, Left, Right };

  /// Of all rules that fit the situation, the one with the lowest id counts.
  int uID = -1;
  int formationGroupID = 0;
  /// `score` is by how many runs the user's team leads.
  Range score, inning, outCount, strikeCount, ballCount;
  /// For which runners on base the rule holds: none; first, second or third alone; first and second, first and third,
  /// second and third; all.
  std::array<bool, 8> runners{};
  /// The speeds that the runners on first, second and third may have; an empty base always fits.
  std::array<Range, 3> runnerSpeed;
  Side HitType = Side::Any;
  Range hitterSpeed, hitterPower;
  bool isAutoIcon = false;
};

/// The rules by which the fielders are shifted automatically, for the computer and for users who leave it to the
/// computer.
class AutoDefenseFormationTBL : public ListTable<AutoDefenseFormationTBL, AutoFormationData> {
 public:
  static const std::vector<AutoFormationData>& GetDataList() { return Rows(); }
  static const AutoFormationData* GetFormationData(int uID) { return FindRow(&AutoFormationData::uID, uID); }
  static const AutoFormationData* GetDataFromGroupID(int formGroupID) {
    return FindRow(&AutoFormationData::formationGroupID, formGroupID);
  }

 private:
  AutoFormationData ReadRow(const Row& row) override;
};
