#pragma once

#include "cards/PlayerBase.h"
#include "ui/boxes/PopupUI.h"

class CardUI;
class Label;

/// Asks once more before the chosen cards are used up to give another card experience.
class EnchantIntoExpBoxUI : public PopupUI {
 public:
  static Ref<EnchantIntoExpBoxUI> Open(const CardList& lstSrcPlayer, Callback<> onClickOk);

  void Describe(Fields& f) override;

 private:
  void Apply(const CardList& lstSrcPlayer);

  Ref<Object> go_PlayerInfo, label_Warning;
  Ref<CardUI> unit_Player;
  Ref<Label> label_PlayerName, label_PlayerDesc;
};
