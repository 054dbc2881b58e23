#pragma once

#include "modes/season/home/states/SeasonMatchStateUI.h"

namespace Season {
struct ResumeInfo;
}
namespace Unit {
class TeamInfoUI;
}

/// The user's game that was begun and not finished, with its inning and score.
class SeasonMatchPlayingStateUI : public SeasonMatchStateUI {
 public:
  void Describe(Fields& f) override;
  void Refresh() override;

 private:
  void SetResumeInfo(const Season::ResumeInfo& resume);

  Ref<Label> label_MatchInning, label_MatchScore;
  Ref<Unit::TeamInfoUI> uiAwayTeam, uiHomeTeam;
};
