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

/// Resumes a play that has ended on this phone, but not on the other.
void ReopenPlay() {
  if (Game().GetGameState() == StateType::ControlEnd) Game().SetGameState(StateType::Control, true);
}

/// The base to which a runner in this state runs or returns; 0 if he does neither.
int BaseAhead(E_RUN_STATE state) {
  constexpr std::array kBases{0, 1, 2, 3, kHomeBase, 1, 2, 3};
  return AtOrEmpty(kBases, state);
}

void OnThrow(const Msg::Throw& body) {
  const Msg::Pitch& told = body.pitch;
  GameInfo& info = EditInfo();
  // If the intentional walk was ordered too late, the count goes back to what it was before.
  info.hitResult = told.isWalk ? HitResult::Balls : HitResult::None;
  if (!told.isWalk && info.pitch.ballsBeforeWalk) info.SetBallCount(*info.pitch.ballsBeforeWalk);

  PitchInfo& pitch = info.pitch;
  pitch.pitchID = told.pitchID;
  pitch.ballSpeed = told.ballSpeed;
  pitch.ballMovement = told.ballMovement;
  pitch.SetReleaseRate(told.releaseRate);
  pitch.throwForce = told.throwForce;
  pitch.pitchIndicatorPos = pitch.pitchPos = told.pitchPos;
  pitch.pitchRelease = told.pitchRelease;
  pitch.holdBase = told.holdBase;
  info.stealInfo = body.steals;

  if (told.isPickOff()) {
    Game().defenseAIMgr.Excute_RunnerHold(DEFENSE_ACTION_BASE(ToInt(told.holdBase) + 1));
    return Game().SetGameState(StateType::Hold, true);
  }
  pitch.isThrow = true;
  Game().SetGameState(StateType::ThrowStart, true);
}

void OnBunt(const Msg::Bunt& bunt) {
  if (Info().swing.isSwing) return Log::Warning("already swing");
  SwingInfo& swing = EditInfo().swing;
  swing.aiBunt = swing.isBuntReady = bunt.isBuntReady;
  swing.buntType = bunt.buntType;
  GameInterface& batter = Game().gameInterface;
  bunt.isBuntReady ? batter.OnPressBunt(bunt.buntType) : batter.OnReleaseBunt(bunt.buntType, false);
}

void TakeBattedBall(const Msg::Swing& swing) {
  GameInfo& info = EditInfo();
  info.ball = swing.ball;
  info.swing.hitIndicatorPos = swing.hitIndicatorPos;
  info.swing.swingType = swing.swingType;
  info.errorDice.errorLRDegeree = swing.errorLRDegeree;
  info.errorDice.errorLHDegeree = swing.errorLHDegeree;
  info.errorDice.errorPower = swing.errorPower;
  info.hitResult = swing.hitResult;
  info.isHitByPitch = swing.hitResult == HitResult::HitByPitch;
  info.swing.isSwing = true;
  info.isHit = swing.isHit();
}

void TakeOverSwing(const Msg::Swing& swing) {
  GameManager& match = Game();
  GameInfo& info = EditInfo();
  TakeBattedBall(swing);
  if (!info.swing.isBuntReady) {
    info.swing.aiSwing = true;
  } else if (swing.swingType < SwingType::BuntOut || swing.swingType > SwingType::BuntFoul) {
    match.gameInterface.OnReleaseBunt(info.swing.buntType, true);
    info.swing.aiBunt = false;
  }

  match.defenseAIMgr.StopClock();
  if (info.isHit) {
    match.ballMgr.MakeHitBall(info.ball);
    info.isFoul = match.playerMgr.CheckFoulBall(-1);
    AdoptPlan(match.defenseAIMgr, swing.plan);
    match.ballMgr.ResetPhysics();
  }
  info.swing.isBuntReady ? match.PlayBuntMotion() : match.PlaySwingMotion();
}

void OnThrowEnd(const Msg::Call& call) {
  EditInfo().hitResult = call.hitResult;
  EditInfo().isAttackThrowEnd = true;
  Game().SetGameState(StateType::ThrowEnd, true);
}

void OnBaseReach(const Msg::RunnerState& body) {
  ReopenPlay();
  Ref<Player> player = Game().playerMgr.GetPlayer(Msg::RunnerAt(body.index));
  Ref<PlayerAIAttack> runner = player ? player->aiAttack() : nullptr;
  if (!runner) return;
  if (int base = BaseAhead(body.runState)) runner->SetSafeBase(base);
  player->SetPosition(Utility::GetBasePos(runner->play().safeBase), true);
}

void OnChangeToBase(const Msg::ChangeToBase& body) {
  ReopenPlay();
  AttackAIManager& runners = *Game().playerMgr.runnerMgr;
  Ref<PlayerAIAttack> runner = runners.GetRunner(Msg::RunnerAt(body.runner.index));
  int base = BaseAhead(body.runner.runState);
  if (!runner || base == 0 || body.runner.runState == E_RUN_STATE::RunTo1B) return;
  // `body.position` is where his feet are on the other phone. On this one, a motion such as a slide may have carried
  // them away from his position, so that is first moved to his feet.
  runner->m_Player->RepositionFootStep(false);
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

/// Handles a message. Errors are only logged, so that the opponent cannot stop the match with an error box.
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
      EditInfo().isAttackThrowEnd = true;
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
