#pragma once

#include "modes/season/SeasonSeries.h"

namespace Match {
enum class InningType : int;
}

/// What the screens call a season's rounds, series and results.
namespace Season::App::Utility {

std::string GetSeasonRoundName(int noRound);
/// After a day off, a club's games are no longer numbered like the rounds.
std::string GetSeasonGameName(int noGame);
/// "-" for a stage without games.
std::string GetSeasonSeriesName(SeasonSeries series);
std::string GetSeasonInningTypeName(int inning, Match::InningType inningType);
/// A string id; 0 outside the post-season.
int GetPostSeasonSeriseTypeNameID(SeasonSeries type, bool isShortName);
/// A text, with the league's name where each league plays its own; empty outside the post-season.
std::string GetPostSeasonSeriseTypeNameID(SeasonSeries type, int league);
/// The same in the league of the user's club.
std::string GetUserSeriesName(SeasonSeries type);
std::string GetSeasonResultTitle(SeasonSeries type, int userLeague);
/// Of a `SeasonInfo::seriesRank`.
std::string GetPostSeasonSeriseResultName(int rank, int league);
std::string GetLineupItemPitcherName(int slotIndex);

}  // namespace Season::App::Utility
