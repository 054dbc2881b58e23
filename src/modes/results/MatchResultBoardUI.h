/*
 * Declares the panel that shows two teams with their scores and the user's own result. The public
 * Apply overloads differ in the team type they accept, while the private template Show has one
 * signature for all three. The score widgets sit in GameResultUI, which needs just two numbers and
 * the user's side.
 */
#pragma once

#include "team/widgets/TeamInfoUI.h"

namespace Match {
class GameScore;
}
namespace Season {
class Team;
}
namespace Versus {
struct MatchTeam;
}

/// Both teams with the final score, and whether the user has won.
class MatchResultBoardUI : public UIBase {
 public:
  struct GameResultUI {
    /// Returns "W", "L" or "T".
    static std::string GetResultLabel(int teamScore, int otherTeamScore);
    static std::string GetResultSprite(int teamScore, int otherTeamScore);
    // Takes the scores as away, home, whereas the two functions above take the team's own score
    // first.
    static std::string GetUserResultSprite(int awayScore, int homeScore, bool isHomeTeam);
    void Apply(int awayScore, int homeScore, bool isHomeTeam) const;

    Ref<Label> label_score, label_awayScore, label_awayResult, label_homeScore, label_homeResult;
    Ref<Sprite> sprite_gameResult;
    RECORD_FIELDS(label_score, label_awayScore, label_awayResult, label_homeScore, label_homeResult, sprite_gameResult)
  };

  void Describe(Fields& f) override { FIELDS(uiAwayTeam, uiHomeTeam, uiGameResult); }
  void Apply(const Match::TeamInfo& awayTeam, const Match::TeamInfo& homeTeam, const Match::GameScore& gScore);
  void Apply(const Season::Team& awayTeam, const Season::Team& homeTeam, const Match::GameScore& gScore);
  void Apply(const Versus::MatchTeam& awayTeam, const Versus::MatchTeam& homeTeam, const Match::GameScore& gScore);

 private:
  // Needs the user's side, for which the public overloads have no parameter.
  template <class Team>
  void Show(const Team& awayTeam, const Team& homeTeam, const Match::GameScore& gScore, bool isHomeTeam);

  Ref<Unit::TeamInfoUI> uiAwayTeam, uiHomeTeam;
  GameResultUI uiGameResult;
};
