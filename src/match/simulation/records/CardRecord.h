#pragma once

#include "cards/PlayerBase.h"

/// An empty record, a batter's or a pitcher's, of a card that plays for that team.
template <class Record>
Ptr<Record> RecordOf(const PlayerBase& card, int teamID) {
  auto record = MakePtr<Record>(card.uniqueID, card.playerID(), teamID, card.isMyPlayer, card.IsAwakening(),
                                ToInt(card.potentialGrade()), card.isVaildStatTransfers);
  record->SetBaseInfo(card.playerEnchant, card.rank, ToInt(card.playStyle), ToInt(card.mainPosition()),
                      card.fullName());
  return record;
}
