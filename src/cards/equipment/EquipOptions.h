#pragma once

namespace TeamManage {
namespace Equip {

GAME_ENUM(PlayerSortType, int, Latest, HighOverall, LowOverall)
GAME_ENUM(PlayerFilterType, int, PosAll, PosSP, PosRP, PosCP, Pos1B, Pos2B, Pos3B, PosC, PosDH, PosSS, PosRF, PosCF,
          PosLF)
GAME_ENUM(RosterType, int, None, RosterA, RosterB)
GAME_ENUM(EquipSortType, int, High, Low, Latest, Oldest)
GAME_ENUM(EquipFilterType, int, All, Pitcher, Batter, BatterGoggles = 11, Bat, BatterGlove, BatterDefGlove, BatterGuard,
          BatterSpikes, PitcherGoggles = 21, PitcherBubblegum, PitcherNecklace, PitcherGlove, PitcherRosinbag,
          PitcherSpikes)

}  // namespace Equip

/// Which players the equipment screens list, and in which order.
struct PlayerSetInfo {
  Equip::PlayerSortType sortType = Equip::PlayerSortType::HighOverall;
  Equip::PlayerFilterType filterType = Equip::PlayerFilterType::PosAll;
  Equip::RosterType rosterType = Equip::RosterType::RosterA;
};

/// Which pieces of equipment these screens list, and in which order.
struct EquipSetInfo {
  Equip::EquipSortType sortType = Equip::EquipSortType::High;
  Equip::EquipFilterType filterType = Equip::EquipFilterType::All;
};

}  // namespace TeamManage
