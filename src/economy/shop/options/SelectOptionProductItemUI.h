#pragma once

#include "ui/screens/UIBase.h"

enum class ShopOptionFilterType : int;
class Label;
class PlayerListMenu;
class Sprite;
class Toggle;
struct GoodsData;

/// One choice that the buyer of an option pack has, with what it costs: how many, from which league, how good.
class SelectOptionProductItemUI : public UIBase {
 public:
  void Describe(Fields& f) override;
  /// Hidden when the pack leaves no choice here.
  void Apply(const GoodsData& goods, ShopOptionFilterType filter);
  /// As the product now has it.
  void SetCostInfo(const GoodsData& goods);
  void OnClickToggle();

  /// The filter, and the place among its options.
  Callback<ShopOptionFilterType, int> onSelectOption;

 private:
  void ShowToggles(const std::vector<Text>& names);
  void ShowMenu(std::vector<Text> names);

  Ref<Label> label_OptionTitle, label_BeforeCost, label_AfterCost, label_EventDesc;
  Ref<Sprite> sprite_CostIcon;
  std::vector<Ref<Toggle>> tog_CommonOption;
  Ref<PlayerListMenu> combo_OverallOption;
  Ref<Object> go_BeforeCost, go_EventGroup, uiTooltip;
  ShopOptionFilterType optionFilter{};
};
