#pragma once

#include "app/tables/Table.h"
#include "cards/PlayerData.h"

/// The master rows of the player cards: one for each player, season and kind of card.
class PlayerTBL : public KeyedTable<PlayerTBL, PlayerData, &PlayerData::playerID> {
 public:
  static int GetPlayerNO(int playerID);
  static const std::vector<PlayerData>& GetPlayerDataList() { return Rows(); }
  static int GetCount() { return Count(Rows()); }
  /// The sum of the player's seven base stats. For a pitcher, four of them are averages over his pitches.
  static int GetStatus(const PlayerData& data);

 private:
  PlayerData ReadRow(const Row& row) override;
  void Add(PlayerData&& data) override;
};
