#pragma once

#include "modes/season/SeasonSeries.h"

namespace Match {
enum class InningType : int;
}

/// What the screens call a season's rounds, series and results.
namespace Season::App::Utility {

std::string GetSeasonRoundName(int noRound);
/// Names a game by its number, which differs from the round's once the club has had a day off.
std::string GetSeasonGameName(int noGame);
/// "-" for a stage without games.
std::string GetSeasonSeriesName(SeasonSeries series);
std::string GetSeasonInningTypeName(int inning, Match::InningType inningType);
/// Returns a string id; 0 outside the post-season.
int GetPostSeasonSeriseTypeNameID(SeasonSeries type, bool isShortName);
/// Returns the text, with the league's name if each league plays its own series; empty outside the post-season.
std::string GetPostSeasonSeriseTypeNameID(SeasonSeries type, int league);
/// Names the series as the league of the user's club plays it.
std::string GetUserSeriesName(SeasonSeries type);
std::string GetSeasonResultTitle(SeasonSeries type, int userLeague);
/// Names how far a club came; `rank` is a `SeasonInfo::seriesRank`.
std::string GetPostSeasonSeriseResultName(int rank, int league);
std::string GetLineupItemPitcherName(int slotIndex);

}  // namespace Season::App::Utility
