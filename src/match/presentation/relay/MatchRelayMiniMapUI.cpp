#include "match/presentation/relay/MatchRelayMiniMapUI.h"

#include "cards/PlayerBase.h"
#include "match/actors/PlayerManager.h"
#include "match/core/GameManager.h"
#include "match/core/Instance.h"
#include "match/simulation/RelayMatchSimulator.h"
#include "ui/screens/UIUtil.h"

TEMPLATE("GamePlay/Item/RelayRunner", MatchMiniMapRunner)
COMPONENT(MatchRelayMiniMapUI)

using Match::Instance::relaySimulator;

void MatchMiniMapRunner::Describe(Fields& f) { FIELDS(label_Name, label_Speed); }

void MatchMiniMapRunner::Apply(const Ref<Match::Player>& player) {
  SetActive(static_cast<bool>(player));
  if (!player) return;
  UIUtil::SetLabel(label_Name, AsTyped(player->playerBase->name()));
  UIUtil::SetLabel(label_Speed,
                   std::to_string(TruncToInt(player->playerStatus->GetStatus(Match::PlayerStatusType::C_Speed))));
}

void MatchRelayMiniMapUI::Init() {
  for (int base = 0; base < kBases; ++base) initPos[base] = runnerUI[base]->object().localPosition;
}

bool MatchRelayMiniMapUI::IsShownIn(StateType state) const {
  using enum StateType;
  return state == BatterAdmission || state == PitchAndSteal || state == TurnEnd || state == Score;
}

void MatchRelayMiniMapUI::Apply() {
  // Until the screens have shown a play, the simulator is one play ahead of them.
  bool isAhead = gameMgr().GetGameState() != StateType::BatterAdmission &&
                 relaySimulator->simulationResult() != SimulationResult::_NONE;
  ShowRunners(isAhead ? relaySimulator->playersBefore() : RunnersNow());
}

MatchRelayMiniMapUI::Occupants MatchRelayMiniMapUI::RunnersNow() {
  Occupants players;
  for (int base = 1; auto role : Match::kRunnerRoles) players[base++] = gameMgr().playerMgr.GetPlayer(role);
  return players;
}

std::optional<int> MatchRelayMiniMapUI::BaseReachedBy(const Ref<Match::Player>& player) {
  if (!player) return {};
  if (relaySimulator->HasScored(player)) return kBases;
  Occupants now = RunnersNow();
  auto place = std::ranges::find(now, player);
  return place != now.end() ? std::optional<int>(place - now.begin()) : std::nullopt;
}

void MatchRelayMiniMapUI::ShowRunners(const Occupants& players) {
  isRunning = false;
  for (int base = 0; base < kBases; ++base) {
    runnerUI[base]->Apply(base > 0 ? players[base] : nullptr);
    runnerUI[base]->object().localPosition = initPos[base];
  }
}

void MatchRelayMiniMapUI::OnPlay(SimulationResult) {
  elapsed = 0;
  for (int base = 0; const Ref<Match::Player>& player : relaySimulator->playersBefore()) {
    std::optional<int> reached = BaseReachedBy(player);
    runnerUI[base]->Apply(reached ? player : nullptr);
    targets[base] = reached.value_or(base);
    isRunning |= targets[base] > base;
    ++base;
  }
}

void MatchRelayMiniMapUI::OnPlaying() {
  elapsed += Time::delta;
  if (elapsed >= runTime) return ShowRunners(RunnersNow());
  for (int base = 0; base < kBases; ++base)
    runnerUI[base]->object().localPosition = PlaceAt(Lerp(float(base), float(targets[base]), elapsed / runTime));
}

Vec3 MatchRelayMiniMapUI::PlaceAt(float way) const {
  int base = TruncToInt(way);
  return Lerp(initPos[base % kBases], initPos[(base + 1) % kBases], way - base);
}
