#pragma once

#include "league/UnitEnum.h"
#include "ui/screens/UIBase.h"

class Label;
class TeamRecord;
namespace Unit {
class ScrollViewUI;
class SortRecordTagUI;
}  // namespace Unit

/// The statistics of the user's pitchers or batters in one mode. It keeps the order that the user has chosen.
class VersusHistoryRecordGroupUI : public UIBase {
 public:
  void Describe(Fields& f) override;
  void Init() override;
  /// `teamRecord` is null before the user's first match.
  void Apply(Ptr<TeamRecord> teamRecord);

 private:
  void Refresh();
  void OnClickSortTag(UnitEnum::PlayerRecord type);

  bool isPitcher = false;
  Ref<Label> label_Name, label_Empty;
  std::vector<Ref<Unit::SortRecordTagUI>> uiSortTag;
  Ref<Unit::ScrollViewUI> uiList;
  Ptr<TeamRecord> team;
  UnitEnum::PlayerRecord sortType = UnitEnum::PlayerRecord::None;
  bool sortLesser = false;
};
