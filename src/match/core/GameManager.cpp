/*
 * Builds one match, steps it and takes it down again, and answers what kind of match it is.
 * `Initialize` fills the match data and the teams first, because the later parts build on them.
 * After that `UpdateFrame` handles the drawn frame and taps, while `UpdateFixedStep` moves ball,
 * players and umpire's calls; both do nothing but halt time while the match is stopped. The
 * questions about the kind of match all derive from the current module, so their answers can
 * change when `ChangeModule` is called.
 */
#include "match/core/GameManager.h"

#include "app/frame/GameSetting.h"
#include "engine/scene/World.h"
#include "engine/services/Platform.h"
#include "engine/ui/Input.h"
#include "match/actors/PlayerAnimatorParameterManager.h"
#include "match/actors/PlayerManager.h"
#include "match/actors/ResourceCacheManager.h"
#include "match/camera/GameCamera.h"
#include "match/computer/AIPlayerFunction.h"
#include "match/core/DataManager.h"
#include "match/core/GameForceSystem.h"
#include "match/core/GameKeeper.h"
#include "match/core/GameSituation.h"
#include "match/core/MatchChangeManager.h"
#include "match/core/Team.h"
#include "match/core/TeamManager.h"
#include "match/core/Utility.h"
#include "match/core/skills/SkillCasting.h"
#include "match/core/skills/TeamAbilityCasting.h"
#include "match/fielding/DefenseAIManager.h"
#include "match/modules/GameModule.h"
#include "match/physics/BallManager.h"
#include "match/presentation/audio/CommentaryManager.h"
#include "match/presentation/audio/GameSound.h"
#include "match/presentation/audio/GameSoundCheerCasting.h"
#include "match/presentation/effects/EffectManager.h"
#include "match/records/GameRecorder.h"
#include "match/stadium/StadiumManager.h"

namespace Match {
namespace {

constexpr float kSecondsBetweenSkips = 1;

template <class T>
bool IsOneOf(T value, std::initializer_list<T> values) {
  return Contains(values, value);
}

}  // namespace

// The public references of `GameManager` point into this object, so it has to live as long as the
// manager does.
struct GameManager::Members {
  GameInfo gameInfo;
  GameModule gameModule;
  GameModuleUI gameModuleUI;
  GameSound gameSound;
  GameCamera gameCamera;
  GameRecorder gameRecorder;
  GameSituation gameSituation, sendSituation;
  GameForceSystem gameForce;
  CommentaryManager commentaryMgr;
  BallManager ballMgr;
  PlayerManager playerMgr;
  AIPlayerFunction aiPlayerFunc;
  DefenseAIManager defenseAIMgr;
  ResourceCacheManager resourceCacheMgr;
  StadiumManager stadiumMgr;
  MatchChangeManager changeMgr;
  SkillCasting skillCasting;
  SkillCacheData skillCache;
  GameSoundCheerCasting cheerCasting;
  TeamAbilityCasting teamAbilityCasting;
};

// `members` is declared before the references and is therefore constructed first; moving it below
// them in the class would bind them to an object that does not exist yet. The away team starts as
// the attacking side.
GameManager::GameManager()
    : members(std::make_unique<Members>()),
      gameInfo(members->gameInfo),
      gameModule(members->gameModule),
      gameModuleUI(members->gameModuleUI),
      gameSound(members->gameSound),
      gameCamera(members->gameCamera),
      gameRecorder(members->gameRecorder),
      gameSituation(members->gameSituation),
      sendSituation(members->sendSituation),
      gameForce(members->gameForce),
      commentaryMgr(members->commentaryMgr),
      ballMgr(members->ballMgr),
      playerMgr(members->playerMgr),
      aiPlayerFunc(members->aiPlayerFunc),
      defenseAIMgr(members->defenseAIMgr),
      resourceCacheMgr(members->resourceCacheMgr),
      stadiumMgr(members->stadiumMgr),
      changeMgr(members->changeMgr),
      skillCasting(members->skillCasting),
      skillCache(members->skillCache),
      cheerCasting(members->cheerCasting),
      teamAbilityCasting(members->teamAbilityCasting),
      awayTeam(MakePtr<Team>()),
      homeTeam(MakePtr<Team>()),
      attackTeam(awayTeam),
      defenseTeam(homeTeam) {}

// Defined here because `unique_ptr` can delete `Members` only where that type is complete.
GameManager::~GameManager() = default;

GameInfo& GameManager::EditInfo() { return members->gameInfo; }

// Returns false if the innings do not fit or a team is absent or fails to initialize. In that case
// the parts below are not initialized and no keeper is made.
bool GameManager::Initialize(DataManager& dataMgr, bool simulator) {
  playCount = dataMgr.playCount;
  EditInfo().Reset(dataMgr.setInfo);
  EditInfo().ResetHoldCount();
  // A match that starts in inning 4 with a `gameMaxInning` of 3 is refused. The start may also not
  // lie beyond the regulation innings, even if the maximum allows extra ones.
  if (dataMgr.setInfo.startInning() > std::min(kRegulationInnings, dataMgr.setInfo.gameMaxInning)) {
    Log::Error("[MATCH] the rules leave no inning to play");
    return false;
  }
  for (FieldType side : {FieldType::Away, FieldType::Home}) {
    Ptr<TeamInfo> info = dataMgr.teamMgr->GetTeam(side);
    if (!info) Log::Error("[MATCH] there is no {0} team", side);
    if (!info || !GetTeam(side).Initialize(info)) return false;
  }

  if (!simulator) {
    if (Platform::Inst().hasWindow()) gameSound.Initialize();
    gameCamera.Initialize();
    resourceCacheMgr.Initialize(false);
    ballMgr.Initialize();
    defenseAIMgr.Initialize();
    stadiumMgr.Initialize(false);
    // The scene may have no effect manager, so each use has to test the pointer.
    effectMgr = World::Inst().Find<EffectManager>();
    if (effectMgr) effectMgr->Initialize();
  }
  playerMgr.Initialize(simulator);
  gameRecorder.Initialize(*this);
  gameInterface.Initialize();
  gameSituation.Initialize();
  sendSituation.Initialize();

  if (!IsOneOf(dataMgr.gameMode, {GameMode::None, GameMode::Tutorial, GameMode::Editor})) {
    // The keeper's constructor reads `userCode` from both teams, so it is made only after they
    // have been initialized.
    gameKeeper = MakePtr<GameKeeper>(*this);
  }
  gameMission = dataMgr.gameMission;
  // Taps in the first second of the match skip nothing.
  skipGuard = kSecondsBetweenSkips;
  SetPanelty(dataMgr.isPanelty);
  Utility::CalcStrikeZone();
  return true;
}

// Also runs after a simulated match, so it calls `Destroy` on parts whose `Initialize` was left
// out, such as the camera and the stadium.
void GameManager::Destroy() {
  gameInterface.OnCancleModuleChange();
  if (gameModule.curModule) gameModule.curModule->Destroy();
  gameMission = nullptr;
  // The member is already null while `Clear` runs. `Clear` reads the length of `gameSituation`, so
  // it has to come before that is destroyed.
  if (gameKeeper) std::exchange(gameKeeper, nullptr)->Clear();
  gameSituation.Destroy();
  sendSituation.Destroy();
  gameRecorder.Destroy();
  gameCamera.Destroy();
  gameSound.Destroy();
  resourceCacheMgr.Destroy();
  stadiumMgr.Destory();
  changeMgr.Destroy();
  if (effectMgr) effectMgr->Destroy();
  playerMgr.Destoy();
}

void GameManager::UpdateFrame() {
  if (isGameStop()) {
    // Neither update raises the scale again; the code that resumes the match has to do it.
    Time::scale = 0;
    return;
  }
  ballMgr.Update();
  commentaryMgr.Update();
  gameState.UpdateFrame();
  SkipUpdate();
}

void GameManager::SkipUpdate() {
  // Taps during the countdown are dropped, not remembered. The frame that takes the guard below
  // zero still ignores input; the next one reads it.
  if (skipGuard >= 0) {
    skipGuard -= Time::delta;
    return;
  }
  // Only a touch that begins in this frame counts, so a finger held down does not skip again and
  // again.
  bool isTapped = FindIf(Input::touches(), [](const Touch& touch) { return touch.phase == TouchPhase::Began; });
  // A tap that finds nothing to skip leaves the guard expired, and the next tap is tried at once.
  if (isTapped && gameInterface.OnSkip()) skipGuard = kSecondsBetweenSkips;
}

// The ball moves before the players and the fielders' AI, so they react to its place in this step.
// The state is updated after the late call, and the camera follows last.
void GameManager::UpdateFixedStep() {
  if (isGameStop()) {
    Time::scale = 0;
    return;
  }
  ballMgr.FixedUpdate();
  playerMgr.UpdateFixedStep();
  defenseAIMgr.Update();
  playerMgr.UpdateRunner();
  // The countdown runs only while a call is waiting. A call due in 0.05 seconds with steps of 0.02
  // is made in the third step.
  if (lateCall && (untilLateCall -= Time::fixedDelta) <= 0) MakeLateCall();
  gameState.UpdateFixedStep();
  gameCamera.UpdateFixedStep();
}

// There is one function for each event type: a second registration replaces the first. A type
// outside the array is ignored.
void GameManager::SetOnAnimatorEventFunction(AnimatorEventType type, Callback<Player&> dele) {
  if (HasIndex(m_AnimatorEvent, type)) At(m_AnimatorEvent, type) = std::move(dele);
}

void GameManager::OnAnimatorEvent(AnimatorEventType type, Player& player) { AtOrEmpty(m_AnimatorEvent, type)(player); }

static void TakeStance(PlayerManager& playerMgr, Player& batter) {
  // The next batter may still be walking to the plate.
  if (!batter.parameter || !batter.isBatter()) return;
  playerMgr.SetAtkSituation(batter.playerRole, 0, 0, false);
  // The pose follows the animator's own flag, so a batter who has squared to bunt goes on bunting.
  bool isBunting = batter.parameter->GetParameterBOOL(E_PARAMETER_ATTACKER::bBunt);
  batter.PlayAnimationState(isBunting ? "ATTACKER.BATTER.B_BUNT.START" : "ATTACKER.BATTER.B_HIT_WAIT.HIT_WAIT");
}

void GameManager::SetGameState(StateType type, bool force) {
  using enum StateType;
  // An inning change is always closed before another state begins, even if the caller forgets it.
  // The inner call asks for `ChangeInningEnd` itself, so it does not recurse any further.
  if (GetGameState() == ChangeInning && type != ChangeInningEnd) SetGameState(ChangeInningEnd, true);
  if (IsOneOf(type, {PlayerStatusView, PitchAndSteal, ThrowStart}) && playType() != PlayType::Relay) {
    if (Ref<Player> batter = attackTeam->curBatter()) TakeStance(playerMgr, *batter);
  }
  gameState.SetState(type, force);
}

void GameManager::ChangeModule(PlayModuleType type, bool force) {
  gameModule.Change(type, force);
  // The interface gets the module that is current now, not `type`. If the change has to wait, the
  // interface thus stays with the old module.
  gameModuleUI.Change(curModuleType(), force);
}

using enum PlayModuleType;

PlayModuleType GameManager::curModuleType() const {
  // `Max` stands for no module. All the questions below then answer false, and `playType` gives
  // `Play`.
  return gameModule.curModule ? gameModule.curModule->GetModuleType() : Max;
}

PlayType GameManager::playType() const {
  // `ChallengeAI` counts as a relay here, although `isViewGame` is also true for it.
  if (isAIGame()) return PlayType::Relay;
  return IsOneOf(curModuleType(), {SingleView, NetworkView}) ? PlayType::View : PlayType::Play;
}

bool GameManager::isNetworkGame() const { return IsOneOf(curModuleType(), {Network, NetworkView}); }
bool GameManager::isAIGame() const { return isRelay() || curModuleType() == ChallengeAI; }
bool GameManager::isRelay() const { return IsOneOf(curModuleType(), {SingleAI, NetworkAI}); }
bool GameManager::isViewGame() const { return IsOneOf(curModuleType(), {SingleView, NetworkView, ChallengeAI}); }
bool GameManager::isChallenge() const { return IsOneOf(curModuleType(), {Challenge, ChallengeAI}); }

bool GameManager::isLocalGame() const {
  // `NetworkAI` is local, while `Network` and `NetworkView` are not. The tutorial and both home
  // run modes are missing too; `isPlayedHere` adds the tutorial.
  return IsOneOf(curModuleType(), {Single, SingleAI, SingleView, NetworkAI, TurnVersus, Challenge, ChallengeAI});
}

bool GameManager::isManualGame() const {
  // These groups overlap: `ChallengeAI` is manual, local, a view game and an AI game at once, so
  // one answer does not exclude another.
  return IsOneOf(curModuleType(),
                 {Single, Network, TurnVersus, Tutorial, HomerunDerby, HomerunMode, Challenge, ChallengeAI});
}

bool GameManager::isAutoTracking() const { return GameSetting::IsPlayOptionAutoTracking; }
bool GameManager::isCatcherLead() const { return GameSetting::IsPlayOptionCatcherLead; }
// Throwing and running obey the user's option only in a local game; tracking and the catcher's
// lead obey it in every kind.
bool GameManager::isAutoThrow() const { return GameSetting::IsPlayOptionAutoThrow && isLocalGame(); }
bool GameManager::isAutoRunning() const { return GameSetting::IsPlayOptionAutoRunning && isLocalGame(); }

}  // namespace Match
