#include "match/core/GameInterface.h"

#include "app/frame/GameSetting.h"
#include "engine/ui/Input.h"
#include "league/GameGlobal.h"
#include "match/actors/Judge.h"
#include "match/actors/PlayerManager.h"
#include "match/camera/GameCamera.h"
#include "match/core/DataManager.h"
#include "match/core/GameManager.h"
#include "match/core/Instance.h"
#include "match/core/Team.h"
#include "match/fielding/DefenseAIManager.h"
#include "match/live/MatchProtocol.h"
#include "match/modules/GameModule.h"
#include "match/modules/homerun/HRDerby.h"
#include "match/physics/BallManager.h"
#include "match/presentation/audio/GameSound.h"
#include "match/running/AttackAIManager.h"

namespace Match {
namespace {

/// A tap in the state `from` leads on to the state `to`. If `liveReport` is set and two phones share the match, the tap
/// is only reported to the server, whose answer then moves both on.
struct Skip {
  StateType from, to;
  MatchStatus liveReport = MatchStatus::Max;
};

constexpr Skip kSkips[] = {
    {StateType::MatchInfo, StateType::AttackLineupInfo},
    {StateType::AttackLineupInfo, StateType::DefenseLineupInfo},
    {StateType::DefenseLineupInfo, StateType::PitcherAdmission, MatchStatus::IntroComplete},
    {StateType::PitcherAdmission, StateType::BatterAdmission},
    {StateType::BatterAdmission, StateType::PlayerStatusView},
    {StateType::PlayerStatusView, StateType::PitchAndSteal, MatchStatus::BatterAdmissionComplete},
    {StateType::HomeRun, StateType::Score, MatchStatus::InPlayEnd},
    {StateType::ChangeInning, StateType::ChangeInningEnd},
    {StateType::ChangePlayer, StateType::PlayerStatusView, MatchStatus::ChangePlayerComplete},
};

std::optional<Skip> FindSkip(const GameManager& match) {
  using enum StateType;
  StateType state = match.GetGameState();
  if (match.isHomerunDerby()) return state == MatchInfo ? std::optional(Skip{state, PitchAndSteal}) : std::nullopt;
  if (match.isHomerunMode()) return state == GameEnd ? std::optional(Skip{state, GameExit}) : std::nullopt;
  if (match.isAIGame() && state > DefenseLineupInfo) return {};
  if (match.isTurnVersus() && state == MatchInfo && Instance::dataMgr->isContinuGame()) {
    return Skip{state, PlayerStatusView};
  }
  const Skip* skip = FindIf(kSkips, [&](const Skip& each) { return each.from == state; });
  return skip ? std::optional(*skip) : std::nullopt;
}

/// True while the match waits for the user to choose a pitch: then it can change at once, for example from playing to
/// watching.
bool IsAtRest(const GameManager& match) {
  return match.GetGameState() == StateType::PitchAndSteal && match.GetNextGameState() == StateType::None &&
         !match.isAIGame();
}

bool IsChangePending(const GameManager& match) { return match.gameModule.nextModuleType != match.curModuleType(); }

void TakeEveryHalf(GameManager& match) {
  const SetInfo& rules = match.gameInfo.rules;
  if (!IsChangePending(match)) match.gameModule.agreed = {rules.playStyle, rules.passInning};
  match.EditInfo().SetPlayStyle_All();
}

void ForEachPlayer(const GameManager& match, void (*visit)(Player&)) {
  for (const Ptr<Team>& team : {match.attackTeam, match.defenseTeam}) {
    for (std::span players : {std::span<const Ptr<Player>>(team->batters), {team->pitchers}}) {
      for (const Ptr<Player>& player : players) {
        if (player) visit(*player);
      }
    }
  }
}

}  // namespace

bool GameInterface::OnSkip() {
  std::optional<Skip> skip = FindSkip(gameMgr);
  // A tap does not redirect a match that is already about to change its state, as for a substitution.
  if (!skip || gameMgr.GetNextGameState() != StateType::None) return true;
  if (skip->from == StateType::PlayerStatusView && Input::IsOverUI()) return false;
  // While a substitution waits for the server's answer, the batter is not at the plate yet, and the tap does nothing.
  if (skip->from == StateType::BatterAdmission && !gameMgr.attackTeam->curBatter()->isBatter()) return true;

  bool waitsForServer = gameMgr.isNetworkGame() && skip->liveReport != MatchStatus::Max;
  if (waitsForServer) Instance::matchProtocol->OnSend_N_MATCH_STATUS(skip->liveReport);
  if (gameMgr.isNetworkGame()) ExeDelegate(UIEvent::OnGameMessage);
  if (!waitsForServer) gameMgr.SetGameState(skip->to);
  return true;
}

void GameInterface::OnTime(bool bPause, bool bSoundStop) {
  gameMgr.EditInfo().isGameStop = bPause;
  if (bPause && bSoundStop) return gameMgr.gameSound.Pause();
  Time::scale = GameGlobal::timeScale;
  gameMgr.gameSound.UnPause();
}

void GameInterface::OnChangePlayer() {
  gameMgr.EditInfo().isMyPause = true;
  if (gameMgr.isNetworkGame()) {
    Instance::matchProtocol->OnSend_N_MATCH_PAUSE(true, /*bDecease*/ true);
    gameMgr.gameSound.PlaySound(EffectSoundType::CallTime);
  }
  gameMgr.SetGameState(StateType::Pause);
}

void GameInterface::OnChangePlayerCancel() {
  gameMgr.EditInfo().isMyPause = false;
  if (gameMgr.isNetworkGame()) return Instance::matchProtocol->OnSend_N_MATCH_PAUSE(false);
  gameMgr.SetGameState(StateType::PitchAndSteal);
}

void GameInterface::OnChangePlayerMeToo() {
  if (gameMgr.isNetworkGame()) Instance::matchProtocol->OnSend_N_MATCH_PAUSE(true);
}

void GameInterface::OnChangePlayerComplete(const ChangeList& changeList) {
  gameMgr.EditInfo().isMyPause = false;
  if (!gameMgr.isNetworkGame()) return gameMgr.ReportPlayerChange(gameMgr.userTeam(), changeList);
  Instance::matchProtocol->OnSend_N_MATCH_PLAYER_CHANGE(gameMgr.awayTeam->isMyTeam(), changeList);
}

void GameInterface::OnMatchRestart() {
  if (gameMgr.RestartMatch()) gameMgr.SetGameState(StateType::BatterAdmission, true);
}

void GameInterface::OnReset() {
  PlayerManager& players = gameMgr.playerMgr;
  gameMgr.defenseAIMgr.Reset();
  players.runnerMgr->Reset();
  gameMgr.ballMgr.Reset();
  for (int role = ToInt(kFielderRoles.front()); role <= ToInt(kRunnerRoles.back()); ++role) {
    if (Ref<Player> player = players.GetPlayer(E_PLAYER_POSITION(role))) {
      player->Reset();
      players.ResetPosition(*player);
    }
  }
  gameMgr.AdjustDefenseFormation();
  for (auto role : kUmpireRoles) {
    if (auto umpire = players.GetJudge(role)) umpire->Reset(false);
  }
}

void GameInterface::RefreshPlayerStatus() {
  ForEachPlayer(gameMgr, [](Player& player) { player.playerStatus->RefreshStatus(); });
}

void GameInterface::RefreshPlayerRecord() {
  ForEachPlayer(gameMgr, [](Player& player) { player.recorder->RefreshTotalReocrd(); });
}

void GameInterface::OnViewMode(bool setPlayStyle) {
  if (setPlayStyle) TakeEveryHalf(gameMgr);
  if (!gameMgr.isLocalGame()) return gameMgr.ChangeModule(PlayModuleType::NetworkView, false);
  gameMgr.ChangeModule(PlayModuleType::SingleView, IsAtRest(gameMgr));
}

void GameInterface::OnManualMode(bool setPlayStyle) {
  if (setPlayStyle) TakeEveryHalf(gameMgr);
  if (gameMgr.isLocalGame()) return gameMgr.ChangeModule(PlayModuleType::Single, false);
  if (!isPanelty()) gameMgr.ChangeModule(PlayModuleType::Network, false);
}

void GameInterface::OnSimulataionMode(bool setPlayStyle) {
  if (setPlayStyle) TakeEveryHalf(gameMgr);
  ExeDelegate(UIEvent::OnChangeSimulation);
  if (!gameMgr.isLocalGame()) return;
  RefreshPlayerStatus();
  gameMgr.ChangeModule(PlayModuleType::SingleAI, IsAtRest(gameMgr));
}

void GameInterface::OnCancleModuleChange() {
  GameModule& module = gameMgr.gameModule;
  if (IsChangePending(gameMgr) && module.agreed) {
    gameMgr.EditInfo().rules.playStyle = module.agreed->playStyle;
    gameMgr.EditInfo().rules.passInning = module.agreed->passInning;
  }
  module.SetNextModule(gameMgr.curModuleType());
}

void GameInterface::OnSimulationSpeed() {
  int& speed = gameMgr.EditInfo().simulaionSpeed;
  speed = speed == 0 ? 1 : 0;
  GameSetting::UpdateSetting(SettingType::SimulGameSpeed, speed);
}

void GameInterface::OnViewCamChange() {
  GameCamera& camera = gameMgr.gameCamera;
  if (gameMgr.isViewGame()) {
    camera.NextViewCamera();
    return;
  }
  if (gameMgr.attackTeam->isMyTeam()) {
    camera.NextBatterCamera(gameMgr.attackTeam->curBatter()->isLeftHand);
  } else {
    camera.NextPitcherCamera();
  }
  OnResizeStrikeZone();
}

void GameInterface::OnAdjustOption() {
  ExeDelegate(UIEvent::OnAdjustOption);
  if (gameMgr.GetGameState() != StateType::PitchAndSteal) return;
  gameMgr.OnSelectPitchType();
  gameMgr.CalcAIPitchIndicatorPos();
}

void GameInterface::OnSendEmoticon(int ID, bool isAttackTeam) {
  Instance::matchProtocol->OnSend_N_MATCH_EMOTICON(ID, isAttackTeam);
}

void GameInterface::OnShield() {
  Instance::dataMgr->hrDerby->hrInfo.DecShieldCount();
  ExeDelegate(UIEvent::OnShield);
}

void GameInterface::OnBurningStart() {
  gameMgr.gameSound.PlaySound(EffectSoundType::BurningCrowd);
  ExeDelegate(UIEvent::OnBurningStart);
}

void GameInterface::OnGamePause() const { ExeDelegate(UIEvent::OnGamePause); }
void GameInterface::OnRefreshScoreBoard() const { ExeDelegate(UIEvent::OnRefreshScoreBoard); }
void GameInterface::OnRefreshFormShift() const { ExeDelegate(UIEvent::OnRefreshFormShift); }
void GameInterface::OnResizeStrikeZone() const { ExeDelegate(UIEvent::OnResizeStrikeZone); }
void GameInterface::OnSpecialBall(int ballID) const { ExeDelegate(UIEvent::OnSpecialBall, ballID); }
void GameInterface::OnStartTime(int seconds) const { ExeDelegate(UIEvent::OnStartTime, seconds); }
void GameInterface::OnBullsEye(bool isL, bool isC, bool isR) const { ExeDelegate(UIEvent::OnBullsEye, isL, isC, isR); }
void GameInterface::OnStadiumHR(bool isL, bool isC, bool isR) const {
  ExeDelegate(UIEvent::OnStadiumHR, isL, isC, isR);
}

void GameInterface::OnGameEnd(GameMode mode, PlayModuleType module) const {
  ExeDelegate(UIEvent::OnGameEnd, mode, module);
}

void GameInterface::OnGameExit(GameMode mode, PlayModuleType module) const {
  ExeDelegate(UIEvent::OnGameExit, mode, module);
}

void GameInterface::OnPlayerChange(const ChangeList& changeList) const {
  ExeDelegate(UIEvent::OnPlayerChange, changeList);
}

void GameInterface::OnTurnResult(TurnResult result, Ref<Player> player) const {
  ExeDelegate(UIEvent::OnTurnResult, result, player);
}

void GameInterface::OnShowEmoticon(int ID, bool isAttackTeam) const {
  ExeDelegate(UIEvent::OnShowEmoticon, ID, isAttackTeam);
}

void GameInterface::OnShowExclamationError(Ref<Player> player) const {
  if (player) ExeDelegate(UIEvent::OnShowError, player, ErrorMark::Exclamation, !player->isPitcher());
}

void GameInterface::OnShowQuestionError(Ref<Player> player) const {
  if (player) ExeDelegate(UIEvent::OnShowError, player, ErrorMark::Question, !player->isPitcher());
}

void GameInterface::OnHRResult(HRGameResult result, int value, int subValue, int rate) const {
  ExeDelegate(UIEvent::OnHRHitResult, result, value, subValue, rate);
}

}  // namespace Match
