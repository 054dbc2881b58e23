#pragma once

#include "team/trade/TradeTypes.h"
#include "ui/screens/UIBase.h"

class Button;
class Grid;
class Label;
class TradeSuggestItemUI;

/// What the user is offered in a trade of players or staff. They take one of the offers.
class PlayerTradeSuggestUI : public UIBase {
 public:
  void Describe(Fields& f) override;
  void Apply(const PlayerOffers& offers);
  void Apply(const StaffOffers& offers);

  /// Gets the number of the offer that the user takes.
  Callback<int> onClickSuggestComplete;
  Callback<> onClickSuggestReOffer;

 private:
  template <class Offer>
  void Show(const TradeOffers<Offer>& offers, StringId guide);
  void SelectCard(int idx);
  void OnClick_OK();
  void OnClick_ReqeustSuggest() { onClickSuggestReOffer(); }

  Ref<Grid> grid;
  Ref<Object> itemTemplate;
  Ref<Label> label_Guide;
  Ref<Button> btn_ReOffer, btn_OK;
  std::vector<Ref<TradeSuggestItemUI>> lstSuggestUI;
  /// The number of the chosen offer; 0 for none.
  int selIdx = 0;
};
