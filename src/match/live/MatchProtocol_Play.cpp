// What the other phone has decided about the pitch and the play.
#include "match/actors/Player.h"
#include "match/actors/PlayerManager.h"
#include "match/core/GameManager.h"
#include "match/core/Instance.h"
#include "match/core/Team.h"
#include "match/fielding/DefenseAI.h"
#include "match/live/FieldingPlan.h"
#include "match/live/MatchProtocol.h"
#include "match/physics/BallManager.h"
#include "match/running/AttackAIManager.h"
#include "match/running/PlayerAIAttack.h"

namespace Match {
namespace {

/// The other phone is still at it.
void ReopenPlay() {
  if (Game().GetGameState() == StateType::ControlEnd) Game().SetGameState(StateType::Control, true);
}

/// The base that a runner in this state runs or returns to; 0 for one who does neither.
int BaseAhead(E_RUN_STATE state) {
  constexpr std::array kBases{0, 1, 2, 3, kHomeBase, 1, 2, 3};
  return AtOrEmpty(kBases, state);
}

void OnThrow(const Msg::Throw& body) {
  const Msg::Pitch& pitch = body.pitch;
  GameInfo& info = Info();
  info.pitchID = pitch.pitchID;
  info.ballSpeed = pitch.ballSpeed;
  info.ballMovement = pitch.ballMovement;
  info.SetReleaseRate(pitch.releaseRate);
  info.throwForce = pitch.throwForce;
  info.pitchIndicatorPos = info.pitchPos = pitch.pitchPos;
  info.stealInfo = body.steals;
  info.pitchRelease = pitch.pitchRelease;
  info.holdBase = pitch.holdBase;
  // A walk that was ordered too late does not count.
  info.hitResult = pitch.isWalk ? HitResult::Balls : HitResult::None;

  if (pitch.isPickOff()) {
    Game().defenseAIMgr.Excute_RunnerHold(DEFENSE_ACTION_BASE(ToInt(pitch.holdBase) + 1));
    return Game().SetGameState(StateType::Hold, true);
  }
  info.isThrow = true;
  Game().SetGameState(StateType::ThrowStart, true);
}

void OnBunt(const Msg::Bunt& bunt) {
  if (Info().isSwing) return Log::Warning("already swing");
  Info().aiBunt = Info().isBuntReady = bunt.isBuntReady;
  Info().buntType = bunt.buntType;
  GameInterface& batter = Game().gameInterface;
  bunt.isBuntReady ? batter.OnPressBunt(bunt.buntType) : batter.OnReleaseBunt(bunt.buntType, false);
}

void TakeBattedBall(const Msg::Swing& swing) {
  GameInfo& info = Info();
  info.hitPos = swing.hitPos;
  info.LHValue = swing.LHValue;
  info.LRValue = swing.LRValue;
  info.hitForce = swing.hitForce;
  info.hitIndicatorPos = swing.hitIndicatorPos;
  info.swingType = swing.swingType;
  info.errorDice.errorLRDegeree = swing.errorLRDegeree;
  info.errorDice.errorLHDegeree = swing.errorLHDegeree;
  info.errorDice.errorPower = swing.errorPower;
  info.hitResult = swing.hitResult;
  info.hitSlice = swing.hitSlice;
  info.sliceAngle = swing.sliceAngle;
  info.slicePoint = swing.slicePoint;
  info.isHitByPitch = swing.hitResult == HitResult::HitByPitch;
  info.isSwing = true;
  info.isHit = swing.isHit();
}

void TakeOverSwing(const Msg::Swing& swing) {
  GameManager& match = Game();
  GameInfo& info = Info();
  TakeBattedBall(swing);
  if (!info.isBuntReady) {
    info.aiSwing = true;
  } else if (swing.swingType < SwingType::BuntOut || swing.swingType > SwingType::BuntFoul) {
    match.gameInterface.OnReleaseBunt(info.buntType, true);
    info.aiBunt = false;
  }

  match.defenseAIMgr.Play = false;
  match.defenseAIMgr.CurTime = 0;
  if (info.isHit) {
    match.ballMgr.MakeHitBall(info.hitPos, info.LHValue, info.LRValue, info.hitForce, info.hitSlice, info.sliceAngle,
                              info.slicePoint);
    info.isFoul = match.playerMgr.CheckFoulBall(-1);
    AdoptPlan(match.defenseAIMgr, swing.plan);
    match.ballMgr.ResetPhysics();
  }
  info.isBuntReady ? match.PlayBuntMotion() : match.PlaySwingMotion();
}

void OnThrowEnd(const Msg::Call& call) {
  Info().hitResult = call.hitResult;
  Info().isAttackThrowEnd = true;
  Game().SetGameState(StateType::ThrowEnd, true);
}

void OnBaseReach(const Msg::RunnerState& body) {
  ReopenPlay();
  Ref<Player> player = Game().playerMgr.GetPlayer(Msg::RunnerAt(body.index));
  Ref<PlayerAIAttack> runner = player ? player->aiAttack() : nullptr;
  if (!runner) return;
  if (int base = BaseAhead(body.runState)) runner->safeBase = base;
  player->SetPosition(Utility::GetBasePos(runner->safeBase), true);
}

void OnChangeToBase(const Msg::ChangeToBase& body) {
  ReopenPlay();
  AttackAIManager& runners = *Game().playerMgr.runnerMgr;
  Ref<PlayerAIAttack> runner = runners.GetRunner(Msg::RunnerAt(body.runner.index));
  int base = BaseAhead(body.runner.runState);
  if (!runner || base == 0 || body.runner.runState == E_RUN_STATE::RunTo1B) return;
  runner->SetPlayerPosition(body.position, false);
  runners.SetBaseRun_Network(runner->role(), base);
}

void OnDefenderThrow(const Msg::DefenderThrow& order) {
  ReopenPlay();
  Game().defenseAIMgr.Setup_Defender_Throw(order);
}

void OnRunToBase(const Msg::RunToBase& order) {
  ReopenPlay();
  Game().defenseAIMgr.Setup_Defender_RunTo_Base(order);
}

void OnJudgement(const Msg::Judgement& call) {
  ReopenPlay();
  if (Msg::IsRunnerIndex(call.index)) Game().OnJudgeRunnerOut(Msg::RunnerAt(call.index), call.bOut);
  if (auto culprit = Game().defenseAIMgr.GetDefensePlayer(call.throwErrorPlayer)) culprit->AddCurrentTurnErrorCount();
}

void OnTag(const Msg::Tag& tag) { Game().defenseAIMgr.Setup_BaseTag(tag.tagPlayer, tag.tagBase, tag.tagType); }

void OnLeads(const Msg::Leads& leads) {
  for (int base = 0; base < Count(kRunnerRoles); ++base) {
    Ref<PlayerAIAttack> runner = Game().playerMgr.runnerMgr->GetRunner(kRunnerRoles[base]);
    if (runner && leads.distance[base] > 0) runner->SetLeadPosition(leads.distance[base]);
  }
}

void OnFormation(const Msg::Formation& formation) {
  Game().defenseTeam->defenseForm.formationId = formation.formationId;
  Game().AdjustDefenseFormation();
  Game().gameInterface.OnRefreshFormShift();
}

void OnEmoticon(const Msg::Emoticon& body) { Game().gameInterface.OnShowEmoticon(body.emoticonID, body.isAttackTeam); }

/// The opponent must not be able to stop the match with an error box.
template <class Body>
bool Apply(PROTOCOL_TYPE_AX id, PacketRead& in, void (*handle)(const Body&)) {
  Body body;
  try {
    body = Msg::Read<Body>(in);
  } catch (const GameError& fault) {
    Log::Warning("[INGAME] {0} dropped: {1}", id, fault.what());
    return true;
  }
  Guarded(NameOf(id), [&] { handle(body); });
  return true;
}

}  // namespace

bool MatchProtocol::OnRecvPlayEvent(PROTOCOL_TYPE_AX id, PacketRead& in) {
  using enum PROTOCOL_TYPE_AX;
  switch (id) {
    case E_MATCH_PREPARE2THROW_PITCHER_COMPLETE:
      OnSend_N_MATCH_PREPARE2THROW_BATTER_COMPLETE();
      Game().SetGameState(StateType::ThrowWait, true);
      return true;
    case E_MATCH_THROW:
      return Apply(id, in, OnThrow);
    case E_MATCH_BUNT:
      return Apply(id, in, OnBunt);
    case E_MATCH_SWING:
      return Apply(id, in, TakeOverSwing);
    case E_MATCH_HIT:
      Info().isAttackThrowEnd = true;
      return true;
    case E_MATCH_THROWEND:
      return Apply(id, in, OnThrowEnd);
    case E_MATCH_ATTACKER_BASE_REACH:
      return Apply(id, in, OnBaseReach);
    case E_MATCH_ATTACKER_CHANGE_TOBASE:
      return Apply(id, in, OnChangeToBase);
    case E_MATCH_DEFENDER_THROW:
      return Apply(id, in, OnDefenderThrow);
    case E_MATCH_DEFENDER_RUN_TO_BASE:
      return Apply(id, in, OnRunToBase);
    case E_MATCH_DEFENDER_BASE_REACH:
    case E_MATCH_DEFENDER_BASE_TAG:
      return Apply(id, in, OnJudgement);
    case E_MATCH_TAG:
      return Apply(id, in, OnTag);
    case E_MATCH_LEAD:
      return Apply(id, in, OnLeads);
    case E_MATCH_SWITCH_DEFFORM:
      return Apply(id, in, OnFormation);
    case E_MATCH_EMOTICON:
      return Apply(id, in, OnEmoticon);
    default:
      return false;
  }
}

}  // namespace Match
