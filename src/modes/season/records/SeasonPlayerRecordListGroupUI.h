#pragma once

#include "league/UnitEnum.h"
#include "ui/screens/UIBase.h"

class IRecord;
class Label;
class Sprite;
namespace Unit {
class ScrollViewUI;
class SortRecordTagUI;
}  // namespace Unit

/// A leader board of the user's league, with two pages of columns to sort it by. Order, page and filter stay as the
/// user has left them.
class SeasonPlayerRecordListGroupUI : public UIBase {
 public:
  using PlayerRecord = UnitEnum::PlayerRecord;
  struct Column {
    PlayerRecord type;
    StringId name;
  };
  using ColumnPage = std::array<Column, 8>;

  void Describe(Fields& f) override;
  void Init() override;
  void Apply();

 private:
  struct Entry {
    /// The player's place in the whole league, even if the list only shows the user's players.
    int rank;
    Ptr<IRecord> record;
  };

  const ColumnPage& columns() const;
  std::vector<Ptr<IRecord>> Ranking() const;
  void RefreshRecordTitle();
  void RefreshRecordList();
  void FillRow(Object& row, int index) const;

  void OnClickTeamTitle();
  void OnClickNextRecord();
  void OnClickSortTag(PlayerRecord type);

  bool isPitcher = false;
  std::vector<Ref<Unit::SortRecordTagUI>> uiSortTag;
  Ref<Label> label_Team, label_Name, label_NextRecord, uiDescLabel;
  Ref<Sprite> Sprite_Left, Sprite_Right;
  Ref<Unit::ScrollViewUI> svList;

  PlayerRecord sortType = PlayerRecord::None;
  bool sortLesser = false, isUserTeam = false, isNextRecord = false;
  std::vector<Entry> entries;
};
