#pragma once

#include "ui/screens/UIBase.h"

enum class ShopOptionFilterType : int;
class Label;
class PlayerListMenu;
class Sprite;
class Toggle;
struct GoodsData;

/// One choice for the buyer of a card pack, with its price: the number of packs, the players' league, their overall and
/// so on.
class SelectOptionProductItemUI : public UIBase {
 public:
  void Describe(Fields& f) override;
  /// Hides the widget if the pack has no such choice.
  void Apply(const GoodsData& goods, ShopOptionFilterType filter);
  /// Shows the price of the option that is chosen in `goods`.
  void SetCostInfo(const GoodsData& goods);
  void OnClickToggle();

  /// Gets which choice it is, and the number of the chosen option.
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
