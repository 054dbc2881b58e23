#pragma once

#include "ui/screens/UIBase.h"

class GameObjectPool;
class Grid;
class IRecord;
class Label;
class ScrollView;
class TeamRecord;

/// The box score of one team's pitchers, or of its batters.
class MatchPlayerRecordListUI : public UIBase {
 public:
  NESTED_ENUM(Type, int, Pitcher, Batter)

  void Describe(Fields& f) override;
  void Init() override;
  /// Shows only the captions.
  void Apply() { SetRecordTitle(); }
  /// Lists those who played, in the order of a box score.
  void ApplyTeam(const TeamRecord& team);
  /// Lists the records in the order given.
  template <class Record>
  void Apply(const std::vector<Ptr<Record>>& records) {
    SetList({records.begin(), records.end()});
  }

  Type recordType = Type::Pitcher;

 private:
  bool isPitcher() const { return recordType == Type::Pitcher; }
  void SetRecordTitle();
  void SetList(const std::vector<Ptr<IRecord>>& records);

  Ref<ScrollView> sv;
  Ref<Grid> grid;
  Ref<GameObjectPool> goPool;
  Ref<Label> label_No, label_Name, label_Enchant, label_Potision;
  std::vector<Ref<Label>> label_Records;
};
