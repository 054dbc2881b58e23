#pragma once

#include "modes/season/ending/pages/SeasonResultPageUI.h"

class SeasonGoldenGloveUI;

/// The golden gloves of the user's league, and what the user's team has earned with them.
class SeasonResultGoldenGlovePageUI : public SeasonResultPageUI {
 public:
  void Describe(Fields& f) override;
  void ApplyResult();

 private:
  Ref<SeasonGoldenGloveUI> uiGloves;
};
