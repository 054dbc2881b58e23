#include "tests/support/match/LeagueGame.h"

#include "league/tables/TeamGroupTBL.h"
#include "match/core/TeamManager.h"
#include "tests/support/Tables.h"
#include "tests/support/match/Teams.h"

Ptr<Match::DataManager> LeagueGame::Scheduled(int number, bool isWithDH) {
  constexpr int kRotation = 5;
  LoadTables();
  static const int clubs = Count(TeamGroupTBL::GetTeamData());
  if (clubs < 2) throw GameError("There is no league: build the target `content`");
  int round = number / clubs;
  int away = number % clubs, home = (away + 1 + round % (clubs - 1)) % clubs;

  auto data = MakePtr<Match::DataManager>(Match::GameMode::Editor);
  data->Initialize();
  data->moduleType = Match::PlayModuleType::SingleView;
  data->setInfo.gameLevel = Match::GameLevel::Normal;
  data->setInfo.isWithDH = isWithDH;
  data->setInfo.stadiumID = TeamGroupTBL::GetData(home + 1)->teamStadium;
  data->teamMgr->AddTeam(TestTeams::Club(away + 1, Match::FieldType::Away, round % kRotation, isWithDH));
  data->teamMgr->AddTeam(TestTeams::Club(home + 1, Match::FieldType::Home, (round + number % 2) % kRotation, isWithDH));
  return data;
}
