#pragma once

#include "app/tables/Table.h"

struct PlayerReportPitcherData {
  int playerID = 0;
  std::array<int, 9> courseWeight{};
  std::array<int, 8> pitchWeight{};
};

/// Where each pitcher likes to throw, and which pitches.
class PlayerReportPitcherTBL
    : public KeyedTable<PlayerReportPitcherTBL, PlayerReportPitcherData, &PlayerReportPitcherData::playerID> {
  PlayerReportPitcherData ReadRow(const Row& row) override;
};
