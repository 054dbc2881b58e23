#pragma once

#include "engine/scene/FieldList.h"
#include "engine/ui/Label.h"
#include "league/UnitEnum.h"
#include "ui/screens/UIBase.h"

class IRecord;
class PlayerBase;

namespace Unit {

/// The name and the value of one column of a record.
struct RecordUI {
  void SetType(UnitEnum::PlayerRecord type) { enum_Type = type; }
  void FindUIs(const Ref<Object>& root);
  /// Shows a zero, in the column's format, if `record` is null or lacks the column.
  void Apply(const Ptr<IRecord>& record) const;
  void ApplyGame(const Ptr<IRecord>& record) const;
  void ApplyReal(const Ptr<IRecord>& record) const;

  UnitEnum::PlayerRecord enum_Type{};
  Ref<Label> label_Value, label_Name;
  RECORD_FIELDS(enum_Type, label_Value, label_Name)
};

/// Some columns of a game, season or real-life record.
class PlayerRecordUI : public UIBase {
 public:
  void Describe(Fields& f) override { FIELD(records); }

  /// Makes a `RecordUI` for each object below this one that is named after a batter's column.
  void FindUIs();
  void AddUIs(UnitEnum::PlayerRecord type);
  void AddUI(UnitEnum::PlayerRecord type, const Ref<Label>& value, const Ref<Label>& name);
  void Apply(const Ptr<IRecord>& record);
  void SetType(int index, UnitEnum::PlayerRecord type);
  /// The nine columns of a pitcher or of a batter.
  void SetTypes(bool isPitcher);
  /// Shows what the player did in real life, in the same nine columns.
  void ShowCareer(const PlayerBase& player);

  std::vector<RecordUI> records;
};

}  // namespace Unit
