#pragma once

#include "app/tables/Table.h"
#include "economy/items/ItemUnit.h"
#include "modes/challenge/ChallengeTypes.h"
#include "modes/challenge/tables/ChallengeKey.h"

struct ChallengeAITeamSettingData {
  ChallengeKey key() const { return {aiType, rank}; }
  std::string GetRankString() const;

  int term = 0, aiType = 0, rank = 0, aiTeamOrder = 0;
  StringId teamString, teamTipString;
  Challenge::PlayChoice playType{};
  int startInning = 0, sp_No = 0, UserMaxCount = 0;
  std::vector<ItemUnit> lstReward;
};

/// The computer teams of the weekly challenges; the server says which term is in force.
class ChallengeAITeamSettingTBL : public ListTable<ChallengeAITeamSettingTBL, ChallengeAITeamSettingData> {
 public:
  /// Null for an unknown team, which is logged.
  static const ChallengeAITeamSettingData* GetData(int term, ChallengeKey key);

 private:
  ChallengeAITeamSettingData ReadRow(const Row& row) override;
};
