#pragma once

#include "engine/ui/Label.h"
#include "engine/ui/Sprite.h"
#include "match/presentation/hosts/PlayScreen.h"
#include "match/presentation/score/NextBatter.h"

class MatchScoreRecordUI;

namespace Unit {
class TeamInfoUI;
}

namespace Match {
class GameScore;
}

/// Tells a user who returns to a match what the opponent has done, and who bats next.
class GameTurnVersusStartUI : public PlayScreen {
 public:
  void Describe(Fields& f) override;
  void Apply() override;

  /// Names the half-inning that the opponent has played, and its runs.
  static std::string GetTitle();
  static std::string GetScore();
  /// Names the half-inning that the user is about to play.
  static std::string GetDesc();

 private:
  /// Marks the half-inning that the user is about to play.
  struct InningInfo {
    void Apply(const Match::GameScore& score) const;

    Ref<Label> label_Inning;
    Ref<Sprite> sprite_TopInning, sprite_BotInning;
    RECORD_FIELDS(label_Inning, sprite_TopInning, sprite_BotInning)
  };

  bool IsShownIn(StateType state) const override;

  Ref<Unit::TeamInfoUI> unit_Away, unit_Home;
  Ref<MatchScoreRecordUI> match_ScoreRec;
  InningInfo inningInfos;
  std::vector<NextBatter> nextBatters;
  Ref<Label> label_Title, label_Score, label_Desc;
};
