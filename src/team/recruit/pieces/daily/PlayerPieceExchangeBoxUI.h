#pragma once

#include "ui/boxes/PopupUI.h"

class Label;
class WrapContent;

/// The players whom the user can make from pieces today.
class PlayerPieceExchangeBoxUI : public PopupUI {
 public:
  void Describe(Fields& f) override;
  void Init() override;
  void Apply();

  /// Both get the number of the player's place in today's offer.
  Callback<uint8_t> onClickExchange, onPlayerDetail;
  Callback<> onClickExpandPiece;

 protected:
  void OnUpdate() override;

 private:
  void FillPlayer(Object& row, int place, int index);
  void OnClickExpandPiece();
  void OnClickBack() { OnClose(); }

  Ref<Label> label_TodayPiece, label_ExpireTime;
  Ref<WrapContent> players;
};
