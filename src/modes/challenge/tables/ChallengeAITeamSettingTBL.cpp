/*
 * Finds a weekly challenge by its term, AI type and rank, and reads the table's rows. Both GetData
 * and ReadRow rely on FindTeam, one to look a challenge up and the other to refuse a row whose
 * term and key are already taken.
 */
#include "modes/challenge/tables/ChallengeAITeamSettingTBL.h"

#include "app/text/TextUtility.h"

TABLE(ChallengeAITeamSettingTBL)

static const ChallengeAITeamSettingData* FindTeam(int term, ChallengeKey key) {
  return ChallengeAITeamSettingTBL::FindRow([&](auto& row) { return row.term == term && row.key() == key; });
}

std::string ChallengeAITeamSettingData::GetRankString() const {
  return Manage::Utility::GetStringFormat(teamString, rank);
}

const ChallengeAITeamSettingData* ChallengeAITeamSettingTBL::GetData(int term, ChallengeKey key) {
  if (const auto* row = FindTeam(term, key)) return row;
  // This second search only chooses the log text: if the term has rows, the key is the unknown
  // part, otherwise the term is.
  if (FindRow(&ChallengeAITeamSettingData::term, term)) {
    Log::Error("[ChallengeAITeamSettingTBL] - [GetData], Key{0}, {1}", key.first(), key.second());
  } else {
    Log::Error("[ChallengeAITeamSettingTBL] - [GetData], term({0})", term);
  }
  return nullptr;
}

ChallengeAITeamSettingData ChallengeAITeamSettingTBL::ReadRow(const Row& row) {
  // The same AI type and rank may appear again under another term, since the term is part of the
  // comparison.
  if (FindTeam(row.Int(0), {row.Int(1), row.Int(2)})) Row::Fail(2, "repeated key");
  return {.term = row.Int(0),
          .aiType = row.Int(1),
          .rank = row.Int(2),
          .aiTeamOrder = row.Int(3),
          .teamString = row.StringId(4),
          .teamTipString = row.StringId(5),
          .playType = row.Enum<Challenge::PlayChoice>(6),
          .startInning = row.Int(7),
          .sp_No = row.Int(8),
          .UserMaxCount = row.Int(9),
          .lstReward = {{row.Int(10), row.Int(11)}, {row.Int(12), row.Int(13)}}};
}
