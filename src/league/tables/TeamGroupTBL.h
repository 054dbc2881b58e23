#pragma once

#include "app/tables/Table.h"

struct TeamGroupData {
  int teamGroupNo = 0;
  // String ids.
  int teamNameFullNo = 0, teamNameShortNo = 0, commonNameFullNo = 0, commonNameShortNo = 0;
  int teamMainColorId = 0, teamSubColorId = 0, teamSymbolColorId = 0;
  /// Whether a user may choose this club.
  bool teamChageable = false;
  bool teamIsWithDH = false;
  int teamLeague = 0, teamDivision = 0, teamStadium = 0;
  std::string teamIcon64;
};

/// The clubs of the league, by team number.
class TeamGroupTBL : public KeyedTable<TeamGroupTBL, TeamGroupData, &TeamGroupData::teamGroupNo> {
 public:
  using Teams = std::vector<const TeamGroupData*>;

  static constexpr int kLastClubNo = 30, kLastTeamNo = 97;

  static const TeamGroupData* GetData(int teamNo) {
    return teamNo >= 1 && teamNo <= kLastTeamNo ? Find(teamNo) : nullptr;
  }
  static const std::vector<TeamGroupData>& GetListData() { return Rows(); }
  static std::vector<int> GetLeagueIDs();
  /// Empty for anything but leagues 1 and 2.
  static Teams GetTeamListByLeague(int league);
  static Teams GetTeamListByLeagueDivision(int league, int division);
  static const TeamGroupData* GetTeamGroupByStadiumID(int id) { return FindRow(&TeamGroupData::teamStadium, id); }
  /// The clubs that a user may choose.
  static Teams GetListDataWithoutGroup() { return FindRows(&TeamGroupData::teamChageable, true); }
  /// The real clubs; higher numbers are all-star sides and the like.
  static Teams GetTeamData();

  std::string ToString() const override { return Format("{0}({1},{2})", name(), Rows().size(), GetLeagueIDs().size()); }

 private:
  TeamGroupData ReadRow(const Row& row) override;
};
