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
// "--" outside the eleven slots.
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

int GetLevelupGivePoint(int nPlayerKindValue, int nLevelValue);
/// The sum of the points for every level from `nCurLevel` to `nNextLevel`, both included.
int GetTotalLevelupGivePoint(int nPlayerKindValue, int nCurLevel, int nNextLevel);

}  // namespace Manage::Utility
