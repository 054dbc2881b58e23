#pragma once

#include "team/trade/TradeTypes.h"

class Button;
class Label;

/// How many offers the chosen cards will bring, how good these will be, and the button for the trade.
class TradeInfoUI : public Component {
 public:
  static std::string OverallText(OfferRange range);
  static std::string GradeText(OfferRange range);

  void Describe(Fields& f) override;
  void Apply(Trade::StateType type, int suggestCnt, OfferRange range);

  Callback<> onClickTradeBtn;

 private:
  void ClickTradeBtn();

  Ref<Label> label_SuggestCnt, label_RangeTitle, label_Range;
  Ref<Button> btn_Trade;
};
