#pragma once

#include "app/tables/Table.h"
#include "modes/challenge/ChallengeTypes.h"
#include "modes/challenge/tables/ChallengeKey.h"
#include "user/items/ItemUnit.h"

struct ChallengeAITeamSettingData {
  ChallengeKey key() const { return {aiType, rank}; }
  std::string GetRankString() const;

  int term = 0, aiType = 0, rank = 0, aiTeamOrder = 0;
  StringId teamString, teamTipString;
  Challenge::PlayChoice playType{};
  int startInning = 0, sp_No = 0, UserMaxCount = 0;
  std::vector<ItemUnit> lstReward;
};

/// The weekly challenges: each row says how one is played and what it pays. The opponent is a user's team, played by
/// the computer. Only the rows of one `term` apply at a time; the server says which.
class ChallengeAITeamSettingTBL : public ListTable<ChallengeAITeamSettingTBL, ChallengeAITeamSettingData> {
 public:
  /// Null for an unknown challenge, which is logged.
  static const ChallengeAITeamSettingData* GetData(int term, ChallengeKey key);

 private:
  ChallengeAITeamSettingData ReadRow(const Row& row) override;
};
