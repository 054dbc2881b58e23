#pragma once

#include "social/club/create/ClubCreateBoxMainUI.h"

/// What the user may change of his own club.
class ClubSetupBoxMainUI : public ClubCreateBoxMainUI {
 public:
  void Describe(Fields& f) override;
  void OnEnter(ClubBoxBaseFrameUI& boxUI, const Club::ClubBase& club) override;
  /// A look at the emblems forgets what was typed.
  void OnExit(Club::ClubBase&) override {}
  /// An emptied text stays as it was.
  void Adjust(Club::ClubBase& club) override;

 private:
  void Name(ClubBoxBaseFrameUI& boxUI) override;
  /// Of a new name.
  void ShowPrice();

  Ref<Label> label_Price;
  Ref<Sprite> sprite_Price;
};
