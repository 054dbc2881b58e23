#pragma once

class Texture;
namespace Season {
struct OtherRecord;
}

/// Texts and pictures that several pages of the season share.
namespace Season::Captions {

/// Wins and losses, and also draws in those editions of the game whose league has them.
std::string WinsAndLosses(const OtherRecord& results);
std::string LeagueName(int league);
Ptr<Texture> LeagueEmblem(int league);
/// Null for an unknown team.
Ptr<Texture> ClubEmblem(int teamID);
// Empty for an unknown level.
std::string LevelName(int level);
std::string LevelLength(int level);

}  // namespace Season::Captions
