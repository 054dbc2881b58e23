#pragma once

#include "app/tables/Table.h"
#include "cards/PlayerData.h"

/// The master row of every card design.
class PlayerTBL : public KeyedTable<PlayerTBL, PlayerData, &PlayerData::playerID> {
 public:
  static int GetPlayerNO(int playerID);
  static const std::vector<PlayerData>& GetPlayerDataList() { return Rows(); }
  static int GetCount() { return Count(Rows()); }
  /// The total of the base stats of the row's role.
  static int GetStatus(const PlayerData& data);

 private:
  PlayerData ReadRow(const Row& row) override;
  void Add(PlayerData&& data) override;
};
