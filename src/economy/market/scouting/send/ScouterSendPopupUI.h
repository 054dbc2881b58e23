#pragma once

#include "economy/market/scouting/ScoutTables.h"
#include "ui/boxes/PopupUI.h"

class Label;
class ScouterSendListItem;
class Sprite;

/// The last step before the chosen scout leaves: what he shall look for, and the price.
class ScouterSendPopupUI : public PopupUI {
 public:
  static void Open(Callback<> onOk);

  void Describe(Fields& f) override;
  void Init() override;

 private:
  void Apply();
  /// `togIndex` counts the type's options from 1; 0 is for none.
  void OnClickScoutOption(SCOUTER_OPTION_TYPE type, int togIndex);
  void LockDivisions();
  void SetCostInfo();

  Ref<Sprite> sprite_Scouter, sprite_Cost;
  Ref<Label> label_Name, label_Overall, label_Cost, label_Event;
  Ref<Object> go_EventGroup;
  /// By type.
  std::array<Ref<ScouterSendListItem>, ToInt(SCOUTER_OPTION_TYPE::MAX)> uiOptions;
  Ref<Label> label_Gold, label_Cash;
  Ref<Object> go_OriginGold, go_OriginCash;
};
