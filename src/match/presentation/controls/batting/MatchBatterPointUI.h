#pragma once

#include "engine/ui/Sprite.h"
#include "match/presentation/hosts/PlayScreen.h"

/// Shows where the user aims the bat: the bat itself, the square in which the batter makes contact, and a badge for his
/// power.
class MatchBatterPointUI : public PlayScreen {
 public:
  void Describe(Fields& f) override;
  void OnEnter(StateType state) override;
  using PlayScreen::SetActive;
  void SetActive(StateType state) { SetActive(IsShownIn(state)); }

  /// Moves the aim; `delta` is in the interface's units, from the middle of the strike zone.
  void Refresh(Vec2 delta);
  /// Fits the square to what the camera shows now. The aim itself moves at the next `Refresh`.
  void Reposition();
  /// Where the aim is in the match: in metres, on the upright plane over home plate.
  Vec2 aim() const;

 private:
  bool IsShownIn(StateType state) const override;
  void RefreshPowerPoint();
  void RefreshContactBox();

  Ref<Object> object_Bat;
  Ref<Sprite> sprite_ContactBox;
  std::vector<Ref<Object>> sprite_PowerPoints;
  Vec2 home{0};
};
