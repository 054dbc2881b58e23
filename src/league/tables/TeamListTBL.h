#pragma once

#include "app/tables/Table.h"

struct TeamListData {
  int teamID = 0, teamNo = 0;
  std::string teamName, gallery;
  // Away first, then home.
  std::array<std::string, 2> teamFlag;
  std::array<int, 2> teamUniform{};
  std::string teamUniformIcon;
  int teamGround = 0;
  std::array<std::string, 5> teamCheer;
  std::string teamSymbol, teamEmblem, teamLogo_Temp01, teamLogo_Temp02, teamLogo_Temp03, teamLogo_Temp04;
  int teamRival1 = 0, teamRival2 = 0, teamRival3 = 0, teamCoach = 0;

  const std::string& awayFlag() const { return teamFlag[0]; }
  const std::string& homeFlag() const { return teamFlag[1]; }
  int awayUniform() const { return teamUniform[0]; }
  int homeUniform() const { return teamUniform[1]; }
};

/// The art, uniforms, ground and rivals of each team id. A club can have several team ids.
class TeamListTBL : public KeyedTable<TeamListTBL, TeamListData, &TeamListData::teamID> {
 public:
  /// The club's row with the highest team id.
  static const TeamListData* GetDataFromTeamNO(int teamNo);

  std::string ToString() const override { return Format("{0}({1},{2})", name(), Rows().size(), dicTeamNo.size()); }
  void Destroy() override;

 private:
  TeamListData ReadRow(const Row& row) override;
  void Add(TeamListData&& data) override;

  /// The highest team id of each team number.
  Map<int, int> dicTeamNo;
};
