/*
 * Sets up the tutorial match for a club and loads the play scene. Start looks up the club's rows,
 * fills the tutorial's DataManager, builds both teams and then describes a match already in
 * progress. The teams must exist before Prepare can read their players.
 */
#include "menu/tutorial/TutorialLoader.h"

#include "app/frame/AppScene.h"
#include "cards/PlayerBase.h"
#include "cards/records/RealRecord.h"
#include "cards/rosters/TeamInfo.h"
#include "league/TeamUtility.h"
#include "league/tables/TeamGroupTBL.h"
#include "match/core/DataManager.h"
#include "match/core/GameData.h"
#include "match/core/TeamManager.h"
#include "match/core/loading/GameLoader.h"
#include "menu/tutorial/tables/TutorialMatchTables.h"
#include "modes/teams/TeamFactory.h"

using namespace Match;
using Manage::Utility::GetTeamIDFromTeamNO;

namespace {

void Prepare(const TeamInfo& team, ConditionState condition, uint16_t runs, xTeamLoadInfo& state) {
  constexpr int kFullStamina = 1000;
  for (const Ptr<PlayerBase>& card : team.players) {
    card->SetStaminaScaling(kFullStamina);
    card->condition = condition;
    state.seasonRecords.push_back(MakePtr<RealRecord>(*card));
  }
  // Books all earlier runs under inning 1, whatever inning the match starts in.
  state.inningScore = {{.inning = 1, .score = runs}};
}

bool BuildTeam(DataManager& dataMgr, const TutorialInGameData& game, bool isWithDH) {
  // If the user's team cannot be built, the computer's is not tried.
  return TeamFactory::Build_MyTutorialTeam(dataMgr, GetTeamIDFromTeamNO(game.user.teamNo), game.user.Pitcher,
                                           isWithDH) &&
         TeamFactory::Build_AITutorialTeam(dataMgr, GetTeamIDFromTeamNO(game.computer.teamNo), game.computer.Pitcher,
                                           isWithDH);
}

}  // namespace

bool TutorialLoader::Start(int teamNo) {
  const TutorialInGameData* game = TutorialInGameTBL::Find(teamNo);
  const TeamGroupData* club = TeamGroupTBL::GetData(teamNo);
  // Tested before Initialize, so an unknown team number leaves the tutorial data as it was.
  if (!game || !club) return false;

  DataManager& dataMgr = *GameData::RecordOf(GameMode::Tutorial);
  dataMgr.Initialize();
  dataMgr.setInfo.gameNo = teamNo;
  dataMgr.setInfo.gameLevel = GameLevel::Normal;
  // Counts the starting inning too: with nine regulation innings and a start in the ninth, 9 + 1 -
  // 9 leaves one to play.
  dataMgr.setInfo.gameInning = kRegulationInnings + 1 - game->StartInning;
  dataMgr.setInfo.stadiumID = Manage::Utility::GetStadiumIDFromTeamID(GetTeamIDFromTeamNO(teamNo));
  dataMgr.setInfo.isWithDH = club->teamIsWithDH;
  if (!BuildTeam(dataMgr, *game, club->teamIsWithDH)) return false;

  GameLoader& state = *(dataMgr.gameLoader = MakePtr<GameLoader>());
  state.playInning = game->StartInning;
  state.outCount = 1;
  // The user's team is at home and so bats second. It trails 1 to 2, with one man already out.
  Prepare(*dataMgr.teamMgr->homeTeam(), game->user.Condition, 1, state.homeTeamInfo);
  Prepare(*dataMgr.teamMgr->awayTeam(), game->computer.Condition, 2, state.awayTeamInfo);

  dataMgr.moduleType = PlayModuleType::Tutorial;
  GameData::OnMatchMode(GameMode::Tutorial);
  // Comes last, when the teams, the score and the mode are all in place.
  AppScene::Load(SceneType::GamePlayScene);
  return true;
}
