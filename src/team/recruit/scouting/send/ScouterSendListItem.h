#pragma once

#include "team/recruit/scouting/ScoutTables.h"
#include "ui/screens/UIBase.h"

class Label;
class Sprite;
class Toggle;
class ToolTip;

/// One choice that narrows a scout's search, such as the league: the user picks "all", or one of up to three options.
class ScouterSendListItem : public UIBase {
 public:
  void Describe(Fields& f) override;
  /// Shows the options of that type with none chosen, or hides itself if the game doesn't offer them.
  void Apply(SCOUTER_OPTION_TYPE type);
  void SetLockGroup(bool isActive);

  /// Gets the type and the chosen option, which counts from 1; 0 for none.
  Callback<SCOUTER_OPTION_TYPE, int> onClickScoutOption;

 private:
  void SetToggleTitle(int index);
  void SetCostInfo(int togIndex);
  void OnClickOption(int togIndex);
  void OnClickLock();

  Ref<Label> label_OptionTitle, label_Cost;
  Ref<Sprite> sprite_Cost;
  /// The first toggle stands for "all".
  std::array<Ref<Toggle>, 4> tog_OptionType;
  std::array<Ref<ToolTip>, 4> tooltip;
  Ref<Object> go_LockGroup;
  SCOUTER_OPTION_TYPE currOptionType{};
};
