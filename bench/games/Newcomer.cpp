#include "bench/games/Newcomer.h"

#include "cards/rosters/TeamInfo.h"
#include "engine/scene/World.h"
#include "match/core/DataManager.h"
#include "match/core/TeamManager.h"

Newcomer::Newcomer(int number) : number(number) {
  constexpr int kClubs = 10, kFirstLevel = 1;
  SignInAsNewUser(1 + number % kClubs, "Sluggers");
  Listen();
  Begin(kFirstLevel);
  // The menu would otherwise stay under the matches.
  World::Inst().Clear();
}

Ptr<Match::DataManager> Newcomer::Game(int index) {
  constexpr int kRotation = 5;
  for (int round = 0, before = 0; before <= index; ++round) {
    season().Reset(SeasonSeries::PennantRace, round, SeasonMatchStatus::Waiting);
    if (!season().ApplyNextRound()) throw GameError(Format("his season has no game {0}", index));
    before += static_cast<bool>(season().GetUserMatchPlay());
  }
  if (!season().ApplyMatchStart()) throw GameError(Format("game {0} cannot start", index));

  // The match is played in the mode `Editor`, because the season's mode would report it to the server.
  const Match::DataManager& planned = *season().matchDataMgr;
  auto data = MakePtr<Match::DataManager>(Match::GameMode::Editor);
  data->Initialize();
  data->moduleType = Match::PlayModuleType::Single;
  data->setInfo = planned.setInfo;
  data->playCount = index + 1;
  for (const auto& team : {planned.teamMgr->awayTeam(), planned.teamMgr->homeTeam()}) {
    team->starter = index % kRotation;
    data->teamMgr->AddTeam(team);
  }
  return data;
}
