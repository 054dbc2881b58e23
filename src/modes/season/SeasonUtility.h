#pragma once

#include "ui/boxes/NotOpenYet.h"

class IRecord;
class PlayerBase;
enum class PlayStyle : int;
enum class SeasonSeries : int;
namespace Match {
class TeamInfo;
}

namespace Season::Utility {

/// A card's figures in that team of the season; none while no season is played.
inline Ptr<IRecord> GetPlayerRecord(int /*teamId*/, int /*uniqueId*/) {
  SkipNotOpenYet();
  return nullptr;
}

// What a level of difficulty gives the computer's teams.
std::array<int, 5> GetSeasonDifficultAITeamDeck(int level);
/// Replaces the card's training.
void ApplyAIPlayerStat(PlayerBase& player, int difficult);
void ApplyAITeamStat(const Match::TeamInfo& team, int difficult);
/// That of the player's club.
PlayStyle GetAIPlayStyle(int playerID);

}  // namespace Season::Utility

namespace Season::App::Utility {

/// Of a post-season series; empty for any other.
std::string GetPostSeasonSeriseTypeNameID(SeasonSeries type, int league);
/// The same in the league of the user's club.
std::string GetUserSeriesName(SeasonSeries type);

}  // namespace Season::App::Utility
