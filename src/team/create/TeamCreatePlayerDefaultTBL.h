#pragma once

#include "app/tables/Table.h"
#include "cards/PlayerEnums.h"

struct TeamCreatePlayerData {
  /// In the batting order or among the pitchers, counted from 1.
  int order(bool isWithDH) const { return isWithDH ? withDHBattingOrder : withoutDHBattingOrder; }
  PlayerPosition position(bool isWithDH) const { return isWithDH ? withDHPosition : withoutDHPosition; }

  int teamNo, playeruID;
  int withDHBattingOrder;
  PlayerPosition withDHPosition;
  int withoutDHBattingOrder;
  PlayerPosition withoutDHPosition;
  int enchant;
};

/// The players with whom a new team of each club starts.
class TeamCreatePlayerDefaultTBL : public ListTable<TeamCreatePlayerDefaultTBL, TeamCreatePlayerData> {
 public:
  /// The players of a club, in file order.
  static std::vector<const TeamCreatePlayerData*> GetTeamNationData(int teamNo);
  /// Either stays 0 when twenty draws bring none of its kind.
  static void GetRandomPlayer(int groupID, int& BatterUID, int& PitcherUID);

  std::string ToString() const override;

 private:
  TeamCreatePlayerData ReadRow(const Row& row) override;
};
