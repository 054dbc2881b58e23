/*
 * Copies a card's real statistics into a record of their own, together with what is needed to show
 * the card, and tells pitchers from batters by position.
 */
#include "cards/records/RealRecord.h"

#include "cards/PlayerBase.h"
#include "cards/records/RecordCalc.h"

RealRecord::RealRecord(const PlayerBase& card)
    : IRecord(card.uniqueID, card.playerID(), card.teamID(), card.isMyPlayer, card.IsAwakening()) {
  SetBaseInfo(card.playerEnchant, card.rank, ToInt(card.playStyle), ToInt(card.mainPosition()), card.year());
  // Without player data, all statistics stay 0.
  if (!card.playerData) return;
  // The values are matched by position alone, so `baseRecord` has to follow the order of
  // PlayerBaseRecord.
  for (int type = 0; float value : card.playerData->baseRecord) SetRecord(static_cast<PlayerBaseRecord>(type++), value);
}

void RealRecord::SetBaseInfo(uint8_t newEnchant, uint8_t newRank, uint8_t newPlayStyle, uint8_t newPosition,
                             int newYear) {
  enchant = newEnchant;
  rank = newRank;
  playStyle = newPlayStyle;
  position = newPosition;
  year = newYear;
}

void RealRecord::SetRecord(PlayerBaseRecord type, float value) {
  if (value > 0) At(record, type) = value;
}

bool RealRecord::isPitcher() const {
  // Relies on the pitching positions lying next to each other in the enum, from SP to CP.
  return position >= ToInt(PlayerPosition::SP) && position <= ToInt(PlayerPosition::CP);
}

std::string RealRecord::InningString() const {
  // The table has the innings as decimals, so a third of one may have been rounded down.
  return RecordCalc::InningString(TruncToInt(Inning() * 3 + 0.01));
}
