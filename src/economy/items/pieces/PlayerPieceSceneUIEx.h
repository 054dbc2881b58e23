#pragma once

#include "ui/screens/UIBase.h"

class ItemTradeGroupUI;
class PlayerPieceExchangeBoxUI;
class PlayerPieceListUI;
class PlayerPieceTradeUI;
class Toggle;

/// The piece screen. One tab takes cards apart, the other trades the pieces; the daily exchange opens above them.
class PlayerPieceSceneUIEx : public UIBase {
 public:
  NESTED_ENUM(TabType, int, Piece, Trade)

  void Describe(Fields& f) override;
  void Init() override;
  bool Shuts() override;
  void SetTabType(TabType value);
  /// After an answer: the card may be gone, and counts have changed.
  void Refresh();
  /// What has been put into the targets is known, perhaps after the user has opened them.
  void RefreshTrade();

  Ref<PlayerPieceExchangeBoxUI> uiPieceExchangeBox;

 private:
  /// The list of cards, or what the picked one gives.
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
