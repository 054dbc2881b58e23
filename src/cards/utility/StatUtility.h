#pragma once

#include "cards/AddStatData.h"
#include "cards/myplayer/MyPlayerGrowPlayerStatUI.h"
#include "league/UnitEnum.h"

/// The names of stats, bonuses and record columns; a value without one gives an empty text.
namespace Manage::Utility {

std::string GetStatName(UnitEnum::PlayerStat stat);
std::string GetStatName(MyPlayerGrowPlayerStatUI::PlayerStat stat);
std::string GetAddStatName(PlayerAddStat stat);
std::string GetAddStatName(AddStatType type);
std::string GetRecordName(UnitEnum::PlayerRecord record);

AddStatType GetAddStatType(PlayerAddStat stat);
inline AddStatType GetAddStatType(int stat) { return GetAddStatType(static_cast<PlayerAddStat>(stat)); }
/// The stat that this kind of bonus raises; `Max` for bonuses such as `AllStats`. Contact has two stats, one against
/// left-handed and one against right-handed pitchers; for a bonus to contact, this gives `B_LContact`.
PlayerAddStat GetPlayerAddState(AddStatType type);

/// Describes the valid bonuses by the pattern `defaultStrID`, on up to `count` lines. If `lstBonusStat` adds to a
/// bonus, the pattern `bounusStrID` shows that, too.
std::string GetStatDescByRow(std::span<const AddStatData> lstStatData, std::span<const AddStatData> lstBonusStat,
                             int count, int defaultStrID = 940687, int bounusStrID = 940686);
/// Describes the values, whose index is their `PlayerAddStat`: a pitcher's on one line, a batter's on the next.
std::string GetStatDesc(std::span<const int> addStat);

}  // namespace Manage::Utility
