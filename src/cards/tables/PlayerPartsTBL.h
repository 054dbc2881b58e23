#pragma once

#include "app/tables/Table.h"

struct PlayerPartsData {
  int nPartUID = 0, nYear = 0, nTeam = 0;
  std::string szName;
  int nScaleUID = 0;
  std::string szMotion_B_L, szMotion_B_R, szMotion_P, szNameTexture;
  int nBodyType = 0, nPantsType = 0, nCapType = 0, nHelmetType = 0;
  std::array<int, 21> nAtkEquip{}, nDefEquip{};

  bool isFaceGuardHelmet() const { return nHelmetType == 1; }
  // `nBodyType` is the kind of undershirt. For user-created players, its numbers mean other kinds than in the table.
  bool HasLongSleeves(bool isMyPlayer) const { return nBodyType == (isMyPlayer ? 2 : 0); }
  bool HasHalfSleeves(bool isMyPlayer) const { return nBodyType == (isMyPlayer ? 1 : 2); }
};

/// The build, special motions and default gear of each player's model.
class PlayerPartsTBL : public KeyedTable<PlayerPartsTBL, PlayerPartsData, &PlayerPartsData::nPartUID> {
  PlayerPartsData ReadRow(const Row& row) override;
};
