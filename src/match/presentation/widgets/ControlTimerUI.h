#pragma once

#include "engine/scene/FieldList.h"
#include "engine/ui/Label.h"
#include "engine/ui/Sprite.h"
#include "ui/screens/UIBase.h"

/// A countdown in whole seconds that changes colour as it runs out. At its end it shows that the match is waiting.
class ControlTimerUI : public UIBase {
 public:
  /// The number to show, which is 1 during the whole last second.
  static int SecondsShown(float seconds) { return std::max(TruncToInt(seconds), 0) + 1; }

  void Describe(Fields& f) override { FIELDS(label_Time, label_Waiting, sprite_VS, timeColor); }
  /// Begins a countdown.
  void Apply(float seconds);
  void RefreshTime(float seconds);

 private:
  struct TimerColor {
    void Apply(int wholeSeconds) const;

    Ref<Sprite> sprite_Color;
    /// The colour for each number of whole seconds left; the last one is also for all higher numbers.
    std::vector<Color> colors;
    RECORD_FIELDS(sprite_Color, colors)
  };

  void ShowWaiting(bool isWaiting);

  Ref<Label> label_Time, label_Waiting;
  Ref<Sprite> sprite_VS;
  TimerColor timeColor;
};
