#pragma once

#include "cards/records/IRecord.h"

/// What the batter's and the pitcher's record have in common besides their counters.
class CountedRecord : public IRecord {
 public:
  CountedRecord(int uID, int playerID, int teamID, bool isMyPlayer = false, bool isAwakening = false,
                uint8_t potentialGrade = 0, bool isStatTransfer = false)
      : IRecord(uID, playerID, teamID, isMyPlayer, isAwakening, potentialGrade), isStatTransfer(isStatTransfer) {}

  void SetBaseInfo(uint8_t newEnchant, uint8_t newRank, uint8_t newPlayStyle, uint8_t newPosition, std::string name) {
    enchant = newEnchant;
    rank = newRank;
    playStyle = newPlayStyle;
    position = newPosition;
    playerName = std::move(name);
  }

  bool isGamePlay() const { return order != 0; }

  uint8_t position = 0;
  /// 1 for a player who started the game, then 2, 3... for those who replaced him; 0 for one who has not played.
  uint8_t order = 0;
  std::string playerName;
  bool isStatTransfer;
};
