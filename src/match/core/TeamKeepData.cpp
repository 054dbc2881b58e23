/*
 * Collects a team's records and stamina values so that each player has one entry per kind, holding
 * the latest value.
 */
#include "match/core/TeamKeepData.h"

namespace Match {

// Two records are the same if player id, `isMyPlayer` and record type all agree.
template <class Record>
static void Keep(std::vector<Record>& records, const Record& record) {
  Record* older = FindIf(records, [&](const Record& kept) {
    return kept.playerID == record.playerID && kept.isMyPlayer == record.isMyPlayer &&
           kept.recordType == record.recordType;
  });
  if (!older) return records.push_back(record);
  // The value is replaced, not added: 3 followed by 5 leaves one entry with 5.
  older->recordValue = record.recordValue;
}

void TeamKeepData::AddBatterRecord(const xPlayerRecord& record) { Keep(batterRecords, record); }
void TeamKeepData::AddPitcherRecord(const xPlayerRecord& record) { Keep(pitcherRecords, record); }
void TeamKeepData::AddStreakRecord(const xStreakRecord& record) { Keep(streakRecords, record); }

void TeamKeepData::AddPitcherStamina(MatchId pitcher, int value) {
  // Stamina has no record type, so the player's id and `isMyPlayer` alone decide.
  xPlayerValue* older = FindIf(
      pitcherStamina, [&](const xPlayerValue& kept) { return MatchId{kept.playerID, kept.isMyPlayer} == pitcher; });
  if (!older) return pitcherStamina.push_back({pitcher.id, value, pitcher.isMyPlayer});
  older->statValue = value;
}

}  // namespace Match
