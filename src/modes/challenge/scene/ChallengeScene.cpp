/*
 * Opens the challenge UI, asks the server for the challenge list and registers the three pages. It
 * then enters the result page if the app scene's subSceneType asks for it, and the main page
 * otherwise. Starting a match marks the game data as a challenge, derives the play module from the
 * play type and loads the game-play scene, after which the menu music is stopped.
 */
#include "modes/challenge/scene/ChallengeScene.h"

#include "app/frame/Config.h"
#include "app/sound/AppSound.h"
#include "engine/scene/World.h"
#include "match/core/GameData.h"
#include "modes/challenge/list/ChallengeMainScene.h"
#include "modes/challenge/messages/ChallengeMessages.h"
#include "modes/challenge/result/ChallengeMatchEndScene.h"
#include "modes/challenge/start/ChallengeMatchStartScene.h"

SCENE("ChallengeScene", ChallengeScene)

using enum ChallengeSubScene::Type;

// Play gives Challenge and Simul gives ChallengeAI; a play type other than these two ends up as
// SingleView.
static Match::PlayModuleType GetModuleType(Match::PlayType type) {
  if (type == Match::PlayType::Play) return Match::PlayModuleType::Challenge;
  return type == Match::PlayType::Simul ? Match::PlayModuleType::ChallengeAI : Match::PlayModuleType::SingleView;
}

void ChallengeScene::OnStart() {
  Open(UI::ChallengeScene, "Challenge/ChallengeSceneUI");
  Net::GProtocol::OnSend_R_CHALLENGE_LIST();
  sceneMgr.Add(Main, MakePtr<ChallengeMainScene>(*this));
  sceneMgr.Add(MatchStart, MakePtr<ChallengeMatchStartScene>(*this));
  sceneMgr.Add(MatchResult, MakePtr<ChallengeMatchEndScene>(*this));
  Config::OnGameMaxInning(Match::kRegulationInnings);
  // Never returns to the `MatchStart` page: after a match that could not be loaded, it would start that match again.
  sceneMgr.Change(AppScene::Inst().subSceneType == ToInt(MatchResult) ? MatchResult : Main, true);
}

void ChallengeScene::OnMatchStart() {
  GameData::OnMatchMode(Match::GameMode::Challenge);
  GameData::matchDataMgr->moduleType = GetModuleType(GameData::matchDataMgr->playType);
  AppScene::Load(SceneType::GamePlayScene);
  AppSound::StopBGMSound();
}
