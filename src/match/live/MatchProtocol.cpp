/*
 * Sends what happens on this phone in a live match, and passes incoming messages on to their
 * handlers. Messages about batting and running mostly go out if this phone decides for the
 * attacking team, those about pitching and fielding if it decides for the defending one, so that
 * one phone speaks for each event. Bodies are filled from the current match state at the moment of
 * the call, so that state has to be up to date first. Several messages are also tied to certain
 * game states and are dropped with a warning outside them.
 */
#include "match/live/MatchProtocol.h"

#include "app/frame/Assert.h"
#include "match/actors/Player.h"
#include "match/actors/PlayerManager.h"
#include "match/core/DataManager.h"
#include "match/core/GameKeeper.h"
#include "match/core/GameManager.h"
#include "match/core/Instance.h"
#include "match/core/Team.h"
#include "match/live/FieldingPlan.h"
#include "match/live/wire/BookBodies.h"
#include "match/records/GameRecorder.h"
#include "match/running/PlayerAIAttack.h"
#include "net/Request.h"

namespace Match {
namespace {

using enum PROTOCOL_TYPE_AX;

// A team run by the computer counts as well as one that is controlled here. Outside a network game
// the answer is false, which silences the senders that ask.
bool DecidesFor(const Team& team) { return Game().isNetworkGame() && (team.isControl() || team.isAI()); }

template <class Body>
void Tell(PROTOCOL_TYPE_AX id, const Body& body) {
  Net::Notify(id, Msg::Written(body));
}

// Callers test the side first, so the phone that has nothing to send does not log a warning.
bool IsInState(std::initializer_list<StateType> states) {
  if (Contains(states, Game().GetGameState())) return true;
  Log::Warning("Send failed - Game Status : {0}", Game().GetGameState());
  return false;
}

/// The number that the server has given the match.
uint32_t MatchID() { return Instance::dataMgr->gameNo(); }

// The returned writer holds a reference to the list and not a copy, so it must run while the
// caller's list still exists.
auto Changes(const ChangeList& changeList) {
  return [&](PacketWriter& out) { WriteChanges(out, changeList); };
}

// Null if there is no keeper, which is logged as a mistake; callers then send nothing.
GameKeeper* Keeper() {
  if (!Game().gameKeeper) LogMistake();
  return Game().gameKeeper.get();
}

// Gathers the state after a turn from the keeper, the recorder and the teams. The defending team
// must have a pitcher, as he is used without a test. Stamina loses its fraction: 57.9 is reported
// as 57.
Msg::TurnReport ReportOf(GameKeeper& keeper) {
  const Player& pitcher = *Game().defenseTeam->pitcher();
  const GameRecorder& recorder = Game().gameRecorder;
  Msg::TurnReport report{
      .playInningScore = Info().inningScore(),
      .pitcherStamina = TruncToInt(pitcher.StaminaValue()),
      .pitchCount = pitcher.playerBase->pitchCount,
      .batterIndex = Game().attackTeam->curBattingOrder,
      .matchID = MatchID(),
      .hitResult = Info().hitResult,
      .count = {Info().outCount, Info().strikeCount, Info().ballCount},
      .records = {keeper.homeTeamData.pitcherRecords, keeper.homeTeamData.batterRecords,
                  keeper.awayTeamData.pitcherRecords, keeper.awayTeamData.batterRecords},
      .situations = {keeper.situations().begin(), keeper.situations().end()},
      .pitchersOfRecord = {recorder.winPitcherId(), recorder.losePitcherId(), recorder.savePitcherId()},
      .staminas = keeper.userTeamData().pitcherStamina};
  // The runners' places in the report follow the order of `kRunnerRoles`.
  std::ranges::transform(kRunnerRoles, report.runners.begin(), [&](auto role) { return keeper.GetRunnerData(role); });
  return report;
}

}  // namespace

bool MatchProtocol::isAttackControl() { return DecidesFor(*Game().attackTeam); }
bool MatchProtocol::isDefenseControl() { return DecidesFor(*Game().defenseTeam); }

// The play events are tried if the book events do not take the message. False means that neither
// did.
bool MatchProtocol::OnRecvMessageAx(PROTOCOL_TYPE_AX pType, PacketRead& reader) {
  return OnRecvBookEvent(pType, reader) || OnRecvPlayEvent(pType, reader);
}

void MatchProtocol::OnSend_N_PLAYER_STATUS(MatchPlayerStatus status) { Net::Notify(N_PLAYER_STATUS, uint8_t(status)); }

void MatchProtocol::OnSend_N_MATCH_STATUS(MatchStatus status) {
  // Kept here before sending, so this phone has the new status whatever becomes of the message.
  EditInfo().matchStatus = status;
  Net::Notify(N_MATCH_STATUS, uint8_t(status));
}

// `bDecease` goes out first, the reverse of the parameters, and the reader has to take them in
// that order.
void MatchProtocol::OnSend_N_MATCH_PAUSE(bool pause, bool bDecease) { Net::Notify(N_MATCH_PAUSE, bDecease, pause); }

void MatchProtocol::OnSend_N_MATCH_PLAYER_CHANGE(bool bAway, const ChangeList& changeList) {
  Net::Notify(N_MATCH_PLAYER_CHANGE, bAway, Changes(changeList));
}

void MatchProtocol::OnSend_N_MATCH_EMOTICON(int emoticonID, bool isAttackTeam) {
  Tell(N_MATCH_EMOTICON, Msg::Emoticon{emoticonID, isAttackTeam});
}

void MatchProtocol::OnSend_N_MATCH_PREPARE2THROW_BATTER_COMPLETE() {
  // Runs on either side and before the body is built, because it can still change the steals that
  // are sent.
  Game().CheckStealToggle();
  if (isAttackControl()) Tell(N_MATCH_PREPARE2THROW_BATTER_COMPLETE, Msg::Steals{Info().stealInfo});
}

void MatchProtocol::OnSend_N_MATCH_LEAD(float dist1B, float dist2B, float dist3B) {
  if (isAttackControl()) Tell(N_MATCH_LEAD, Msg::Leads{{dist1B, dist2B, dist3B}});
}

void MatchProtocol::OnSend_N_MATCH_BUNT() {
  if (isAttackControl()) Tell(N_MATCH_BUNT, Msg::Bunt{Info().swing.isBuntReady, Info().swing.buntType});
}

// Carries the batted ball together with the error dice and the fielders' plan, so that the other
// phone need not work them out itself. `PlanOf` reads the fielders' current actions, so they must
// have been given out before this call.
void MatchProtocol::OnSend_N_MATCH_SWING() {
  if (!isAttackControl()) return;
  const ErrorDice& dice = Info().errorDice;
  Tell(N_MATCH_SWING, Msg::Swing{.ball = Info().ball,
                                 .hitIndicatorPos = Info().swing.hitIndicatorPos,
                                 .swingType = Info().swing.swingType,
                                 .errorLRDegeree = dice.errorLRDegeree,
                                 .errorLHDegeree = dice.errorLHDegeree,
                                 .errorPower = dice.errorPower,
                                 .hitResult = Info().hitResult,
                                 .plan = PlanOf(Game().defenseAIMgr)});
}

void MatchProtocol::OnSend_N_MATCH_HIT() {
  if (isAttackControl()) Tell(N_MATCH_HIT, Msg::Call{Info().hitResult});
}

void MatchProtocol::OnSend_N_MATCH_THROWEND() {
  if (isAttackControl()) Tell(N_MATCH_THROWEND, Msg::Call{Info().hitResult});
}

void MatchProtocol::OnSend_N_MATCH_ATTACKER_CHANGE_TOBASE(Role role, E_RUN_STATE runState) {
  if (!isAttackControl() || !IsInState({StateType::Control, StateType::Throw})) return;
  Ref<Player> runner = Game().playerMgr.GetPlayer(role);
  // A runner without an object on the field is sent with the zero position.
  Vec3 position = runner && runner->playerObject ? runner->GetPosition() : Vec3{0};
  Tell(N_MATCH_ATTACKER_CHANGE_TOBASE, Msg::ChangeToBase{{Msg::IndexOf(role), runState}, position});
}

void MatchProtocol::OnSend_N_MATCH_SWITCH_DEFFORM() {
  if (isDefenseControl()) Tell(N_MATCH_SWITCH_DEFFORM, Msg::Formation{Game().defenseTeam->defenseForm.formationId});
}

void MatchProtocol::OnSend_N_MATCH_BALL_COUNT(bool decreaseStamina) {
  if (!isDefenseControl()) return;
  Tell(N_MATCH_BALL_COUNT, Msg::WalkCount{decreaseStamina, Info().strikeCount, Info().ballCount});
}

// The last value tells whether the result is `HitResult::Balls`, so `hitResult` must be set before
// this call.
void MatchProtocol::OnSend_N_MATCH_PREPARE2THROW_PITCHER_COMPLETE() {
  if (!isDefenseControl()) return;
  const PitchInfo& pitch = Info().pitch;
  Tell(N_MATCH_PREPARE2THROW_PITCHER_COMPLETE,
       Msg::Pitch{pitch.pitchID, pitch.ballSpeed, pitch.ballMovement, pitch.releaseRate(), pitch.throwForce,
                  pitch.pitchPos, pitch.pitchRelease, pitch.holdBase, Info().hitResult == HitResult::Balls});
}

// The player must have an attack AI, as it is used without a test once the side and state checks
// have passed.
void MatchProtocol::OnSend_N_MATCH_ATTACKER_BASE_REACH(Player& player) {
  if (!isDefenseControl() || !IsInState({StateType::Hit, StateType::ThrowEnd, StateType::Control})) return;
  const PlayerAIAttack& runner = *player.aiAttack();
  Tell(N_MATCH_ATTACKER_BASE_REACH,
       Msg::BaseReach{{Msg::IndexOf(player.playerRole), runner.runState()}, runner.play().currentBase});
}

void MatchProtocol::OnSend_N_MATCH_DEFENDER_RUN_TO_BASE(const RunToBaseOrder& order) {
  if (isDefenseControl() && IsInState({StateType::Control})) Tell(N_MATCH_DEFENDER_RUN_TO_BASE, Msg::RunToBase{order});
}

void MatchProtocol::OnSend_N_MATCH_DEFENDER_THROW(const ThrowOrder& order) {
  if (!isDefenseControl() || !IsInState({StateType::Control, StateType::ThrowEnd})) return;
  Tell(N_MATCH_DEFENDER_THROW, Msg::DefenderThrow{order});
}

void MatchProtocol::OnSend_N_MATCH_DEFENDER_BASE_REACH(Role role, Role throwErrorPlayer, bool bOut) {
  if (!isDefenseControl() || !IsInState({StateType::Control})) return;
  Tell(N_MATCH_DEFENDER_BASE_REACH, Msg::Judgement{Msg::IndexOf(role), throwErrorPlayer, bOut});
}

// Unlike a base reach, a tag may also be sent in the `Hold` state.
void MatchProtocol::OnSend_N_MATCH_DEFENDER_BASE_TAG(Role role, Role throwErrorPlayer, bool bOut) {
  if (!isDefenseControl() || !IsInState({StateType::Control, StateType::Hold})) return;
  Tell(N_MATCH_DEFENDER_BASE_TAG, Msg::Judgement{Msg::IndexOf(role), throwErrorPlayer, bOut});
}

void MatchProtocol::OnSend_N_MATCH_TAG(Role tagPlayer, DEFENSE_ACTION_BASE tagBase, BASE_TAG_TYPE tagType) {
  if (isDefenseControl()) Tell(N_MATCH_TAG, Msg::Tag{tagPlayer, tagBase, tagType});
}

void MatchProtocol::OnSend_N_MATCH_DEFENDER_ERROR(int errorPlayerID) {
  if (isDefenseControl()) Net::Notify(N_MATCH_DEFENDER_ERROR, errorPlayerID);
}

void MatchProtocol::OnSend_N_MATCH_SITUATION() {
  const GameSituation::Entries& entries = Game().sendSituation.lstInfo;
  // An empty list sends no message at all.
  if (!isDefenseControl() || entries.empty()) return;
  Net::Notify(N_MATCH_SITUATION, [&](PacketWriter& out) { WriteSituations(out, entries, SituationForm::Named); });
}

void MatchProtocol::OnSend_N_VERSUS_INGAME_TURNEND() {
  GameKeeper* keeper = Keeper();
  if (!keeper) return;
  // The keeper is reset after a successful send. If sending fails, its data stays in place and the
  // failure is logged.
  if (Net::Notify(N_VERSUS_INGAME_TURNEND, Msg::Written(ReportOf(*keeper))).isOK()) return keeper->Reset();
  Log::Error("[INGAME] OnSend_N_SEASON_INGAME_TURNEND error!");
}

void MatchProtocol::OnSend_R_VERSUS_INGAME_INNING_CHANGE() {
  // The keeper is not used for the message; having one is just the condition for sending it.
  if (!Keeper()) return;
  // Does not wait for the answer, so the result tells little more than whether the request failed
  // at once.
  Net::Result result = Net::RequestWith({.waiting = false}, R_VERSUS_INGAME_INNING_CHANGE, MatchID(),
                                        uint8_t(Info().inningType()), uint8_t(Info().inning()));
  if (result == Net::Result::Failed) Log::Error("[INGAME] OnSend_R_SEASON_INGAME_INNING_CHANGE error!");
}

void MatchProtocol::OnSend_R_VERSUS_INGAME_PLAYER_CHANGE(bool isAway, const ChangeList& changeList) {
  Net::Result result =
      Net::RequestWith({.waiting = false}, R_VERSUS_INGAME_PLAYER_CHANGE, !isAway, Changes(changeList));
  if (result == Net::Result::Failed) Log::Error("[INGAME] OnSend_R_SEASON_INGAME_PLAYER_CHANGE error!");
}

}  // namespace Match
