/*
 * Registers the sub-scenes around a turn and leads into the match itself. `OnStart` drops the
 * stored match details, asks the server for the user's records and then shows the result or the
 * lobby, depending on the number left in `AppScene`. `OnMatchStart` sets that number for the next
 * opening, chooses the match mode and loads the play scene.
 */
#include "modes/turnversus/scene/TurnVersusScene.h"

#include "app/frame/Config.h"
#include "app/sound/AppSound.h"
#include "engine/layout/Template.h"
#include "engine/scene/World.h"
#include "engine/services/Platform.h"
#include "match/core/GameData.h"
#include "modes/turnversus/TurnVersusManager.h"
#include "modes/turnversus/lobby/TurnVersusMain.h"
#include "modes/turnversus/lobby/TurnVersusStart.h"
#include "modes/turnversus/messages/TurnVersusMessages.h"
#include "modes/turnversus/result/TurnVersusResult.h"
#include "modes/turnversus/tables/TurnVersusDefineTBL.h"

SCENE("TurnVersusScene", TurnVersusScene)

using enum TurnVersusSubScene::Type;

void TurnVersusScene::OnStart() {
  Open(UI::TurnVersusScene, "TurnVersus/TurnVersusSceneUI");
  Platform::Inst().SetNeverSleep(true);
  sceneMgr.Add(Main, MakePtr<TurnVersusMain>(*this));
  sceneMgr.Add(MatchStart, MakePtr<TurnVersusStart>(*this));
  sceneMgr.Add(MatchResult, MakePtr<TurnVersusResult>(*this));
  // Passes on 0 if the table's line is too short.
  Config::OnGameMaxInning(TurnVersusDefineTBL::GetData(TurnVersusDefineTBL::Type::ExtentionInningCount));
  TurnVersusManager::Inst().matchInfoExList.clear();
  Net::GProtocol::OnSend_R_TURNVERSUS_USER_INFO();
  // Needs the sub-scenes added above. Any number other than that of `MatchResult` opens the lobby.
  StateChange(AppScene::Inst().subSceneType == ToInt(MatchResult) ? MatchResult : Main);
}

void TurnVersusScene::OnMatchStart() {
  // After the match, this scene is to open with the lobby.
  AppScene::Change(ToInt(Main));
  GameData::OnMatchMode(Match::GameMode::TurnVersus);
  AppScene::Load(SceneType::GamePlayScene);
  AppSound::StopBGMSound();
}
