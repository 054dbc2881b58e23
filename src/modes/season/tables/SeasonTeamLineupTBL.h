#pragma once

#include "app/tables/Table.h"
#include "cards/PlayerEnums.h"

/// A club's lineup. Players are given by their player ids, 0 for none.
struct SeasonTeamLineupData {
  /// Reads the columns with which the rows of every lineup table begin: the club and its players.
  static SeasonTeamLineupData ReadPlayers(const Row& row);

  int teamID = 0, teamNo = 0;
  std::string teamName;
  std::array<int, 9> startingBatterLineUp{}, startingBatterPosition{};
  std::array<int, 6> subBatter{};
  std::array<int, 5> startingPitcher{};
  std::array<int, 6> subPitcher{};
  PlayStyle teamPlayStyle = PlayStyle::None;
  int manager = 0, coach_Pitcher = 0, coach_Batter = 0;
  int badgeBonusStatBatter = 0, badgeBonusStatPitcher = 0;
};

/// The clubs' lineups with a designated hitter. If the edition of the game has matches without one
/// (`Config::isWithoutDH`), also the lineups for those.
class SeasonTeamLineupTBL : public CustomTable<SeasonTeamLineupTBL> {
 public:
  using Lineups = Map<int, SeasonTeamLineupData>;

  static const SeasonTeamLineupData* GetData(int nTeamUID, bool isWithDH);
  /// Keyed by team id.
  static const Lineups& GetDicData(bool isWithDH) { return isWithDH ? Inst().withDH : Inst().withoutDH; }

  std::string ToString() const override { return Format("{0}({1},{2})", name(), withDH.size(), withoutDH.size()); }
  void Destroy() override { withDH = withoutDH = {}; }

 private:
  bool Load() override;

  Lineups withDH, withoutDH;
};
