#pragma once

#include "match/core/GameSituationType.h"
#include "match/core/UIEvent.h"

namespace Match {

class GameManager;

/// Judges the play that has just ended by what the fielders and runners did, and enters it in the records.
void RecordPlay(GameManager& match);

/// Adds the runs of a play to the score. The batter gets them as runs batted in, except for a steal, or a grounder into
/// a double play.
void ScoreRuns(GameManager& match, int runs);

/// Names the play that has ended: a hit, an error, a double or triple play; empty if the umpire's call already says it.
std::optional<GameSituationType> NameOfPlay(GameManager& match);

namespace UIEvent {
/// Sent when a play has ended, with what `NameOfPlay` has returned.
inline constexpr EventKey<GameSituationType> OnPlayNamed{"OnPlayNamed"};
}  // namespace UIEvent

}  // namespace Match
