#pragma once

#include "match/presentation/hosts/PlayScreen.h"

class GameInningInfoUI;
class MatchScoreBoardUI;

/// The line score and the count of a match that the computer plays.
class GameSimulScoreBoardUI : public PlayScreen {
 public:
  void Describe(Fields& f) override;
  void Init() override;
  void OnEnter(StateType state) override;

 protected:
  bool IsShownIn(StateType state) const override;
  void Apply() override;

  Ref<GameInningInfoUI> game_InningInfoUI;

 private:
  Ref<MatchScoreBoardUI> match_ScoreBoardUI;
  /// True if the next refresh scrolls to the latest inning; until the next half-inning the user may look back.
  bool isRepositionNow = true;
};
