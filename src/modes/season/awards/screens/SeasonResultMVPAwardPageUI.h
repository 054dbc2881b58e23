#pragma once

#include "modes/season/awards/AwardTypes.h"
#include "modes/season/ending/pages/SeasonResultPageUI.h"

/// The winner of one award.
// Partial: only its place in the run of pages.
class SeasonResultMVPAwardPageUI : public SeasonResultPageUI {
 public:
  void ApplyResult(Season::PlayerAwardType /*type*/) { SetTitlebarInfo(StringId{911117}); }
};
