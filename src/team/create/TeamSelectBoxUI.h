#pragma once

#include "ui/boxes/PopupUI.h"

class Sprite;

/// Asks whether the user means this club.
class TeamSelectBoxUI : public PopupUI {
 public:
  /// Called with the team number, and whether the user has agreed.
  using OnAnswer = Callback<int, bool>;

  static Ref<TeamSelectBoxUI> Open(int teamNo, OnAnswer onAnswer);

  void Describe(Fields& f) override;

 private:
  void Apply(int club, OnAnswer onAnswer);
  void Answer(bool isOk);
  void OnOk() override { Answer(true); }
  void OnClose() override { Answer(false); }

  Ref<Sprite> sprite_logo, sprite_Teamcolor;
  OnAnswer onAnswer_;
  int teamNo = 0;
};
