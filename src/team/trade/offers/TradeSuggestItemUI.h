#pragma once

#include "team/trade/TradeTypes.h"

class DualCardItem;
class Label;
class StaffDualCardUI;

/// One offer. The first tap chooses it, any further tap turns its card over.
class TradeSuggestItemUI : public Component {
 public:
  void Describe(Fields& f) override;
  void Apply(const TradeSuggestData& offer);
  void Apply(const TradeStaffSuggestData& offer);
  void SetSelect(bool value);

  int idx = 0;
  Callback<int> onSelect;

 private:
  void OnClickElement();

  Ref<DualCardItem> playerCard;
  Ref<StaffDualCardUI> staffCard;
  Ref<Object> go_PriceGroup, go_Chosen;
  Ref<Label> label_Price;
  bool select = false;
};
