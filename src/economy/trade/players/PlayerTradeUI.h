#pragma once

#include "economy/trade/TradeRules.h"
#include "ui/screens/UIBase.h"

class Button;
class CardUI;
class TradeInfoUI;
class TradeListUI;

/// The players' tab: the user picks up to nine cards that stand in no roster.
class PlayerTradeUI : public UIBase {
 public:
  void Describe(Fields& f) override;
  void Init() override;
  /// Lists the cards anew, with none chosen.
  void Apply();
  /// Redraws the cards; one that has been locked or has gone meanwhile is no longer chosen.
  void Adjust();

  /// The options and the unique ids of the cards.
  Callback<const TradeOptions&, const std::vector<int>&> onClickTrade;

 private:
  /// Of the filter in force.
  CardList GetPlayerList() const;
  void Relist();
  void ShowCard(CardUI& widget, const Ptr<PlayerBase>& card);
  void ShowChoice();

  void OnClickCard(int uid);
  void AutoSelect(int count);
  void ClearSelectList();
  void OnClick_TradeBtn();
  void OnClick_Trade(const TradeOptions& options);

  Ref<TradeListUI> rosterLst;
  Ref<TradeInfoUI> info;
  std::array<Ref<CardUI>, Trade::kMostCards> lstCard;
  /// For the cards of one, two and three offers.
  std::array<Ref<Button>, 3> btnAutoSelect;
  Ref<Button> btnClearSelectList;

  CardList lstSort, chosen_;
};
