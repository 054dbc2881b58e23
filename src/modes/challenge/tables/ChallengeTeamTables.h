#pragma once

#include "app/tables/Table.h"
#include "cards/PlayerEnums.h"
#include "modes/season/tables/SeasonTeamLineupTBL.h"

// The server uses these tables to build the opponents in the challenges, and to pay the rewards. The client itself only
// uses `eventTeamStringID` and `teamNameStringID`.

struct ChallengeSettingDifficultData {
  /// For a weekly challenge the team's number, for an event a team id. A club has one number, but can have several ids.
  int teamUID = 0;
  int ai_Sensitive = 0, playerEnchant = 0, playerRank = 0, playerColor = 0;
  std::array<int, 5> aiTeamDecks{};
  int aiPlayerSkill = 0, aiPlayerEquip = 0, aiAltUniform_Probability = 0;
  std::array<int, 3> lstStaffs{};
  StringId eventTeamStringID, teamNameStringID;
  uint8_t btAwakening = 0, potentialGrade = 0;
};

class ChallengeSettingDifficultTBL : public ListTable<ChallengeSettingDifficultTBL, ChallengeSettingDifficultData> {
 public:
  static const ChallengeSettingDifficultData* GetData(int teamUID) {
    return FindRow(&ChallengeSettingDifficultData::teamUID, teamUID);
  }

 private:
  ChallengeSettingDifficultData ReadRow(const Row& row) override;
};

/// Only has the team and its players; the other fields stay empty.
using ChallengeTeamLineupData = SeasonTeamLineupData;

/// The lineups with a designated hitter, then those without.
class ChallengeTeamLineupTBL : public ListTable<ChallengeTeamLineupTBL, ChallengeTeamLineupData> {
 private:
  bool Load() override;
  ChallengeTeamLineupData ReadRow(const Row& row) override { return ChallengeTeamLineupData::ReadPlayers(row); }
};

struct ChallengeUpStatData {
  int teamUID = 0;
  PlayerPosition playerCardPos{};
  StatValues stats{};
};

class ChallengeUpStatTBL : public ListTable<ChallengeUpStatTBL, ChallengeUpStatData> {
 private:
  ChallengeUpStatData ReadRow(const Row& row) override;
};

struct ChallengeGameRewardMoneyData {
  int term = 0, playType = 0, DefenceDay = 0, rewardItem_ID = 0, rewardItem_Value = 0;
};

class ChallengeGameRewardMoneyTBL : public ListTable<ChallengeGameRewardMoneyTBL, ChallengeGameRewardMoneyData> {
 private:
  ChallengeGameRewardMoneyData ReadRow(const Row& row) override;
};
