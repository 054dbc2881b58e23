#pragma once

#include "engine/ui/Label.h"
#include "engine/ui/Sprite.h"
#include "match/presentation/hosts/PlayScreen.h"

/// Marks where the pitch will cross the plate, and afterwards shows there what pitch it was.
class MatchBallPickerUI : public PlayScreen {
 public:
  void Describe(Fields& f) override;
  void Init() override;
  using PlayScreen::OnUpdate;
  void OnUpdate(StateType state) override;

 private:
  bool IsShownIn(StateType state) const override;
  void Apply() override;
  void ShowDelivery();
  void ShowFlight();
  void ShowCall();
  /// Shows what pitch it was, and how fast.
  void SetBall();
  /// Moves the mark from where the pitch was aimed to where it crosses the plate. Only for a perfect pitch, during the
  /// second half of its flight.
  void SlideToPlate();
  void SetBattingGuide();
  void SetPosition(Vec2 atPlate);
  void Mark(Vec2 atPlate, Color color);

  Ref<Sprite> sprite_Picker, sprite_Timing, sprite_BattingGuide;
  Ref<Object> object_Result;
  Ref<Label> label_BallType, label_BallSpeed;
  bool autoBattingGuide = false, manualBattingGuide = false;
};
