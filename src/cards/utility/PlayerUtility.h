#pragma once

#include "cards/PlayerEnums.h"

struct PlayerData;

/// The names of players, positions, pitches and card kinds; `uID` is a player id.
namespace Manage::Utility {

using ::IsPitcherPosition;

/// "'09"; empty for no year.
std::string GetPlayerSubYear(int nYear);
// "--" for an unknown player.
std::string GetPlayerNameText(int uID);
std::string GetPlayerYearNameText(int uID);
std::string GetPlayerYearNameText(const PlayerData& player);
/// `Max` for an unknown player.
PlayerPosition GetPlayerMainPosition(int uID);

std::string GetPositionName(PlayerPosition pos);
std::string GetPositionName(int uID);
// The position's abbreviation.
std::string GetPositionNameENG(PlayerPosition pos);
std::string GetPositionNameENG(int uID);
// The role of a pitcher by his slot in the roster, such as "SP1" or "CP"; "--" outside the eleven slots for pitchers.
std::string GetLineupPositionPitcherName(int slotIndex);
std::string GetAllStarPositionPitcherName(int slotIndex);

std::string GetPlayStyle(PlayStyle playStyle);
std::string GetPitchTypeString(int pitchId);
std::string GetPitchTypeEngString(int pitchId);
std::string GetKindNameKor(int nKind);
std::string GetKindNameEng(int nKind);
/// The grade letter of a pitch's value.
std::string GetGradeRating(int value);
/// The grade letter of a fitness for a position.
std::string GetPositionGrade(int value);

// The points that a card of that kind gets at one level, or in all from `nCurLevel` to `nNextLevel`, both included. The
// game doesn't use them.
int GetLevelupGivePoint(int nPlayerKindValue, int nLevelValue);
int GetTotalLevelupGivePoint(int nPlayerKindValue, int nCurLevel, int nNextLevel);

}  // namespace Manage::Utility
