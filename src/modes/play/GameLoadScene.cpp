/*
 * Prepares a match and shows the loading screen meanwhile. Enter hands the match record to
 * Instance, queues LoadMatch as a loading job and starts loading; Execute updates the progress and
 * returns false until loading has ended. LoadMatch connects the match to the scene's UI, then
 * StartPlay selects the module, decides who controls the teams and applies the saved game, if
 * there is one.
 */
#include "modes/play/GameLoadScene.h"

#include "league/TeamUtility.h"
#include "match/core/GameData.h"
#include "match/core/GameManager.h"
#include "match/core/Instance.h"
#include "match/core/RescLoader.h"
#include "match/core/Team.h"
#include "match/core/loading/GameLoader.h"
#include "match/modules/GameModule.h"
#include "match/presentation/hosts/GamePlaySceneUI.h"
#include "modes/play/GamePlayScene.h"
#include "modes/season/SeasonManager.h"
#include "modes/season/tables/SeasonTeamLineupTBL.h"
#include "modes/teams/TeamFactory.h"
#include "ui/screens/LoadingImageUI.h"

using namespace Match;

bool GameLoadScene::Enter() {
  // Without a prepared record, a test match is built instead.
  Ptr<DataManager> record = GameData::matchDataMgr ? GameData::matchDataMgr : BuildTestMatchData();
  record->isPostSeason = SeasonManager::Inst().isPostSeason();
  if (!Instance::Initialize(record, MakePtr<RescAsyncLoader>(scene), false)) {
    Break();
    return false;
  }
  // Has to be queued before Loading starts the work.
  RescLoader::ADD(RescType::Match, [this] { return LoadMatch(); });
  Instance::Loading();
  LoadingImageUI::Doing(Instance::rescLoader->loadRatio());
  return true;
}

bool GameLoadScene::Execute() {
  LoadingImageUI::Doing(Instance::rescLoader->loadRatio());
  if (Instance::isLoading()) return false;
  LoadingImageUI::Close();
  return true;
}

void GameLoadScene::Break() {
  // The loader can be null here, since Enter also calls this when Initialize fails.
  if (Instance::rescLoader) Instance::rescLoader->Break();
  LoadingImageUI::Close();
}

bool GameLoadScene::LoadMatch() {
  // Captures the scene's UI rather than this object, so the callback doesn't rely on the load
  // scene.
  Instance::gameMgr->gameModuleUI.onGetModuleUI = [screens = scene.sceneUI](PlayModuleType type) {
    return screens->CreateModuleUI(type);
  };
  if (Instance::gameMgr->gameKeeper) GamePlaySceneProtocol::BindKeeper(Instance::gameMode());
  return StartPlay();
}

bool GameLoadScene::StartPlay() {
  GameManager& match = *Instance::gameMgr;
  const DataManager& record = *Instance::dataMgr;
  match.ChangeModule(record.moduleType, true);
  if (match.curModuleType() == PlayModuleType::Max) return false;

  // Set before the loop, which reads the flag. In a network game no team is given to the AI here;
  // otherwise an AI game gives it both teams, and other games just those that aren't the user's.
  match.EditInfo().mainClient = !match.isNetworkGame();
  for (const Ptr<Team>& team : {match.awayTeam, match.homeTeam}) {
    if (match.gameInfo.mainClient && (match.isAIGame() || !team->isMyTeam())) team->controlType = ControlType::AI;
  }
  // Having no gameLoader counts as success.
  return !record.gameLoader || record.gameLoader->ApplyMatchGame(match, match.playType() == PlayType::Relay);
}

Ptr<DataManager> GameLoadScene::BuildTestMatchData() {
  auto record = MakePtr<DataManager>(GameMode::Editor);
  record->Initialize();
  record->moduleType = testModule;
  record->setInfo.gameLevel = GameLevel::Normal;
  Match::FieldType side = Match::FieldType::Away;
  for (const auto& [teamID, lineup] : SeasonTeamLineupTBL::GetDicData(true)) {
    TeamFactory::Strength strength{.level = 1, .playstyle = lineup.teamPlayStyle};
    TeamFactory::BuildSeasonAITeam(*record, side, teamID, 0, strength, side == Match::FieldType::Away);
    // Exchange returns the side just built: after Away the loop goes on with Home, after Home it
    // stops, so the table's first two teams play.
    if (std::exchange(side, Match::FieldType::Home) == Match::FieldType::Home) break;
  }
  // Needs the home team, so it follows the loop.
  record->setInfo.stadiumID = Manage::Utility::GetStadiumIDFromTeamID(record->homeTeamID());
  return record;
}
