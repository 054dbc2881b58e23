#pragma once

#include "ui/screens/UIBase.h"

class ScouterListItem;
class ScoutManager;
class ToolTip;

/// All scouts side by side, and the current discounts.
class ScoutSendBoxUI : public UIBase {
 public:
  void Describe(Fields& f) override;
  void Apply(const ScoutManager& scouts);

  /// Gets the scout's kind.
  Callback<int> onClickScout;

 private:
  void ShowSales(const ScoutManager& scouts);

  Ref<Object> tiles, item_Prefab, go_EventGroup;
  Ref<ToolTip> toolTip_Event;
  std::vector<Ref<ScouterListItem>> items;
};
