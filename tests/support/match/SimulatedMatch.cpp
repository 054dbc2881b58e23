/*
 * Ties the global match Instance to the lifetime of an object, so two of these must not live at
 * once. Play runs the game to its end and keeps the score; Stage only sets up a situation, for the
 * caller to continue.
 */
#include "tests/support/match/SimulatedMatch.h"

#include "match/running/AttackAIManager.h"
#include "match/running/PlayerAIAttack.h"

using namespace Running;

SimulatedMatch::SimulatedMatch(const Ptr<Match::DataManager>& data) {
  if (!Match::Instance::Initialize(data, nullptr, true) || !Match::Instance::Loading()) throw GameError("no match");
}

SimulatedMatch::~SimulatedMatch() { Match::Instance::Destroy(); }

MatchSimulator& SimulatedMatch::simulator() const { return *Match::Instance::matchSimulator; }

ScoreBook SimulatedMatch::Play() {
  ScoreBook book;
  simulator().Start([&] { book.AfterTurn(); });
  book.Close();
  return book;
}

void SimulatedMatch::Stage(std::string_view bases, int outs) {
  simulator().GameStart();
  EditInfo().SetOutCount(outs);
  for (int base = 1; base < kHomeBase; ++base) {
    // Needs three characters; any but '-' means a runner.
    if (bases[base - 1] == '-') continue;
    // In an order of nine, first base gets index 8 and third base index 6.
    Match::Player& runner = *At(Game().attackTeam->batters, Match::kBattingOrderLength - base);
    runner.Initialize(RoleAt(base), false);
    runner.aiAttack()->SetActionStatus(AttackStatus::wait);
    Game().playerMgr.RegistPlayer(RoleAt(base), runner);
    Game().playerMgr.runnerMgr->SetRunnerPlayer(runner);
  }
}
