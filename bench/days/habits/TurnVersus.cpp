#include "bench/days/Fan.h"
#include "bench/days/Habit.h"
#include "match/core/GameData.h"
#include "match/core/GameManager.h"
#include "match/core/Instance.h"
#include "match/simulation/MatchSimulator.h"
#include "modes/turnversus/TurnVersusManager.h"
#include "modes/turnversus/messages/TurnVersusMatchProtocol.h"
#include "modes/turnversus/messages/TurnVersusMessages.h"
#include "standin/turnversus/TurnVersusRecord.h"

using namespace Net::GProtocol;

namespace {

void OpenTurnLobby(Fan& fan) {
  auto& record = fan.peers.user.Of<StandIn::TurnVersusRecord>();
  record.ThisWeek();
  bool isPaid = record.unpaidWeek.number != 0;
  Fan::Must(OnSend_R_TURNVERSUS_USER_INFO());
  PacketRead in = fan.Await(PROTOCOL_TYPE::A_TURNVERSUS_USER_INFO);
  Fan::Must(OnRecv_A_TURNVERSUS_USER_INFO(in));
  if (!isPaid) return;
  PacketRead reward = fan.Await(PROTOCOL_TYPE::E_TURNVERSUS_REWARD);
  Fan::Must(OnRecv_E_TURNVERSUS_REWARD(reward));
}

/// Plays the fan's half of the inning in the simulator. A `match` of 0 begins a new one.
void PlayTurn(Fan& fan, uint32_t match) {
  using namespace Match;
  Fan::Must(OnSend_R_TURNVERSUS_MATCH_PLAY(match == 0, TurnVersusManager::Inst().playRoster, match));
  PacketRead turn = fan.Await(PROTOCOL_TYPE::A_TURNVERSUS_MATCH_PLAY);
  Fan::Must(OnRecv_A_TURNVERSUS_MATCH_PLAY(turn, match));
  GameData::OnMatchMode(GameMode::TurnVersus);
  Fan::BeginSimulated(TurnVersusManager::matchDataMgr());
  const GameInfo& info = Instance::gameMgr->gameInfo;
  Instance::matchSimulator->GameStart();
  for (SimulationTurnResult result{}; !info.isThreeOuts() && !info.IsGameEnd();) {
    if (!Instance::matchSimulator->GameUpdate(result)) throw GameError("the turn does not end");
  }
  TurnVersusMatchProtocol::OnSend_N_TURNVERSUS_MATCH_TURN_END();
  TurnVersusMatchProtocol::OnSend_R_TURNVERSUS_MATCH_INNING_END();
  PacketRead end = fan.Await(PROTOCOL_TYPE::A_TURNVERSUS_MATCH_INNING_END);
  auto reward = TurnVersusMatchProtocol::OnRecv_A_TURNVERSUS_MATCH_INNING_END(end);
  Instance::Destroy();
  if (!reward) throw GameError("the turn was refused");
  if (!reward->lstTrophy.empty()) fan.Used("trophy of turn versus");
}

/// Plays one match of turn versus a day, in which two users bat in turn; the made-up opponents answer at once.
void PlayInTurns(Fan& fan) {
  OpenTurnLobby(fan);
  const auto& matches = fan.peers.user.Of<StandIn::TurnVersusRecord>().matches;
  for (uint32_t match = 0; match == 0 || !matches.back().isOver; match = matches.back().id) {
    PlayTurn(fan, match);
    fan.Settle();
  }
  fan.Used("turn versus");
}

const Habit kTurnVersus(Habit::Play, &PlayInTurns);

}  // namespace
