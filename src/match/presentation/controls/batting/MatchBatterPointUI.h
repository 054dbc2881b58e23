#pragma once

#include "engine/ui/Sprite.h"
#include "match/presentation/hosts/PlayScreen.h"

/// The user's aim: a bat, the square that the batter's contact covers, and a badge for his power.
class MatchBatterPointUI : public PlayScreen {
 public:
  void Describe(Fields& f) override;
  void OnEnter(StateType state) override;
  using PlayScreen::SetActive;
  void SetActive(StateType state) { SetActive(IsShownIn(state)); }

  /// Moves the aim; `delta` is in units from the middle of the zone.
  void Refresh(Vec2 delta);
  /// Follows the camera; the point itself moves at its next refresh.
  void Reposition();
  /// The aim in the plane of the plate.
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
