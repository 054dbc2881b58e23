#pragma once

#include "app/tables/Table.h"
#include "modes/challenge/ChallengeTypes.h"
#include "modes/challenge/tables/ChallengeKey.h"

struct ChallengeAITeamChoiceRewardData {
  int term = 0, aiType = 0, rank = 0, defenceDay = 0, defence_Item = 0, defence_Value = 0;
};

/// The rewards for users whose own team is chosen as a challenge, and for each day that it stays unbeaten.
class ChallengeAITeamChoiceRewardTBL
    : public ListTable<ChallengeAITeamChoiceRewardTBL, ChallengeAITeamChoiceRewardData> {
 public:
  using Steps = std::vector<const ChallengeAITeamChoiceRewardData*>;
  struct Team {
    ChallengeKey key;
    Steps steps;
  };

  // These keep the order of the file; an unknown term is logged and gives nothing.
  static std::vector<Team> GetData(int term);
  static std::vector<Team> GetDataByActionType(int term, Challenge::ActionType actionType);

 private:
  ChallengeAITeamChoiceRewardData ReadRow(const Row& row) override;
};
