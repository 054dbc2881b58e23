/*
 * Copies a card's real season from its table data into a record and answers questions about it.
 */
#include "match/simulation/records/RealRecord.h"

#include "cards/PlayerBase.h"
#include "match/simulation/records/RecordCalc.h"

RealRecord::RealRecord(const PlayerBase& card)
    : IRecord(card.uniqueID, card.playerID(), card.teamID(), card.isMyPlayer, card.IsAwakening()),
      position(ToInt(card.mainPosition())),
      year(card.year()) {
  enchant = card.playerEnchant;
  rank = card.rank;
  playStyle = ToInt(card.playStyle);
  if (!card.playerData) return;
  // The values are taken by place, so baseRecord must follow the order of PlayerBaseRecord and be
  // no longer.
  for (int type = 0; float value : card.playerData->baseRecord) SetRecord(static_cast<PlayerBaseRecord>(type++), value);
}

void RealRecord::SetRecord(PlayerBaseRecord type, float value) {
  if (value > 0) At(record, type) = value;
}

bool RealRecord::isPitcher() const {
  // Relies on the pitching positions lying together from SP to CP.
  return position >= ToInt(PlayerPosition::SP) && position <= ToInt(PlayerPosition::CP);
}

std::string RealRecord::InningString() const {
  // The table rounds thirds, sometimes downwards.
  return RecordCalc::InningString(TruncToInt(Inning() * 3 + 0.01));
}
