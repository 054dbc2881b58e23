#pragma once

#include "cards/PlayerEnums.h"
#include "engine/scene/FieldList.h"
#include "engine/ui/Label.h"
#include "ui/screens/UIBase.h"

namespace Unit {

struct AddStatUI {
  PlayerAddStat statType{};
  Ref<Label> label_Name, label_Value;
  RECORD_FIELDS(statType, label_Name, label_Value)
};

/// Shows bonuses, one for each stat that the layout names.
class AddStatViewUI : public UIBase {
 public:
  void Describe(Fields& f) override { FIELD(uiAddStats); }
  void Init() override;
  /// Shows the bonuses; a value's index is its `PlayerAddStat`.
  void ApplyStatValue(std::span<const int> values);
  void ClearStatValue();

  std::vector<AddStatUI> uiAddStats;

 protected:
  void OnCreate() override { Init(); }
};

}  // namespace Unit
