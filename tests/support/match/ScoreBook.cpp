/*
 * Keeps the books of a match by comparing the match's own running totals after each turn with
 * those of the turn before. Watch looks at each frame of a played match, checks forces and
 * arrivals on the way, and calls AfterTurn when a turn has ended; with FollowReports a hook calls
 * it instead. AfterTurn opens a new half if needed, derives the outs and the men on base, enters
 * the plate appearance and runs the checks, in an order that matters because each step uses what
 * the last turn left behind. Faults are collected and do not stop the match.
 */
#include "tests/support/match/ScoreBook.h"

#include "match/actors/PlayerManager.h"
#include "match/core/GameKeeper.h"
#include "match/core/GameScore.h"
#include "match/core/Team.h"
#include "match/core/Utility.h"
#include "match/fielding/DefenseAI.h"
#include "match/fielding/DefenseAIManager.h"
#include "match/physics/BallManager.h"
#include "match/records/GameRecorder.h"
#include "match/running/AttackAIManager.h"
#include "match/running/PlayerAIAttack.h"
#include "match/running/Running.h"
#include "match/simulation/MatchSimulator.h"

using namespace Running;
using Match::InningType;
using Match::kOutsPerHalf;
using Match::StateType;

namespace {

// Launch angles in degrees, which tell ground balls, line drives and flies apart.
constexpr float kLowestLineDrive = 10, kLowestFly = 25;

/// Whether the fielder who covers this base stands on it with the ball.
bool IsBallOnBag(int base) {
  // The greatest distance from the middle of the base, in metres.
  constexpr float kOnBag = 0.5f;
  const DefenseAIManager& planner = Game().defenseAIMgr;
  Ref<DefenseAI> holder = planner.holder();
  // It is not enough to hold the ball: the holder's task must be at this base and his catch must
  // be complete.
  if (!holder || ToInt(holder->task().ActionBase) != base || !planner.play().BallCatchDone) return false;
  // This fielder has leapt for the ball, and lands beside the base.
  if (holder->task().CurAction == DEFENSE_ACTION::eDR_BASE_STEP) return false;
  return Distance(holder->FootPosition(), Flat(Match::Utility::GetBasePos(base))) < kOnBag;
}

const Match::TeamRecorder& RecordsOf(bool isHome) {
  return isHome ? Game().gameRecorder.homeTeam : Game().gameRecorder.awayTeam;
}
int ScoreOf(bool isHome) { return isHome ? Info().homeScore() : Info().awayScore(); }

// Sums over the whole team, so the result does not depend on how many pitchers shared the work.
int PitchersSum(bool isHome, PitcherRecord::Type counter) {
  int sum = 0;
  for (auto& player : RecordsOf(isHome).playerRecorders) sum += player->GetRecord(counter);
  return sum;
}

// A played match goes by the launch angle: 9 degrees is a ground ball, 10 a line drive and 25 a
// fly. A simulated one has only its result to go by, and never yields a line drive.
ScoreBook::Ball KindOfBall() {
  using enum ScoreBook::Ball;
  using enum SimulationResult;
  if (!Match::Instance::matchSimulator)
    return Info().ball.LHValue < kLowestLineDrive ? ground : Info().ball.LHValue < kLowestFly ? line : fly;
  // The simulator's result says how the ball was hit only if it led to an out.
  SimulationResult result = Match::Instance::matchSimulator->simulationResult();
  // These comparisons depend on the order of the enumerators: results before the first fly out say
  // nothing, and home runs count as flies.
  return result < _OUTFIELD_F_OUT ? none : result < _INFIELD_B_OUT || result >= _HOMERUN_1RUNNER ? fly : ground;
}

}  // namespace

ScoreBook::Line& ScoreBook::Line::operator+=(const Line& other) {
  // A counter that is missing from this list would silently keep its old value in a sum.
  for (auto count : {&Line::turns, &Line::runs, &Line::singles, &Line::doubles, &Line::triples, &Line::homeruns,
                     &Line::walks, &Line::strikeouts, &Line::sacrifices, &Line::steals, &Line::stealTries}) {
    this->*count += other.*count;
  }
  std::ranges::transform(turnsOf, other.turnsOf, turnsOf.begin(), std::plus());
  return *this;
}

ScoreBook::ScoreBook() : atBat{.inning = Info().inning(), .half = Info().inningType()} {}

// Adds to what the line already holds, so that Totals can put both teams into one line.
void ScoreBook::Add(Line& line, const Match::TeamRecorder& team) {
  using enum BatterRecord::Type;
  for (auto& player : team.playerRecorders) {
    const BatterRecord& record = *player->batterRecord;
    if (!record.isGamePlay()) continue;
    line.turns += record.GetRecord(Bat);
    // Counted by place and not by man, so a substitute continues the count of the player whose
    // place he took.
    At(line.turnsOf, record.lineup) += record.GetRecord(Bat);
    line.runs += record.GetRecord(Runs);
    line.singles += record.GetRecord(Hit1);
    line.doubles += record.GetRecord(Hit2);
    line.triples += record.GetRecord(Hit3);
    line.homeruns += record.GetRecord(Homerun);
    // Two kinds of record count as a walk here, so Outcome::walk can stand for either.
    line.walks += record.GetRecord(Balls) + record.GetRecord(BallD);
    line.strikeouts += record.GetRecord(StrikeOut);
    line.sacrifices += record.GetRecord(SacrificeHit);
    line.steals += record.GetRecord(StealSuccess);
    line.stealTries += record.GetRecord(StealTry);
  }
}

ScoreBook::Line ScoreBook::Totals() {
  Line line;
  for (bool isHome : {false, true}) Add(line, RecordsOf(isHome));
  return line;
}

ScoreBook::Line ScoreBook::Totals(bool isHome) {
  Line line;
  Add(line, RecordsOf(isHome));
  return line;
}

std::string ScoreBook::Bases() {
  std::string bases = "---";
  for (int base = 1; base < kHomeBase; ++base) {
    // The text begins with first base, so base 3 goes to index 2.
    if (Game().playerMgr.GetPlayer(RoleAt(base))) bases[base - 1] = '0' + base;
  }
  return bases;
}

int ScoreBook::Errors() { return Info().gameScore->awayRecord.errors + Info().gameScore->homeRecord.errors; }

// Forces need every frame, because the moment when the ball reaches a base matters. The rest
// happens only when the state changes: arrivals are checked as TurnEnd begins, and the turn is
// entered as TurnEnd gives way to another state.
void ScoreBook::Watch() {
  CheckForces();
  StateType state = Game().GetGameState();
  if (state == lastState) return;
  if (state == StateType::TurnEnd) CheckArrivals();
  if (std::exchange(lastState, state) == StateType::TurnEnd) AfterTurn();
}

void ScoreBook::FollowReports() {
  followsReports = true;
  // The hook is global and keeps a pointer to this book. The book must therefore stay where it is,
  // and the destructor takes the hook away again.
  Match::GameKeeper::hooks().onSendTurnEnd.send = [this] {
    AfterTurn();
    return true;
  };
}

ScoreBook::~ScoreBook() {
  if (followsReports) Match::GameKeeper::hooks().onSendTurnEnd = {};
}

void ScoreBook::AfterTurn() {
  // This has to come first, since it sets the outs of the half back to 0 before the new ones are
  // counted.
  if (Info().inning() != atBat.inning || Info().inningType() != atBat.half) OpenHalf();
  bool isHome = atBat.half == InningType::Bottom;
  Side& side = sides[isHome];
  Line line;
  Add(line, RecordsOf(isHome));

  // The match counts the outs of the whole half, so this turn's share is the difference: from 1 to
  // 3 makes 2.
  int outs = Info().outCount - std::exchange(outsInHalf, Info().outCount);
  Expect(outs >= 0 && outsInHalf <= kOutsPerHalf, "the outs do not add up");
  side.outsMade += outs;
  doublePlays += outs >= 2;
  // Whoever came to bat and neither scored nor was put out is on base. With one man on, a single
  // that brings him home gives 1 + 1 - 1 - 0 = 1.
  menOn += (line.turns - side.line.turns) - (line.runs - side.line.runs) - outs;

  // `side.line` and `errorsSoFar` must keep the values of the last turn until the order is checked
  // and the play is judged.
  CheckOrder(side, line);
  Enter(line, outs);
  side.line = line;
  errorsSoFar = Errors();
  CheckBases();
  CheckRecords(side, isHome);
}

// The checks come before `atBat` is replaced, so that a fault is reported under the half that has
// just ended.
void ScoreBook::OpenHalf() {
  ExpectEqual(outsInHalf, kOutsPerHalf, "outs at the change of sides");
  bool wasTop = atBat.half == InningType::Top;
  // The bottom half has the same inning as the top before it, while a top half follows with the
  // next: after the bottom of inning 3 comes inning 4.
  Expect(Info().inningType() != atBat.half && Info().inning() == atBat.inning + !wasTop, "a half was skipped");
  atBat = {.inning = Info().inning(), .half = Info().inningType()};
  outsInHalf = menOn = 0;
}

// A turn can end without a plate appearance, for instance after a steal. The runs are then kept in
// `atBat` and entered later with the same batter.
void ScoreBook::Enter(const Line& line, int outs) {
  const Line& before = sides[atBat.half == InningType::Bottom].line;
  atBat.runs += line.runs - before.runs;
  bool hasBatted = line.turns > before.turns;
  // A batter whose turn is cut off by the third out on the bases or by the winning run is entered
  // too, with no result.
  bool isCutShort = (outs > 0 && Info().isThreeOuts()) || (line.runs > before.runs && Info().IsGameEnd());
  if (!hasBatted && !isCutShort) return;
  if (hasBatted) atBat.result = Judge(before, line, outs);
  if (hasBatted && atBat.result != Outcome::walk && atBat.result != Outcome::strikeout) atBat.ball = KindOfBall();
  plays.push_back(atBat);
  // The next plate appearance starts from the outs and bases that this turn has left.
  atBat = {.inning = atBat.inning, .half = atBat.half, .outs = outsInHalf, .bases = Bases()};
}

// The first counter that has grown decides, so a strikeout with a second out on the bases is a
// strikeout here, although AfterTurn also counts a double play. Only if no counter has grown do
// the outs and errors tell.
ScoreBook::Outcome ScoreBook::Judge(const Line& before, const Line& after, int outs) const {
  using enum Outcome;
  for (auto [counter, outcome] : {std::pair{&Line::singles, single},
                                  {&Line::doubles, double_},
                                  {&Line::triples, triple},
                                  {&Line::homeruns, homerun},
                                  {&Line::walks, walk},
                                  {&Line::strikeouts, strikeout},
                                  {&Line::sacrifices, sacrifice}}) {
    if (after.*counter > before.*counter) return outcome;
  }
  if (outs >= 2) return double_play;
  if (outs == 0) return Errors() > errorsSoFar ? error : choice;
  // The order has already moved on, so the man who batted is one place back. Adding the length
  // keeps this from going negative: in an order of nine, 0 leads to (0 + 9 - 1) % 9 = 8.
  int slot = (Game().attackTeam->curBattingOrder + Match::kBattingOrderLength - 1) % Match::kBattingOrderLength;
  auto batter = At(Game().attackTeam->batters, slot)->aiAttack();
  // With one out, the batter may be safe because another runner was put out in his place.
  return batter && !batter->play().isOut && batter->play().targetBase > 0 ? choice : out;
}

void ScoreBook::CheckOrder(Side& side, const Line& line) {
  // At most one turn is expected, and it must belong to the place that was due up; anything else
  // makes the two arrays differ.
  auto expected = side.line.turnsOf;
  if (line.turns > side.line.turns) {
    ++expected[side.dueUp];
    side.dueUp = (side.dueUp + 1) % Match::kBattingOrderLength;
  }
  Expect(line.turnsOf == expected, "somebody batted out of turn");
  ExpectEqual(Game().attackTeam->curBattingOrder, side.dueUp, "the place in the order that is due up");
  // Goes on from the match's own place, so that one slip is not reported again after every turn.
  side.dueUp = Game().attackTeam->curBattingOrder;
}

void ScoreBook::CheckBases() {
  if (Info().isThreeOuts() || Info().IsGameEnd()) return;
  // The set holds players, not roles, so it notices if two roles lead to the same man.
  std::set<const Match::Player*> runners;
  for (Role role : Match::kRunnerRoles) {
    if (auto runner = Game().playerMgr.GetPlayer(role))
      Expect(runners.insert(runner.get()).second, "one man is on two bases");
  }
  Expect(!runners.contains(Game().attackTeam->curBatter().get()), "the batter is on base");
  // Takes over the number that was found, so that a wrong count is reported once and not in each
  // later turn.
  ExpectEqual(Count(runners), std::exchange(menOn, Count(runners)), "men on base");
}

// Goes from the batter to the runner farthest ahead, so the target bases must never fall. Batter
// to 1 and first to 2 is sound; batter to 2 and first to 1 is a pass. Several runners may share
// home, but no other base.
void ScoreBook::CheckArrivals() {
  if (Info().isThreeOuts() || Info().IsGameEnd() || Info().isFoul) return;
  int behind = -1;
  for (int slot = 0; slot < kHomeBase; ++slot) {
    auto runner = Game().playerMgr.runnerMgr->GetRunner(RoleAt(slot));
    if (!runner || runner->play().isOut) continue;
    int base = runner->play().targetBase;
    Expect(base == kHomeBase || base != behind, Format("two runners are on base {0}", base));
    Expect(base >= std::exchange(behind, base), "a runner has passed another");
  }
}

void ScoreBook::CheckForces() {
  // In seconds: an umpire may call a runner safe if the ball was at the base less than this before him.
  constexpr float kTie = 0.15f;
  // The times belong to one play, so they are dropped as soon as it is over.
  if (Game().GetGameState() != StateType::Control || Info().isThreeOuts()) return beatenAt.Clear();
  const float now = Game().defenseAIMgr.clock().CurTime;
  for (int slot = 0; slot < kHomeBase; ++slot) {
    auto runner = Game().playerMgr.runnerMgr->GetRunner(RoleAt(slot));
    if (!runner || runner->play().isOut) continue;
    const int base = runner->play().targetBase;
    if (runner->play().isBaseReach) {
      // If the ball was not there first, the default gives a lead of 0. A ball at 3.00 s and a
      // runner at 3.10 s pass as a tie; a runner at 3.20 s should have been out.
      float lead = now - beatenAt.Get(slot, now);
      Expect(lead < kTie, Format("safe on base {0}, where the ball was {1:0.00} s before him", base, lead));
      beatenAt.Remove(slot);
    } else if (runner->isBaseCatchOutState() && !beatenAt.Contains(slot) && IsBallOnBag(base)) {
      beatenAt.Add(slot, now);
    }
  }
}

void ScoreBook::CheckRecords(const Side& side, bool isHome) {
  // The outs of the batting side are the work of the other team's pitchers.
  ExpectEqual(PitchersSum(!isHome, PitcherRecord::Type::Outs), side.outsMade, "the pitchers' outs");
  ExpectEqual(side.line.runs, ScoreOf(isHome), "the batters' runs");
}

void ScoreBook::Close() {
  Expect(Info().IsGameEnd(), "the game is not over");
  for (bool isHome : {false, true}) {
    int lead = ScoreOf(isHome) - ScoreOf(!isHome);
    CheckRecords(sides[isHome], isHome);
    // The winners need exactly one winning pitcher and the losers none; after a tie neither team
    // has one.
    ExpectEqual(PitchersSum(isHome, PitcherRecord::Type::Win), int(lead > 0), "winning pitchers");
    ExpectEqual(PitchersSum(isHome, PitcherRecord::Type::Lose), int(lead < 0), "losing pitchers");
    Expect(PitchersSum(isHome, PitcherRecord::Type::Save) <= int(lead > 0), "a save too many");
  }
}

void ScoreBook::Expect(bool isSound, std::string_view fault) {
  if (!isSound) faults.push_back(Format("{0} of inning {1}: {2}", NameOf(atBat.half), atBat.inning, fault));
}
