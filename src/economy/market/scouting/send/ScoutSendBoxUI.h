#pragma once

#include "ui/screens/UIBase.h"

class Grid;
class Label;
class ScouterListItem;
class ScoutManager;

/// All scouts side by side, and the sales that run.
class ScoutSendBoxUI : public UIBase {
 public:
  void Describe(Fields& f) override;
  void Apply(const ScoutManager& scouts);

  /// The scout's kind.
  Callback<int> onClickScout;

 private:
  void ShowSales(const ScoutManager& scouts);

  Ref<Grid> uiGrid;
  Ref<Object> item_Prefab, go_EventGroup;
  Ref<Label> label_Event;
  std::vector<Ref<ScouterListItem>> items;
};
