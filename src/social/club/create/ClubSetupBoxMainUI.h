#pragma once

#include "social/club/create/ClubCreateBoxMainUI.h"

/// The form in which the user changes their own club, as far as their rank allows it.
class ClubSetupBoxMainUI : public ClubCreateBoxMainUI {
 public:
  void Describe(Fields& f) override;
  void OnEnter(ClubBoxBaseFrameUI& boxUI, const Club::ClubBase& club) override;
  /// When the user goes on to the emblems, what they have typed is lost.
  void OnExit(Club::ClubBase&) override {}
  /// Keeps the old name or description if the user has emptied the field.
  void Adjust(Club::ClubBase& club) override;

 private:
  void Name(ClubBoxBaseFrameUI& boxUI) override;
  /// Shows what a new name costs.
  void ShowPrice();

  Ref<Label> label_Price;
  Ref<Sprite> sprite_Price;
};
