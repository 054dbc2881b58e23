#pragma once

#include "modes/season/home/SeasonStateInfoUI.h"

class Label;
class Sprite;

/// The panel of the season's home screen when the user's club has a day off.
class SeasonBreakTimeStateUI : public SeasonStateInfoUI::IAction {
 public:
  void Describe(Fields& f) override;
  void Apply() override;

 private:
  Ref<Label> label_SeasonTitle, label_RoundNumber, label_Desc;
  Ref<Sprite> sprite_Emblem;
};
