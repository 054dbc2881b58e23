#pragma once

#include "modes/season/home/SeasonStateInfoUI.h"

class Label;
class Sprite;

/// A round in which the user's club does not play.
class SeasonBreakTimeStateUI : public SeasonStateInfoUI::IAction {
 public:
  void Describe(Fields& f) override;
  void Apply() override;

 private:
  Ref<Label> label_SeasonTitle, label_RoundNumber, label_Desc;
  Ref<Sprite> sprite_Emblem;
};
