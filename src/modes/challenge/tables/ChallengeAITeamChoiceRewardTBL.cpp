/*
 * Collects the reward rows of one term into teams, each identified by its AI type and rank, and
 * can narrow them to action or simulation challenges.
 */
#include "modes/challenge/tables/ChallengeAITeamChoiceRewardTBL.h"

TABLE(ChallengeAITeamChoiceRewardTBL)

std::vector<ChallengeAITeamChoiceRewardTBL::Team> ChallengeAITeamChoiceRewardTBL::GetData(int term) {
  std::vector<Team> teams;
  for (const auto* row : FindRows(&ChallengeAITeamChoiceRewardData::term, term)) {
    ChallengeKey key(row->aiType, row->rank);
    // The first row of a key adds a team and later rows join it. Rows with the keys (1,1), (1,2),
    // (1,1) give two teams, the first with two steps.
    auto team = std::ranges::find(teams, key, &Team::key);
    (team == teams.end() ? teams.emplace_back(Team{key, {}}) : *team).steps.push_back(row);
  }
  if (teams.empty()) Log::Error("[ChallengeAITeamChoiceRewardTBL] - [GetData], term({0})", term);
  return teams;
}

std::vector<ChallengeAITeamChoiceRewardTBL::Team> ChallengeAITeamChoiceRewardTBL::GetDataByActionType(
    int term, Challenge::ActionType actionType) {
  std::vector<Team> teams = GetData(term);
  std::erase_if(teams, [&](const Team& team) {
    // Returns true for the teams to drop: Action keeps types above 10, other values keep those
    // below. Type 10 itself is dropped either way.
    return actionType == Challenge::ActionType::Action ? team.key.first() <= ChallengeKey::kActionTypes
                                                       : team.key.first() >= ChallengeKey::kActionTypes;
  });
  return teams;
}

ChallengeAITeamChoiceRewardData ChallengeAITeamChoiceRewardTBL::ReadRow(const Row& row) {
  return {row.Int(0), row.Int(1), row.Int(2), row.Int(3), row.Int(4), row.Int(5)};
}
