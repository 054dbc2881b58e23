#pragma once

#include "ui/screens/UIBase.h"

class Button;
class CardUI;
class Label;
struct PiecePlayerInfo;

/// A player of the daily exchange, with how many of his pieces the user has, and how many he costs.
class PlayerPieceListItem : public UIBase {
 public:
  void Describe(Fields& f) override;
  void Apply(const PiecePlayerInfo& info);

  /// Both get the number of the player's place in today's offer.
  Callback<uint8_t> onClickExchange, onPlayerDetail;

 private:
  void OnClickExChange();

  Ref<CardUI> card;
  Ref<Label> label_PieceName, Label_AuctionPriceValue, label_PieceCount, label_ExchangeTitle;
  Ref<Button> button_Exchange;
  uint8_t slotNo = 0;
};
