/*
 * Defines the sort and filter choices of the equipment screens and bundles them with their
 * starting values. The filter values for kinds of equipment run in two numbered groups, one for
 * batters and one for pitchers.
 */
#pragma once

namespace TeamManage {
namespace Equip {

// Members without a number count on from the one before: Bat is 12 and BatterSpikes 16, while
// PitcherBubblegum is 22 and PitcherSpikes 26. Inserting a kind in the middle shifts those after
// it in its group.
GAME_ENUM(PlayerSortType, int, Latest, HighOverall, LowOverall)
GAME_ENUM(PlayerFilterType, int, PosAll, PosSP, PosRP, PosCP, Pos1B, Pos2B, Pos3B, PosC, PosDH, PosSS, PosRF, PosCF,
          PosLF)
GAME_ENUM(RosterType, int, None, RosterA, RosterB)
GAME_ENUM(EquipSortType, int, High, Low, Latest, Oldest)
GAME_ENUM(EquipFilterType, int, All, Pitcher, Batter, BatterGoggles = 11, Bat, BatterGlove, BatterDefGlove, BatterGuard,
          BatterSpikes, PitcherGoggles = 21, PitcherBubblegum, PitcherNecklace, PitcherGlove, PitcherRosinbag,
          PitcherSpikes)

}  // namespace Equip

/// How the equipment screens list players.
struct PlayerSetInfo {
  Equip::PlayerSortType sortType = Equip::PlayerSortType::HighOverall;
  Equip::PlayerFilterType filterType = Equip::PlayerFilterType::PosAll;
  Equip::RosterType rosterType = Equip::RosterType::RosterA;
};

/// How the equipment screens list pieces of equipment.
struct EquipSetInfo {
  // A fresh set hides nothing, since its filter is All.
  Equip::EquipSortType sortType = Equip::EquipSortType::High;
  Equip::EquipFilterType filterType = Equip::EquipFilterType::All;
};

}  // namespace TeamManage
