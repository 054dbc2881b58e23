// The half inning of a made-up user: one roll decides each turn at bat, and the runners advance as far as the batter.
#include "cards/PlayerBase.h"
#include "cards/records/BatterRecord.h"
#include "cards/records/PitcherRecord.h"
#include "league/MatchTypes.h"
#include "match/core/GameSituationType.h"
#include "standin/Peers.h"
#include "standin/turnversus/TurnMatch.h"

namespace StandIn {
namespace {

using enum Match::GameSituationType;
using Batting = BatterRecord::Type;
using Pitching = PitcherRecord::Type;

// `bases` is how far the batter gets, and 0 means that he is out. The two last fields name the
// counters that go up besides those that change at every turn at bat.
struct Outcome {
  Match::GameSituationType play;
  int percent, bases;
  std::optional<Batting> forBatter;
  std::vector<Pitching> forPitcher;
};

// The percentages must add up to 100, or a high roll would find no outcome. A roll of 70 goes to
// 51, 27, 5 and then -3, which is a walk.
const Outcome& RollOutcome(Peers& peers) {
  static const Outcome kOutcomes[] = {{SO, 19, 0, Batting::StrikeOut, {Pitching::Outs, Pitching::PStrikeOut}},
                                      {GO, 24, 0, {}, {Pitching::Outs}},
                                      {AO, 22, 0, {}, {Pitching::Outs}},
                                      {BB, 8, 1, Batting::Balls, {Pitching::Balls}},
                                      {HIT, 16, 1, Batting::Hit1, {Pitching::PHit}},
                                      {HIT_2B, 6, 2, Batting::Hit2, {Pitching::PHit}},
                                      {HIT_3B, 1, 3, Batting::Hit3, {Pitching::PHit}},
                                      {HR, 4, 4, Batting::Homerun, {Pitching::PHit, Pitching::PHomerun}}};
  int roll = peers.Roll(100);
  return *FindIf(kOutcomes, [&](const Outcome& outcome) { return (roll -= outcome.percent) < 0; });
}

/// Player ids from the plate to third base; 0 for nobody.
using Bases = std::array<int, 4>;

/// Moves the batter and the runners, and returns those who score.
std::vector<int> Advance(Bases& bases, const Outcome& outcome) {
  // A walk only moves the runners who are forced.
  int movers = outcome.play == BB ? int(std::ranges::find(bases, 0) - bases.begin()) : Count(bases);
  std::vector<int> scorers;
  // Starts with the foremost runner, so that a base is empty before the next one reaches it. On a
  // walk with runners on first and third, the first gap is second base: two people move, and the
  // runner on third stays. An out moves nobody.
  for (int base = movers - 1; base >= 0 && outcome.bases > 0; --base) {
    int runner = std::exchange(bases[base], 0);
    // Whoever gets past third base scores. On a double, the runner from third reaches 5 and
    // scores, while the one from first stops at 3. On a home run, the batter scores too.
    if (runner) (HasIndex(bases, base + outcome.bases) ? bases[base + outcome.bases] : scorers.emplace_back()) = runner;
  }
  return scorers;
}

// The order of the details is fixed: `PlaysOf` reads inning, half, situation and runs at 1, 2, 3
// and 8.
GameInProgress::Play Tell(const GameInProgress::Progress& now, const MatchPlayer& batter, const Outcome& outcome,
                          int runs) {
  int overall = batter.Build()->overall();
  return {batter.playerID,
          batter.uniqueID,
          {/*user-created*/ false, now.inning, now.half, uint8_t(outcome.play), batter.enchant, batter.batterPosition,
           batter.batterSlot, uint8_t(overall), uint8_t(runs), batter.rank, batter.isAwakened, batter.potentialGrade}};
}

}  // namespace

// Changes the same state that a client's reports would, but leaves it to the caller to close the
// half.
void TurnMatch::PlayHalf(Peers& peers) {
  constexpr int kPitchesToABatter = 4;
  GameInProgress::Progress& now = game.now;
  GameInProgress::Side &batting = now.sides[now.half], &fielding = now.sides[1 - now.half];
  Counters& pitcher = fielding.lines.pitching[fielding.pitcher];
  // The score is checked before each batter, so the half can end before the last out. The bases
  // start empty.
  for (Bases bases{}; now.outs < Match::kOutsPerHalf && !IsDecided();) {
    const MatchPlayer& batter = *FindIf(
        game.teams[now.half].players, [&](const MatchPlayer& each) { return each.batterSlot == batting.batterIndex; });
    const Outcome& outcome = RollOutcome(peers);
    // Also replaces a batter who was out, as `Advance` leaves him at the plate.
    bases.front() = batter.playerID;
    std::vector<int> scorers = Advance(bases, outcome);
    int runs = Count(scorers);

    Counters& line = batting.lines.batting[batter.playerID];
    ++At(line, Batting::Bat);
    // Everyone who scores counts as batted in, also on a walk with the bases full.
    At(line, Batting::RBI) += runs;
    if (outcome.forBatter) ++At(line, *outcome.forBatter);
    for (int scorer : scorers) ++At(batting.lines.batting[scorer], Batting::Runs);
    ++At(pitcher, Pitching::OpponentBat);
    At(pitcher, Pitching::PRuns) += runs;
    for (Pitching counter : outcome.forPitcher) ++At(pitcher, counter);

    now.plays.push_back(Tell(now, batter, outcome, runs));
    now.outs += outcome.bases == 0;
    // `IsDecided` needs these runs before the next batter.
    batting.runs[now.inning] += runs;
    // Goes back to slot 0 after the last one. The side keeps the index, so its next half goes on
    // with the next batter.
    batting.batterIndex = (batting.batterIndex + 1) % Match::kBattingOrderLength;
    fielding.pitchCount += kPitchesToABatter;
  }
}

}  // namespace StandIn
