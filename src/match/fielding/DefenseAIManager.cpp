#include "match/core/DataManager.h"
#include "match/core/Instance.h"
#include "match/core/Team.h"
#include "match/fielding/Shorthand.h"
#include "match/fielding/tables/DefenseFormationTBL.h"

using namespace Fielding;
using Match::PlayModuleType;

namespace {

/// In seconds. A tagger takes `kBallOnGround` to bring the ball down in front of the base. He reaches out for the
/// runner `kTagLead` before the runner arrives.
constexpr float kBallOnGround = 0.2f, kTagLead = 0.16f;

}  // namespace

DefenseAIManager::DefenseAIManager() : ballCalculator(std::make_unique<BallPhysics>()) {}
DefenseAIManager::~DefenseAIManager() = default;

Match::GameManager& DefenseAIManager::gameMgr() { return *Match::Instance::gameMgr; }
BallManager& DefenseAIManager::ballMgr() { return gameMgr().ballMgr; }
PlayerManager& DefenseAIManager::playerMgr() { return gameMgr().playerMgr; }

bool DefenseAIManager::SIMULATION_TIME_BASE() const { return Game().isRelay(); }

void DefenseAIManager::Initialize() { Reset(); }

void DefenseAIManager::Reset() {
  CurTime = 0;
  static_cast<FieldingPlay&>(*this) = {};
  for (DefenseAI* fielder : Fielders()) fielder->Reset();
}

void DefenseAIManager::SetDefensePlayer() {
  bool isHomerunContest =
      IsAnyOf(Match::Instance::dataMgr->moduleType, PlayModuleType::HomerunDerby, PlayModuleType::HomerunMode);
  for (Role role : Match::kFielderRoles) {
    Ref<Match::Player> player = playerMgr().GetPlayer(role);
    Ref<DefenseAI>& fielder = At(m_DefensePlayerList, ToInt(role) - 1) = player ? player->aiDefense() : nullptr;
    if (!fielder) continue;
    fielder->SetDefenseManager(*this);
    if (isHomerunContest && role != ePP_P) player->SetActive(false);
  }
}

void DefenseAIManager::SetFormation(int formationGroupID, bool bHomerunFormation) {
  int stadium = Match::Instance::dataMgr->setInfo.stadiumID;
  const FormationData* formation = DefenseFormationTBL::GetFormationData_ByGroupID(stadium, formationGroupID);
  if (!formation) return;
  for (DefenseAI* fielder : Fielders(ePP_P, bHomerunFormation ? ePP_SS : ePP_RF)) {
    Role role = fielder->role();
    Vec3 place = At(formation->position, ToInt(role) - 1);
    if (role == ePP_P) place.y = Match::Utility::kMound.y;
    if (role == ePP_1B && formation->runner1B && playerMgr().GetPlayer(ePP_RUNNER_1B)) place = formation->positionFB;
    if (role == ePP_3B && formation->runner3B && playerMgr().GetPlayer(ePP_RUNNER_3B)) place = formation->positionTB;
    // Otherwise the fielder would go on running to where the last ball has sent him.
    if (bHomerunFormation) fielder->SetAction(DEFENSE_ACTION::eDR_NONE);
    fielder->m_Player->ReturnTo(place, true);
    fielder->m_Player->LookAt(Vec3{0});
  }
}

void DefenseAIManager::SetPlay(bool bPlay) {
  Play = bPlay;
  for (DefenseAI* fielder : Fielders()) fielder->SetPlay(bPlay);
}

void DefenseAIManager::OnRunToBase(bool isToTag) {
  CatchType = isToTag ? BALL_CATCH_TYPE::BaseStep_Tag : BALL_CATCH_TYPE::BaseStep;
  ThrowTargetPlayer = ePP_NONE;
}

void DefenseAIManager::SetSimulThrowCheckTimer(bool bFlag) {
  GlobalTime = pitchClock.m_fSimul_PitcherThrowCheckTimer = 0;
  pitchClock.m_bSimul_OnPitcherThrowCheckTimer = bFlag;
}

void DefenseAIManager::Update() {
  GlobalTime += Time::delta;
  if (pitchClock.m_bSimul_OnPitcherThrowCheckTimer) pitchClock.m_fSimul_PitcherThrowCheckTimer += Time::delta;
  if (!Play) return;

  UpdateBaseTag();
  CurTime += Time::delta;
  UpdateRecheck();
  UpdateThrowOrder();
  if (SIMULATION_TIME_BASE()) UpdateClockDrivenPlay();
  for (DefenseAI* fielder : Fielders()) fielder->UpdateMove();
}

void DefenseAIManager::UpdateRecheck() {
  if (!lookBack.Recheck_Throw) return;
  if (CurTime < lookBack.m_fRecheck_ThrowTime &&
      GetBaseAheadRunner(lookBack.RechekcTargetBase) == lookBack.RecheckTargetRunner)
    return;
  // The fielder has held the ball to watch a runner. This ends the wait, even if the runner has turned back before the
  // time was up. Otherwise `MakeDefenseSenario_ThrowBall` would decide to go on waiting.
  lookBack.m_fRecheck_ThrowTime = CurTime;
  MakeDefenseSenario_ThrowBall();
  lookBack = {};
}

void DefenseAIManager::UpdateThrowOrder() {
  Ref<DefenseAI> thrower = holder();
  if (!holderOrder.m_bSwitchThrowAction || CurTime < holderOrder.ThrowActionStartTime || !thrower) return;
  holderOrder.m_bSwitchThrowAction = false;
  thrower->PushThrowAction(holderOrder.m_PacketThrowAction, holderOrder.m_vPacketThrowTargetPos,
                           holderOrder.m_PacketThrowTargetBase, holderOrder.m_fPacketThrowStartTime);

  Ref<DefenseAI> cover = GetDefensePlayer(carry.BaseCoverGiveUpPlayer);
  if (cover && IsAnyOf(holderOrder.m_PacketThrowAction, eDR_BASE_RUN_AND_TAG, eDR_BASE_RUN_AND_STEP, eDR_BASE_STEP)) {
    cover->AssignBase(Base::None);
    cover->ForceNextAction({});
    cover->SetAction(eDR_GIVEUP, BasePos(holderOrder.m_PacketThrowTargetBase), CurTime);
    carry.BaseCoverGiveUpPlayer = ePP_NONE;
  }
  thrower->TryThrowAction();
}

void DefenseAIManager::UpdateClockDrivenPlay() {
  using enum BALL_CATCH_TYPE;
  Ref<DefenseAI> catcher = holder();
  if (catcher && !BallCatchDone && CurTime >= CatchTargetTime && !IsAnyOf(CatchType, None, PitcherThrowBall)) {
    bool carriesIt = IsAnyOf(CatchType, BaseStep, BaseStep_Tag);
    bool isOnBase = catcher->task().OnBaseCatch && !carriesIt;
    catcher->SetThrowReady(CatchTargetTime +
                           (isOnBase ? Const::Simul_Base_Catch_Delay_Time : Const::Simul_Catch_Delay_Time));
    CatchBall(!carriesIt, true);
  }
  if (Ref<DefenseAI> thrower = holder();
      thrower && clockThrow.m_bSimul_SwitchThrow && CurTime >= clockThrow.m_fSimul_ThrowTime) {
    clockThrow.m_bSimul_SwitchThrow = false;
    thrower->SetupThrow(clockThrow.m_fSimul_ThrowAngle, clockThrow.m_fSimul_ThrowSpeed, clockThrow.m_Simul_ThrowError);
    thrower->AimThrow(holderOrder.m_vPacketThrowTargetPos);
    thrower->ThrowBall(CurTime - clockThrow.m_fSimul_ThrowTime);
  }
}

void DefenseAIManager::UpdateBaseTag() {
  const Match::Team& team = *Game().defenseTeam;
  Ref<DefenseAI> tagger = tag.TagDoPlayer;
  if (!(team.isControl() || team.isAI()) || !tagger || tagger->task().CurAction != eDR_TAG) return;

  const Base base = tagger->task().ActionBase;
  if (tagger->GetValue(Flag::Catch)) {
    Ref<PlayerAIAttack> runner = tag.TagTargetPlayer;
    if (!runner || (runner != GetBaseAheadRunner(base) && !(base == Base::BaseH && runner->play().isScore))) {
      return Setup_BaseTag(tagger->role(), base, BASE_TAG_TYPE::Base_Tag_Cancel);
    }
    const float earliest = tagger->task().StartTime + kBallOnGround;
    if (tagger->task().ReachTime == kNever &&
        (runner->play().isBaseReach || runner->GetActionStatus() != AttackStatus::turn)) {
      tagger->TagAt(std::max(CurTime + (runner->play().isBaseReach ? 0 : runner->RemainTime()), earliest));
    }
    if (tagger->task().ReachTime < CurTime + kTagLead && CurTime > earliest) {
      Game().OnJudgeReport(AI_REPORT::eAR_DEFENDER_BASE_TAG, runner->m_Player, tagger.get());
      return Setup_BaseTag(tagger->role(), base, BASE_TAG_TYPE::Base_Tag);
    }
  } else if (CurTime >= tagger->task().StartTime) {
    return Setup_BaseTag(tagger->role(), base, BASE_TAG_TYPE::Base_Tag_Wait);
  }

  // While the tagger waits, there may be a better out at a base farther on.
  if (tagger->ChecksThrowAgain() && (team.isAI() || team.autoDefThrow()) &&
      CalcBestThrowTarget(CatchPlayerPosition) > base) {
    MakeDefenseSenario_ThrowBall();
  }
}

std::vector<DefenseAI*> DefenseAIManager::Fielders(Role first, Role last) const {
  std::vector<DefenseAI*> present;
  present.reserve(m_DefensePlayerList.size());
  for (int number = ToInt(first); number <= ToInt(last); ++number) {
    if (DefenseAI* fielder = At(m_DefensePlayerList, number - 1).get()) present.push_back(fielder);
  }
  return present;
}

Role DefenseAIManager::FindBasePlayer(Base TargetBase) const {
  for (DefenseAI* fielder : Fielders()) {
    if (fielder->task().MyBase == TargetBase) return fielder->role();
  }
  return ePP_NONE;
}

Role DefenseAIManager::FindRelayPlayer(DEFENSE_ACTION action) const {
  for (DefenseAI* fielder : Fielders()) {
    if (fielder->task().CurAction == action) return fielder->role();
  }
  return FindGoingToRelayPlayer(action);
}

Ref<PlayerAIAttack> DefenseAIManager::GetBaseAheadRunner(Base TargetBase, bool bJudge) const {
  if (TargetBase == Base::BaseH) return runners().GetRunnerByCurrentTargetBase(kHomeBase, bJudge);
  return IsRealBase(TargetBase) ? runners().GetRunner(runners().GetRunnerAheadToBase(ToInt(TargetBase))) : nullptr;
}

Vec3 DefenseAIManager::BallCatchTargetPosition() const {
  if (CatchPlayerPosition == ePP_NONE) return Flat(matchBall().GetImpactPosition(0));
  return matchBall().GetPosition(CatchTargetTime);
}

Vec3 DefenseAIManager::CatcherPos() const { return holder() ? holder()->Position() : Vec3{0}; }
Vec3 DefenseAIManager::CatcherTargetPos() const { return holder() ? holder()->task().TargetPosition : Vec3{0}; }

Vec3 DefenseAIManager::CatcherTarget_For_Camera() const {
  if (!holder()) return Vec3{0};
  if (IsAnyOf(holder()->task().CurAction, eDR_FENCE_PLAY_TRACKING, eDR_FENCE_PLAY_CATCH_REACH_BEFORE_BALL)) {
    return BallCatchTargetPosition();
  }
  // If fielders will miss the ball before it is caught, the camera shows the first of them.
  const DefenseAI* firstToMiss = nullptr;
  for (DefenseAI* fielder : Fielders()) {
    if (!fielder->IsCatchFailType() || fielder->task().CurAction == eDR_JUMP_CATCH_MISS) continue;
    if (!firstToMiss || fielder->task().ReachTime < firstToMiss->task().ReachTime) firstToMiss = fielder;
  }
  return firstToMiss ? firstToMiss->task().TargetPosition : CatcherTargetPos();
}

void DefenseAIManager::Event_RunnerRun(int TargetBase) {
  for (DefenseAI* fielder : Fielders()) fielder->Event_RunnerRun(TargetBase);
}

void DefenseAIManager::Event_BaseCoverSlowDown(DEFENSE_ACTION applyAction) {
  if (!IsCaughtInTheInfieldAir(HitBallCatchType)) return;
  for (DefenseAI* fielder : Fielders()) fielder->Event_BaseCoverSlowDown(applyAction);
}
