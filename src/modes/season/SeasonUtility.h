#pragma once

#include "league/MatchTypes.h"

class IRecord;
class PlayerBase;
struct PostSeasonMatchData;
struct SeasonSettingDifficult;
struct SeasonSpecData;
struct TeamGroupData;
enum class PlayStyle : int;
enum class SeasonSeries : int;
namespace Match {
class TeamInfo;
}
namespace TeamFactory {
struct Strength;
}
namespace Season {
class MatchPlay;
}

/// Look-ups that the season's rules, messages and screens share. A missing row gives null, 0 or a default.
namespace Season::Utility {

constexpr int gamePlayInning = Match::kRegulationInnings;

// The clubs.
int userTeamNO();
int userTeamID();
bool IsUserTeam(int teamID);
/// True if the level exists and that club plays in it.
bool IsVaildSeason(int level, int selTeamID);
const SeasonSpecData* GetSeasonSpecData(int level);
const TeamGroupData* GetTeamGroupData(int teamID);
/// The club whose lineup lists the player.
int GetSeasonTeamIDFromPlayerID(int level, int playerID);
PlayStyle GetSeasonTeamPlayStyle(int teamID);
/// The play style of the player's club.
PlayStyle GetAIPlayStyle(int playerID);

// The running season.
/// The table row of the user's series at that stage.
const PostSeasonMatchData* GetPostSeasonMatchData(SeasonSeries type);
/// How many clubs of each league reach the post-season; 0 at a level without one.
int GetPostSeasonPlaces();
/// The round before which the user's first home run derby is held, or -1.
int GetSeasonHomerunDerbyRoundIndex();
/// The ballpark of `match`; if that is null, the one in which the home team plays in the current round.
int GetSeasonMatchStadiumID(int homeTeamID, const MatchPlay* match = nullptr);
Match::PlayModuleType GetModuleType(Match::PlayType type);

// What each of the season's levels of difficulty prescribes.
const SeasonSettingDifficult* GetSeasonDifficultData(int level);
float GetSeasonDifficultRewardCostRate(int level);
Match::GameLevel GetSeasonDifficultAISensitive(int level);
int GetSeasonHomerunStadiumID(int level);
/// Enchant, rank, awakening and potential of the computer's cards, but not their play style.
TeamFactory::Strength GetSeasonDifficultStrength(int level);
std::array<int, 5> GetSeasonDifficultAITeamDeck(int level);
/// Gives a computer's player the training that the level prescribes.
void ApplyAIPlayerStat(PlayerBase& player, int difficult);
void ApplyAITeamStat(const Match::TeamInfo& team, int difficult);

// The user's cards.
void ApplyFillFullStamina();

// Player records, and the cards that belong to them.
/// Returns the user's card to which the record belongs. If they have no such card, makes one from what the record says.
Ptr<PlayerBase> GetPlayerBase(const IRecord* record);
/// The batting record of that card in that club, or its pitching record if it has none.
Ptr<IRecord> GetPlayerRecord(int teamId, int uniqueId);
/// True if the record belongs to a card that the user has parted with.
bool GetIsUnExistCard(const IRecord* record);

}  // namespace Season::Utility
