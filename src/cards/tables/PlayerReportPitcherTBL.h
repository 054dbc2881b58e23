#pragma once

#include "app/tables/Table.h"

struct PlayerReportPitcherData {
  int playerID = 0;
  std::array<int, 9> courseWeight{};
  std::array<int, 8> pitchWeight{};
};

/// How often each pitcher throws to each part of the strike zone, and how often he throws each of his pitches.
class PlayerReportPitcherTBL
    : public KeyedTable<PlayerReportPitcherTBL, PlayerReportPitcherData, &PlayerReportPitcherData::playerID> {
  PlayerReportPitcherData ReadRow(const Row& row) override;
};
