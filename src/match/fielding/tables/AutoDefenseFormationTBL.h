#pragma once

#include "app/tables/Table.h"

/// A situation in which the computer chooses a formation.
struct AutoFormationData {
  /// Both ends belong to it.
  struct Range {
    bool Contains(float value) const { return min <= value && value <= max; }
    int min = 0, max = 0;
  };
  enum class Side { Any, Left, Right };

  /// Of the rules that apply, the lowest wins.
  int uID = -1;
  int formationGroupID = 0;
  /// The score is the lead of the user's team.
  Range score, inning, outCount, strikeCount, ballCount;
  /// Empty; first, second or third alone; first and second, first and third, second and third; loaded.
  std::array<bool, 8> runners{};
  /// Of the runners on first, second and third; an empty base passes.
  std::array<Range, 3> runnerSpeed;
  Side HitType = Side::Any;
  Range hitterSpeed, hitterPower;
  bool isAutoIcon = false;
};

/// The rules by which the computer, or a user who leaves it to the computer, shifts the fielders.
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
