#include "match/modules/SingleAIPlayModule.h"

#include "app/frame/GameSetting.h"
#include "engine/scene/Object.h"
#include "league/GameGlobal.h"
#include "match/actors/PlayerAnimatorParameterManager.h"
#include "match/actors/PlayerManager.h"
#include "match/camera/GameCamera.h"
#include "match/core/GameKeeper.h"
#include "match/core/GameUtil.h"
#include "match/core/Team.h"
#include "match/core/tables/GameSpeedTBL.h"
#include "match/fielding/DefenseAIManager.h"
#include "match/physics/BallManager.h"
#include "match/presentation/audio/GameSound.h"
#include "match/records/GameRecorder.h"

namespace Match {

void SingleAIPlayModule::Initialize() { LetComputerPlay(PlayType::Simul); }

void SingleAIPlayModule::LetComputerPlay(PlayType playType) {
  attackTeam().controlType = defenseTeam().controlType = ControlType::AI;
  if (gameMgr.GetGameState() == StateType::None) gameMgr.SetGameState(StateType::MatchInfo);
  gameCamera.SetLock(false);
  gameCamera.ActiveCamera(CameraType::SingleAIPlayCamera, false, nullptr);
  gameInfo.simulaionSpeed = GameSetting::simulGameSpeed;
  if (GetModuleType() == PlayModuleType::SingleAI && gameInfo.rules.playStyle == PlayPart::All) {
    GameKeeper::OnSend_INGAME_PLAYTYPE(playType);
  }
}

float SingleAIPlayModule::CalcTimeScale(StateType state) const {
  constexpr float kIntroSpeed = 1.25f;
  if (state >= StateType::MatchInfo && state <= StateType::DefenseLineupInfo) return kIntroSpeed;
  return GameSpeedTBL::GetData(gameInfo.simulaionSpeed == 0 ? GameSpeedType::SimulationDefaultSpeed
                                                            : GameSpeedType::SimulationSlowSpeed);
}

void SingleAIPlayModule::OverlookTheField() {
  gameCamera.ActiveCamera(CameraType::SingleAIPlayCamera, false, nullptr);
  gameCamera.SetLock(true);
}

void SingleAIPlayModule::OnEnterBatterAdmission() {
  OverlookTheField();
  playerMgr.CreateBatter();
  GameRecorder::OnEnterAtBat(batter(), pitcher());
  RefreshSkills();
  gameInterface.OnReset();
  gameInterface.RefreshPlayerStatus();
  gameInterface.RefreshPlayerRecord();
}

void SingleAIPlayModule::OnEnterPitchAndSteal() {
  OverlookTheField();
  if (gameMgr.CheckPlayerChange()) return timer.SetActive(false);
  playerMgr.ActiveSetItemEffect(/*bActive*/ false, /*bPlay*/ true, /*bEnd*/ false);
  gameInterface.RefreshPlayerRecord();
  RefreshSkills();
  gameMgr.CalcAIPitchAndSteal();
  ballMgr.CatchTheBall(pitcher().playerThrowHand);
}

void SingleAIPlayModule::OnUpdatePitchAndSteal() {
  if (timer.Active()) gameMgr.SetGameState(StateType::ThrowWait);
}

void SingleAIPlayModule::OnEnterThrowStart() {
  pitcher().parameter->SetParameterBOOL(E_PARAMETER_DEFENDER::bPitcherThrow, true);
  if (!defenseAIMgr.SIMULATION_TIME_BASE()) playerMgr.ActiveSteal(false);
}

void SingleAIPlayModule::OnEnterThrow() {
  ballMgr.SetBallType(BallType::PitchBall);
  gameSound.PlaySound(EffectSoundType::PitchBall);
  GameUtil::aiSimulPitchStart = pitcher().playerThrowHand->position();
  if (gameInfo.swing.aiBunt) gameInterface.OnPressBunt(gameInfo.swing.buntType);
  pitcher().IncPitchCount(1);
}

void SingleAIPlayModule::OnUpdateThrow() {
  if (ballMgr.splineBall.isInitialized() && ballMgr.pitchRatio < 1) {
    MovePitch();
  } else if (!gameInfo.isHit) {
    if (ballMgr.ballType == BallType::PitchBall) ballMgr.DestroyBall();
    gameMgr.SetGameState(StateType::ThrowEnd);
  }
  ActWhenDue();
}

void SingleAIPlayModule::ActWhenDue() {
  float headStart = gameInfo.swing.aiSwing ? GameGlobal::hitMotionTime : GameGlobal::buntTiming;
  bool isDue = (timer.Time + headStart) / gameInfo.pitch.ballSpeed > gameInfo.swing.hitRatio || ballMgr.pitchRatio >= 1;
  if (!isDue) return;
  if (std::exchange(gameInfo.swing.aiSwing, false)) return gameInterface.OnSwing(true);
  if (std::exchange(gameInfo.swing.aiBunt, false)) gameInterface.OnBunt(true);
}

}  // namespace Match
