#pragma once

#include "modes/season/home/SeasonStateInfoUI.h"

class Label;
class Picture;

/// The panel of the season's home screen when the pennant race is over.
class SeasonResultStateUI : public SeasonStateInfoUI::IAction {
 public:
  void Describe(Fields& f) override;
  void Apply() override;

 private:
  Ref<Label> label_Desc;
  Ref<Picture> texture_TeamLogo;
};
