#pragma once

#include "ui/screens/UIBase.h"

class ItemTradeGroupUI;
class PlayerPieceExchangeBoxUI;
class PlayerPieceListUI;
class PlayerPieceTradeUI;
class Toggle;

/// The piece screen. On one tab the user takes cards apart, on the other they trade the pieces for rewards. The daily
/// exchange, which makes players from pieces, opens in front of both.
class PlayerPieceSceneUIEx : public UIBase {
 public:
  NESTED_ENUM(TabType, int, Piece, Trade)

  void Describe(Fields& f) override;
  void Init() override;
  bool Shuts() override;
  void SetTabType(TabType value);
  /// Redraws the tab after an answer: a card may be gone, and the counts have changed.
  void Refresh();
  /// Redraws the trade when the server has said how many pieces the user has put in for each reward.
  void RefreshTrade();

  Ref<PlayerPieceExchangeBoxUI> uiPieceExchangeBox;

 private:
  /// These show the list of cards, or what the chosen card would give.
  void ShowCards();
  void ShowYield(int uniqueID);
  void OnClickPieceTab() { OnClickTab(TabType::Piece); }
  void OnClickTradeTab() { OnClickTab(TabType::Trade); }
  void OnClickTab(TabType value);
  void OnClickDaily();

  std::array<Ref<Toggle>, 2> toggle_Type;
  Ref<PlayerPieceListUI> playerPieceListUI;
  Ref<PlayerPieceTradeUI> playerPieceTradeUI;
  Ref<ItemTradeGroupUI> itemTradeGroupUI;
  TabType type = TabType::Piece;
};
