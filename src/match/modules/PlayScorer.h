#pragma once

#include "match/core/GameSituationType.h"
#include "match/core/UIEvent.h"

namespace Match {

class GameManager;

/// Reads from the fielders and runners what the play that has just ended was, and enters it in the records.
void RecordPlay(GameManager& match);

/// Adds the runs of a play to the score. Those of a steal and of a double play are nobody's runs batted in.
void ScoreRuns(GameManager& match, int runs);

/// What a play at rest has been, where no umpire's call tells it: a hit, an error, or more than one out.
std::optional<GameSituationType> NameOfPlay(GameManager& match);

namespace UIEvent {
/// The play has come to rest.
inline constexpr EventKey<GameSituationType> OnPlayNamed{"OnPlayNamed"};
}  // namespace UIEvent

}  // namespace Match
