/*
 * Adds up the game and season parts on each request, so a change in either part shows at once.
 */
#include "cards/records/TotalRecord.h"

template <class Record>
static Record SumOf(const IRecord& owner, const TotalRecord::RecordSet& set) {
  Record sum(owner.uID, owner.subID, owner.teamID, owner.isMyPlayer, owner.isAwakening, owner.potentialGrade, false);
  for (const Ptr<Record>& part : {set.gameRecord.As<Record>(), set.seasonRecord.As<Record>()}) {
    // Counters are added slot by slot: 3 in the game and 40 in the season give 43.
    if (part) std::ranges::transform(sum.record, part->record, sum.record.begin(), std::plus());
  }
  return sum;
}

BatterRecord TotalRecord::batting() const { return SumOf<BatterRecord>(*this, batters); }

PitcherRecord TotalRecord::pitching() const { return SumOf<PitcherRecord>(*this, pitchers); }

float TotalRecord::GetRecord(PlayerBaseRecord type) const {
  // Without a real season in the game slot the answer is 0.
  Ptr<RealRecord> real = batters.gameRecord.As<RealRecord>();
  return real ? real->GetRecord(type) : 0;
}
