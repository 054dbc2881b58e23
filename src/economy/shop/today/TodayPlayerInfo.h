#pragma once

class PlayerBase;

/// One of the players on offer today.
struct TodayPlayerInfo {
  void CreatePlayerBase(int newPlayerID, uint8_t newEnchant, uint8_t newRank);

  int playerID = 0;
  uint8_t enchant = 0, rank = 0;
  int64_t price = 0;
  int slotIndex = 0;
  uint8_t isBuy = 0;
  Ptr<PlayerBase> playerBase;
  bool isSelect = false;
};
