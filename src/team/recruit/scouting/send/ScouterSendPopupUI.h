#pragma once

#include "team/recruit/scouting/ScoutTables.h"
#include "ui/boxes/PopupUI.h"

class Label;
class ScouterSendListItem;
class Sprite;

/// The last step before the chosen scout leaves: which players he looks for, and the price.
class ScouterSendPopupUI : public PopupUI {
 public:
  static void Open(Callback<> onOk);

  void Describe(Fields& f) override;
  void Init() override;

 private:
  void Apply();
  /// `togIndex` counts the options of the type from 1; 0 stands for none.
  void OnClickScoutOption(SCOUTER_OPTION_TYPE type, int togIndex);
  void LockDivisions();
  void SetCostInfo();

  Ref<Sprite> sprite_Scouter, sprite_Cost;
  Ref<Label> label_Name, label_Overall, label_Cost, label_Event;
  Ref<Object> go_EventGroup;
  /// One widget for each type of option.
  std::array<Ref<ScouterSendListItem>, ToInt(SCOUTER_OPTION_TYPE::MAX)> uiOptions;
  Ref<Label> label_Gold, label_Cash;
  Ref<Object> go_OriginGold, go_OriginCash;
};
