#pragma once

#include "cards/PlayerBase.h"

/// Creates an empty batting or pitching record for a card that plays for that team.
template <class Record>
Ptr<Record> RecordOf(const PlayerBase& card, int teamID) {
  auto record = MakePtr<Record>(card.uniqueID, card.playerID(), teamID, card.isMyPlayer, card.IsAwakening(),
                                ToInt(card.potentialGrade()), card.isVaildStatTransfers);
  record->SetBaseInfo(card.playerEnchant, card.rank, ToInt(card.playStyle), ToInt(card.mainPosition()),
                      card.fullName());
  return record;
}
