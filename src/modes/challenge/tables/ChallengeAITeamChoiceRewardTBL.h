#pragma once

#include "app/tables/Table.h"
#include "modes/challenge/ChallengeTypes.h"
#include "modes/challenge/tables/ChallengeKey.h"

struct ChallengeAITeamChoiceRewardData {
  int term = 0, aiType = 0, rank = 0, defenceDay = 0, defence_Item = 0, defence_Value = 0;
};

/// What a user earns if their team is chosen as an opponent for a week's challenges, and for each day that it stays
/// unbeaten. Only the rows of one `term` apply at a time; the server says which.
class ChallengeAITeamChoiceRewardTBL
    : public ListTable<ChallengeAITeamChoiceRewardTBL, ChallengeAITeamChoiceRewardData> {
 public:
  using Steps = std::vector<const ChallengeAITeamChoiceRewardData*>;
  struct Team {
    ChallengeKey key;
    Steps steps;
  };

  // The rewards that apply in that `term`, grouped by the team's rank; empty, with a log line, if the table lacks the
  // `term`.
  static std::vector<Team> GetData(int term);
  static std::vector<Team> GetDataByActionType(int term, Challenge::ActionType actionType);

 private:
  ChallengeAITeamChoiceRewardData ReadRow(const Row& row) override;
};
