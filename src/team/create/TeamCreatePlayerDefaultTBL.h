#pragma once

#include "app/tables/Table.h"
#include "cards/PlayerEnums.h"

struct TeamCreatePlayerData {
  /// The player's place in the batting order or among the pitchers, counted from 1.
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
  /// Picks a random batter and a random pitcher of the club; an id stays 0 if twenty tries find nobody for it.
  static void GetRandomPlayer(int groupID, int& BatterUID, int& PitcherUID);

  std::string ToString() const override;

 private:
  TeamCreatePlayerData ReadRow(const Row& row) override;
};
