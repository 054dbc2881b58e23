#pragma once

#include "team/widgets/TeamInfoUI.h"

class MatchInningScoreUI;
class MatchScoreRecordUI;
namespace Match {
class GameScore;
}

/// A whole line score, in a match or on a screen about one.
class MatchScoreBoardUI : public UIBase {
 public:
  void Describe(Fields& f) override;
  void Apply(const Match::TeamInfo& awayTeam, const Match::TeamInfo& homeTeam, const Match::GameScore& gameScore);
  void RefreshScore(const Match::GameScore& gameScore);

  Ref<MatchInningScoreUI> match_InningScore;

 private:
  Ref<Unit::TeamInfoUI> unit_awayTeamInfo, unit_homeTeamInfo;
  Ref<MatchScoreRecordUI> match_scoreRecord;
};
