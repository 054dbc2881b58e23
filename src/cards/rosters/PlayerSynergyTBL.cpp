#include "cards/rosters/PlayerSynergyTBL.h"

#include "app/tables/MissingRow.h"
#include "cards/PlayerBase.h"

TABLE(PlayerSynergyTBL)

bool SynergyData::IsSatisfy(const PlayerBase& card) const {
  return card.playerEnchant >= enchant_min && (enchant_max <= 0 || card.playerEnchant <= enchant_max) &&
         Contains(lstPlayers, card.playerID());
}

SynergyData PlayerSynergyTBL::ReadRow(const Row& row) {
  SynergyData data{row.Int(0), row.Int(1), row.Int(2), row.Int(3), row.Int(4), row.Int(5), {}};
  for (int playerID : row.Ints<8>(6)) {
    if (playerID > 0) data.lstPlayers.push_back(playerID);
  }
  return data;
}

void PlayerSynergyTBL::Add(SynergyData&& data) {
  auto place = std::ranges::upper_bound(*lstData, data.orderNo, {}, &SynergyData::orderNo);
  lstData->insert(place, std::move(data));
}

const SynergyData* PlayerSynergyTBL::GetData(int uID) {
  return OrLogMissing<PlayerSynergyTBL>(FindRow(&SynergyData::uID, uID), "Synergy({0})", uID);
}

std::vector<int> PlayerSynergyTBL::yearList() {
  std::set<int, std::greater<>> years;
  for (const SynergyData& data : Rows()) {
    if (data.year > 0) years.insert(data.year);
  }
  return {years.begin(), years.end()};
}
