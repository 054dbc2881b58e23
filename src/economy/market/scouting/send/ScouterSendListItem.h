#pragma once

#include "economy/market/scouting/ScoutTables.h"
#include "ui/screens/UIBase.h"

class Label;
class Sprite;
class Toggle;
class ToolTip;

/// One kind of option for a search: all, or one of up to three.
class ScouterSendListItem : public UIBase {
 public:
  void Describe(Fields& f) override;
  /// With none chosen. Hides itself when the game has no such options.
  void Apply(SCOUTER_OPTION_TYPE type);
  void SetLockGroup(bool isActive);

  /// The type, and which of its options: from 1, or 0 for none.
  Callback<SCOUTER_OPTION_TYPE, int> onClickScoutOption;

 private:
  void SetToggleTitle(int index);
  void SetCostInfo(int togIndex);
  void OnClickOption(int togIndex);
  void OnClickLock();

  Ref<Label> label_OptionTitle, label_Cost;
  Ref<Sprite> sprite_Cost;
  /// The first stands for all.
  std::array<Ref<Toggle>, 4> tog_OptionType;
  std::array<Ref<ToolTip>, 4> tooltip;
  Ref<Object> go_LockGroup;
  SCOUTER_OPTION_TYPE currOptionType{};
};
