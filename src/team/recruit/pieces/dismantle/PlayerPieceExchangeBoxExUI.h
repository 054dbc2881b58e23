#pragma once

#include "cards/PlayerBase.h"
#include "ui/boxes/PopupUI.h"

class CardUI;

/// Asks once more before a card is taken apart.
class PlayerPieceExchangeBoxExUI : public PopupUI {
 public:
  /// `onClickOk` gets the card's unique id. Nothing opens if `pb` is null.
  static void Open(const Ptr<PlayerBase>& pb, Callback<int> onClickOk);

  void Describe(Fields& f) override;

 private:
  void OnOk() override;

  Ref<CardUI> playerBaseUI;
  Ptr<PlayerBase> selectPb;
  Callback<int> onClickOk;
};
