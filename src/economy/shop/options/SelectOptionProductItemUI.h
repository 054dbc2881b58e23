#pragma once

#include "ui/screens/UIBase.h"

enum class ShopOptionFilterType : int;
class Label;
class PlayerListMenu;
class Sprite;
class Toggle;
struct GoodsData;

/// One thing that the buyer of a card pack can choose, such as the number of packs or the players' league. Shows the
/// options and their price.
class SelectOptionProductItemUI : public UIBase {
 public:
  void Describe(Fields& f) override;
  /// Hides the widget if this pack has no options of that kind.
  void Apply(const GoodsData& goods, ShopOptionFilterType filter);
  /// Shows the price of the option that is chosen in `goods`.
  void SetCostInfo(const GoodsData& goods);
  void OnClickToggle();

  /// Called with what the user chooses, such as the league, and the number of the option.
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
