#pragma once

#include "app/tables/Table.h"

class PlayerBase;

struct SynergyData {
  int lstCount() const { return Count(lstPlayers); }
  /// Whether the card is of a player of this group, and has an enchant level within the range.
  bool IsSatisfy(const PlayerBase& card) const;

  int uID = 0, skillUID = 0, year = 0, orderNo = 0;
  /// 0 for no bound.
  int enchant_min = 0, enchant_max = 0;
  /// The members' player ids.
  std::vector<int> lstPlayers;
};

/// Groups of players who gain a skill when they play together, in the order in which they are shown.
class PlayerSynergyTBL : public ListTable<PlayerSynergyTBL, SynergyData> {
 public:
  static const SynergyData* GetData(int uID);
  /// Newest first.
  static std::vector<int> yearList();

 private:
  SynergyData ReadRow(const Row& row) override;
  void Add(SynergyData&& data) override;
};
