#pragma once

#include "team/trade/TradeRules.h"
#include "ui/screens/UIBase.h"

class Button;
class CardUI;
class TradeInfoUI;
class TradeListUI;

/// The tab for trading players: the user chooses up to nine cards that are in no roster.
class PlayerTradeUI : public UIBase {
 public:
  void Describe(Fields& f) override;
  void Init() override;
  /// Lists the cards, with none chosen.
  void Apply();
  /// Redraws the cards. A chosen card that has been locked or is gone is no longer chosen.
  void Adjust();

  /// Gets the options and the unique ids of the cards.
  Callback<const TradeOptions&, const std::vector<int>&> onClickTrade;

 private:
  /// The cards that pass the current filter.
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
  /// These buttons choose three, six or nine cards: enough for one, two or three offers.
  std::array<Ref<Button>, 3> btnAutoSelect;
  Ref<Button> btnClearSelectList;

  CardList lstSort, chosen_;
};
