/*
 * Loads the synergies, keeps them sorted by `orderNo`, and tells whether a card meets the terms of
 * one.
 */
#include "team/synergy/PlayerSynergyTBL.h"

#include "cards/PlayerBase.h"

TABLE(PlayerSynergyTBL)

bool SynergyData::IsSatisfy(const PlayerBase& card) const {
  // A maximum of 0 or less means no upper limit: with minimum 3 and maximum 0, enchant 7 passes
  // and 2 does not.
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
  // Inserting after equal numbers keeps such rows in the order they were read. The search relies
  // on the list being sorted already.
  auto place = std::ranges::upper_bound(*lstData, data.orderNo, {}, &SynergyData::orderNo);
  lstData->insert(place, std::move(data));
}

const SynergyData* PlayerSynergyTBL::GetData(int uID) {
  const SynergyData* data = FindRow(&SynergyData::uID, uID);
  if (!data) Log::Warning("[TBL] {0} : Synergy({1}) is not exists!", Inst().ToString(), uID);
  return data;
}

std::vector<int> PlayerSynergyTBL::yearList() {
  // The set drops repeated years and puts the latest first. Years below 1 are left out.
  std::set<int, std::greater<>> years;
  for (const SynergyData& data : Rows()) {
    if (data.year > 0) years.insert(data.year);
  }
  return {years.begin(), years.end()};
}
