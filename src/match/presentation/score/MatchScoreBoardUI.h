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
  /// `Team` is any kind of team that `Unit::TeamInfoUI` can show.
  template <class Team>
  void Apply(const Team& awayTeam, const Team& homeTeam, const Match::GameScore& gameScore) {
    if (unit_awayTeamInfo) unit_awayTeamInfo->Apply(awayTeam);
    if (unit_homeTeamInfo) unit_homeTeamInfo->Apply(homeTeam);
    RefreshScore(gameScore);
  }
  void RefreshScore(const Match::GameScore& gameScore);

  Ref<MatchInningScoreUI> match_InningScore;

 private:
  Ref<Unit::TeamInfoUI> unit_awayTeamInfo, unit_homeTeamInfo;
  Ref<MatchScoreRecordUI> match_scoreRecord;
};
