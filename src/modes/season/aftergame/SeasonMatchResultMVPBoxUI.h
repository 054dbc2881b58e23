#pragma once

#include "ui/boxes/PopupUI.h"

class CardUI;
class Label;
class PlayerBase;

/// Congratulates the user on a player who was the most valuable of the game.
class SeasonMatchResultMVPBoxUI : public PopupUI {
 public:
  /// Only the OK button calls `onClick`.
  static void Open(const Ptr<PlayerBase>& player, int round, bool isAllStar, Callback<> onClick);

  void Describe(Fields& f) override;

 private:
  void OnOk() override;

  Ref<CardUI> frontCard;
  Ref<Label> label_Desc;
  Callback<> onClickNext;
};
