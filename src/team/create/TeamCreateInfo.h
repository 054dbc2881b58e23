#pragma once

#include "cards/PlayerEnums.h"

/// A team to be created, with the places of its players.
struct TeamCreateInfo {
  struct PlayerInfo {
    int playerID, slotIndex;
    PlayerPosition position;
  };

  void AddBatter(int playerID, int slot, PlayerPosition position) { batters.push_back({playerID, slot, position}); }
  void AddPitcher(int playerID, int slot, PlayerPosition position) { pitchers.push_back({playerID, slot, position}); }

  int teamNo = 0;
  std::string teamName;
  std::vector<PlayerInfo> batters, pitchers;
};
