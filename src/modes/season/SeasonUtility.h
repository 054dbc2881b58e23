#pragma once

#include "match/core/MatchTypes.h"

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

/// What the season's rules, messages and screens all look up. A missing row gives null, 0 or a stated default.
namespace Season::Utility {

constexpr int gamePlayInning = Match::kRegulationInnings;

// The clubs.
int userTeamNO();
int userTeamID();
bool IsUserTeam(int teamID);
/// Whether the level exists and that club plays in it.
bool IsVaildSeason(int level, int selTeamID);
const SeasonSpecData* GetSeasonSpecData(int level);
const TeamGroupData* GetTeamGroupData(int teamID);
/// The club whose lineup lists the player.
int GetSeasonTeamIDFromPlayerID(int level, int playerID);
PlayStyle GetSeasonTeamPlayStyle(int teamID);
/// That of the player's club.
PlayStyle GetAIPlayStyle(int playerID);

// The running season.
/// The row of the series that the user plays at that stage.
const PostSeasonMatchData* GetPostSeasonMatchData(SeasonSeries type);
/// So many places of each league lead to the post-season; 0 at a level without one.
int GetPostSeasonPlaces();
/// The number of the round before which the user's first derby is held, or -1.
int GetSeasonHomerunDerbyRoundIndex();
/// Without a `match`, the home team's game of the round in play is meant.
int GetSeasonMatchStadiumID(int homeTeamID, const MatchPlay* match = nullptr);
Match::PlayModuleType GetModuleType(Match::PlayType type);

// What a level of difficulty gives.
const SeasonSettingDifficult* GetSeasonDifficultData(int level);
float GetSeasonDifficultRewardCostRate(int level);
Match::GameLevel GetSeasonDifficultAISensitive(int level);
int GetSeasonHomerunStadiumID(int level);
/// Enchant, rank, awakening and potential of the computer's cards; without a play style.
TeamFactory::Strength GetSeasonDifficultStrength(int level);
std::array<int, 5> GetSeasonDifficultAITeamDeck(int level);
/// Replaces the card's training.
void ApplyAIPlayerStat(PlayerBase& player, int difficult);
void ApplyAITeamStat(const Match::TeamInfo& team, int difficult);

// The user's cards.
void ApplyFillFullStamina();

// Records and their cards.
/// The user's own card, or a new one that looks like the record's.
Ptr<PlayerBase> GetPlayerBase(const IRecord* record);
/// A card's batting in that team of the season, or else its pitching.
Ptr<IRecord> GetPlayerRecord(int teamId, int uniqueId);
/// The record is of a card that the user has parted with.
bool GetIsUnExistCard(const IRecord* record);

}  // namespace Season::Utility
