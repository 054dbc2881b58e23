/*
 * Advances a baseball match pitch by pitch and turns its state into message bodies. Enter(pitch,
 * play) tires the pitcher, moves the runners, books runs and outs, then updates the count or the
 * batting order. The play-by-play entries of that play follow and add hits, walks and errors, so
 * they must come before the next play and before NextHalf(). Which TeamBook bats and which fields
 * follows from `half` alone, so flipping it swaps the roles everywhere. A TurnReport instead
 * overwrites much of this state with finished totals, and Close() settles the decisions at the
 * end.
 */
#include "standin/live/Scorebook.h"

#include "cards/rosters/TeamInfo.h"
#include "match/core/PitchCost.h"
#include "match/core/SetInfo.h"
#include "match/core/tables/GameRuleTBL.h"
#include "match/live/wire/PlayBodies.h"
#include "modes/versus/VersusUtility.h"

namespace StandIn {
namespace {

using namespace Match;
using Batting = BatterRecord::Type;
using Pitching = PitcherRecord::Type;

// The values are indexes into `pitchersOfRecord`, so their order must match that array's.
enum Decision { kWin, kLoss, kSave };

/// What an entry of the play-by-play adds to its player's and the pitcher's statistics, except for outs and runs.
struct Tally {
  bool isTurnAtBat = false;
  std::vector<Batting> batter;
  std::vector<Pitching> pitcher;
};

Tally TallyOf(GameSituationType situation) {
  using enum GameSituationType;
  static const std::map<GameSituationType, Tally> kTallies{
      {HIT, {true, {Batting::Hit1}, {Pitching::PHit}}},
      {HIT_2B, {true, {Batting::Hit2}, {Pitching::PHit}}},
      {HIT_3B, {true, {Batting::Hit3}, {Pitching::PHit}}},
      {HR, {true, {Batting::Homerun}, {Pitching::PHit, Pitching::PHomerun}}},
      {BB, {true, {Batting::Balls}, {Pitching::Balls}}},
      {HBP, {true, {Batting::BallD}, {Pitching::BallD}}},
      {SF, {true, {Batting::SacrificeHit}, {Pitching::SacrificeHit}}},
      {SAC, {true, {Batting::SacrificeHit}, {Pitching::SacrificeHit}}},
      {SO, {true, {Batting::StrikeOut}, {Pitching::PStrikeOut}}},
      {SB, {false, {Batting::StealTry, Batting::StealSuccess}}},
      {CS, {false, {Batting::StealTry}}},
  };
  // Errors and ordinary outs count as a turn at bat and nothing else. A situation in neither group
  // gives an empty tally, so its entry is listed but changes no statistics.
  return kTallies.contains(situation) ? kTallies.at(situation) : Tally{IsAnyOf(situation, E, GO, G_RO, AO, GDP, TP)};
}

}  // namespace

Scorebook::Scorebook(const MatchRules& rules, MatchTeam awayTeam, MatchTeam homeTeam)
    : away(std::move(awayTeam)),
      home(std::move(homeTeam)),
      inning(SetInfo{.gameInning = ToInt(rules.innings)}.startInning()),
      rules_(rules) {
  // This reads `rules_`, so it has to wait until the members are initialized.
  ResetCount();
}

// MoveRunners() also asks this in the middle of a play, when some runs are already booked but the
// play's outs are not.
bool Scorebook::isOver() const {
  GameScore score{inning, away.runs(), home.runs(), half, Versus::Utility::GetInningLimit(rules_.innings)};
  return score.IsGameEnd(count.outCount);
}

void Scorebook::ResetCount() {
  // Under this rule each turn starts at three balls and two strikes, so the next called pitch ends
  // it, while a foul changes nothing.
  bool isFull = rules_.rule == GameRule::FullCount;
  count.strikeCount = isFull ? 2 : 0;
  count.ballCount = isFull ? 3 : 0;
}

Play Scorebook::BeginPlay() const {
  // The first flag is the batter, who is there at the start of every play. A runner id of 0 means
  // an empty base.
  return {{true, runners[0].runner.id != 0, runners[1].runner.id != 0, runners[2].runner.id != 0}, count.outCount};
}

HitResult Scorebook::Call(bool isStrike) const {
  if (isStrike) return count.strikeCount < 2 ? HitResult::Strike : HitResult::StrikeOut;
  return count.ballCount < 3 ? HitResult::Ball : HitResult::Balls;
}

int Scorebook::Enter(const Msg::Pitch& pitch, const Play& play) {
  TirePitcher(pitch, play);
  // The outs are compared before and after the move, so that the pitcher is credited with those
  // made on the bases too: a double play that takes the count from 0 to 2 gives him two.
  int outsBefore = count.outCount, runs = MoveRunners(play);
  fielding().Counter(fielding().pitcher(), Pitching::Outs) += count.outCount - outsBefore;
  if (!play.endsTurnAtBat()) {
    CountPitch(play.result);
    return runs;
  }
  // This has to follow MoveRunners(), which still needs the old batter. If the half ends without
  // ending the turn, as on a runner caught stealing, `nextUp` stays and the same batter leads off
  // next time.
  batting().nextUp = (batting().nextUp + 1) % kBattingOrderLength;
  ResetCount();
  return runs;
}

void Scorebook::CountPitch(HitResult result) {
  count.ballCount += result == HitResult::Ball;
  // A foul raises the strikes from 0 to 1 or from 1 to 2, but never to 3.
  count.strikeCount += result == HitResult::Strike || (result == HitResult::Foul && count.strikeCount < 2);
}

void Scorebook::TirePitcher(const Msg::Pitch& pitch, const Play& play) {
  using enum DecreaseStaminaType;
  TeamBook& side = fielding();
  // Outcome()[0] is where the batter ends up. A ground ball on which he is out costs only as much
  // as a plain throw.
  bool isHit = IsAnyOf(play.result, HitResult::GroundBall, HitResult::GroundDouble) && play.Outcome()[0] != Play::kOut;
  // The pick-off is tested first, so it costs the same whatever came of it. It is not added to the
  // pitch count below either.
  DecreaseStaminaType effort = pitch.isPickOff()                   ? Hold
                               : play.result == HitResult::Homerun ? Homerun
                               : isHit                             ? Hit
                                                                   : Throw;
  auto role = PlayerPosition(side.team.Find(side.pitcher())->pitcherPosition);
  float cost = PitchCost({role, pitch.pitchRelease, std::clamp(pitch.releaseRate, 0.f, 1.f), rules_.rule}, effort, 1);
  side.SetStamina(side.pitcher(), side.stamina() - cost);
  side.pitchCount += !pitch.isPickOff();
}

int Scorebook::MoveRunners(const Play& play) {
  // The men are copied before the bases are cleared. Each runner keeps the pitcher whom he batted
  // against, so a run is charged to that pitcher even after a reliever has come in; only the
  // batter is paired with the current one.
  const std::array<xRunnerData, Play::kMen> men{
      {{batting().Named(batting().batter()), fielding().Named(fielding().pitcher())},
       runners[0],
       runners[1],
       runners[2]}};
  Play::Bases bases = play.Outcome();
  int runsBefore = batting().runs();
  runners = {};
  // A batter can come up twice in one half. A mark from his earlier turn must not excuse the
  // pitcher for a run in this one.
  if (play.endsTurnAtBat()) onByError_.erase(batting().batter());
  // The run that wins the match ends it, so nobody scores after it, except on a home run.
  for (int man = Play::kMen - 1; man >= 0; --man) {
    // The loop goes from the runner on third down to the batter, so the flag finally holds the
    // batter's own result. The order also decides who scores first: with the bases loaded and a
    // tie in the last half, the man from third ends the match, and those behind him no longer
    // count.
    hasBatterScored_ = bases[man] == Play::kScored && (play.result == HitResult::Homerun || !isOver());
    if (hasBatterScored_) Score(men[man]);
    // Bases 1 to 3 go to slots 0 to 2. A man who is out or has scored has no slot and leaves the
    // bases.
    if (HasIndex(runners, bases[man] - 1)) runners[bases[man] - 1] = men[man];
  }
  count.outCount += std::ranges::count(bases, Play::kOut);
  return batting().runs() - runsBefore;
}

void Scorebook::Score(const xRunnerData& man) {
  ++batting().runsByInning[inning];
  ++batting().Counter(man.runner.id, Batting::Runs);
  fielding().Counter(man.pitcher.id, Pitching::PRuns) += !onByError_.contains(man.runner.id);
  // The lead is taken after the run has been added. At 3-3 the next run makes it 1 and names the
  // pitchers; a further run makes it 2 and leaves them as they are. A run that ties the score
  // clears them.
  int lead = batting().runs() - fielding().runs();
  if (lead == 0) pitchersOfRecord = {};
  if (lead == 1) pitchersOfRecord = {batting().Named(batting().pitcher()), man.pitcher};
}

bool Scorebook::Enter(GameSituationInfo& entry) {
  // Entries are matched by their own player id and not by batter(), because Enter(pitch, play) has
  // already moved on to the next batter.
  if (entry.inning != inning || entry.inningType != half || !batting().team.Find(entry.key())) return false;
  // `extraValue` is added to the runs batted in, and one play can bring home no more than the
  // batter and three runners.
  if (entry.index >= TeamInfo::batterCount || entry.extraValue > Play::kMen) return false;
  entry.sequence = playByPlay.index + 1;
  playByPlay.Happend(entry);

  Tally tally = TallyOf(entry.situation);
  if (tally.isTurnAtBat) {
    batting().Counter(entry.key(), Batting::RBI) += entry.extraValue;
    tally.batter.push_back(Batting::Bat);
    tally.pitcher.push_back(Pitching::OpponentBat);
  }
  for (Batting counter : tally.batter) ++batting().Counter(entry.key(), counter);
  for (Pitching counter : tally.pitcher) ++fielding().Counter(fielding().pitcher(), counter);
  if (entry.situation == GameSituationType::E) AcquitPitcher(entry.key());
  return true;
}

void Scorebook::AcquitPitcher(int batter) {
  onByError_.insert(batter);
  // Score() has charged the run before the error is reported, so it is taken back here. The flag
  // is cleared with it, so a second error entry for the same play can't take off another run.
  if (std::exchange(hasBatterScored_, false)) --fielding().Counter(fielding().pitcher(), Pitching::PRuns);
}

void Scorebook::Enter(const Msg::TurnReport& turn) {
  TeamBook &bats = batting(), &fields = fielding();
  // The larger number wins, so a report can't lower a score that is already booked: with 2 in the
  // book and 1 in the report, it stays 2.
  bats.runsByInning[inning] = std::max(bats.runsByInning[inning], turn.playInningScore);
  bats.nextUp = turn.batterIndex % kBattingOrderLength;
  fields.pitchCount = turn.pitchCount;
  // The report's stamina and pitch count go to whoever is on the mound in this book, so a change
  // of pitcher has to be entered before the report.
  fields.SetStamina(fields.pitcher(), turn.pitcherStamina);
  count = turn.count;
  runners = turn.runners;
  pitchersOfRecord = turn.pitchersOfRecord;
  home.Store(turn.records.homePitchers, home.pitching);
  home.Store(turn.records.homeBatters, home.batting);
  away.Store(turn.records.awayPitchers, away.pitching);
  away.Store(turn.records.awayBatters, away.batting);
  for (const GameSituationInfo& entry : turn.situations) playByPlay.Happend(entry);
}

void Scorebook::ChargeError(int fielder) {
  TeamBook& side = fielding();
  if (!side.IsInLineup(fielder)) return;
  // The pitcher's errors are kept among his pitching counters. TeamBook::line() adds up both
  // kinds.
  ++(fielder == side.pitcher() ? side.Counter(fielder, Pitching::PError) : side.Counter(fielder, Batting::BError));
}

bool Scorebook::Change(Side side, const ChangeList& changes) {
  // The changes are tried on a copy, since each one builds on those before it and a later one may
  // fail. The real book stays untouched until all have passed.
  TeamBook changed = of(side);
  if (!std::ranges::all_of(changes, [&](const ChangeData& change) { return changed.Change(change); })) return false;
  if (changed.pitcher() != of(side).pitcher()) At(leadAtRelief_, side) = changed.runs() - of(Other(side)).runs();
  for (xRunnerData& base : runners) {
    // A substitute takes over the batting slot of the man he replaces, so the runner's old slot
    // leads to the new runner. This needs the old order, and therefore comes before the copy is
    // moved into place.
    auto slot = std::ranges::find(of(side).order, base.runner.id);
    if (side != battingSide() || slot == of(side).order.end()) continue;
    bool isByError = onByError_.contains(base.runner.id);
    base.runner = changed.Named(changed.order[slot - of(side).order.begin()]);
    // The substitute inherits the error, so his run is still not charged to the pitcher.
    if (isByError) onByError_.insert(base.runner.id);
  }
  of(side) = std::move(changed);
  return true;
}

void Scorebook::NextHalf() {
  // A half without runs gets an explicit 0, so that it appears in the line of innings. This and
  // the inning number depend on the old `half`, so both come before the flip.
  batting().runsByInning.try_emplace(inning);
  inning += half == InningType::Bottom;
  half = half == InningType::Top ? InningType::Bottom : InningType::Top;
  count.outCount = 0;
  ResetCount();
  runners = {};
  onByError_.clear();
  // After the flip, the fielding side is the one that has just batted. Its pitcher rested
  // meanwhile and recovers, but SetStamina() stops at his full stamina.
  TeamBook& rested = fielding();
  rested.SetStamina(rested.pitcher(), rested.stamina() + GameRuleTBL::GetData(GameRuleData::RECOVERY_INN_BASIC));
}

void Scorebook::Close() {
  constexpr int kStarterOutsToWin = 15, kSaveLead = 3, kLongReliefOuts = 9;
  batting().runsByInning.try_emplace(inning);
  if (away.runs() == home.runs()) return;
  Side side = away.runs() > home.runs() ? Side::Away : Side::Home;
  TeamBook& winners = of(side);
  auto outsOf = [&](int pitcher) { return winners.Counter(pitcher, Pitching::Outs); };

  int winner = pitchersOfRecord[kWin].id;
  // A starter needs 15 outs, which are five innings, for the win. With 14 in a nine-inning match
  // it goes to the last pitcher instead.
  bool isShortStart = winner == winners.pitchers.front() && outsOf(winner) < kStarterOutsToWin;
  if (isShortStart && rules_.innings == Versus::eInningType::Inning9) winner = winners.pitcher();
  pitchersOfRecord[kWin] = winners.Named(winner);
  ++winners.Counter(winner, Pitching::Win);
  ++of(Other(side)).Counter(pitchersOfRecord[kLoss].id, Pitching::Lose);

  int closer = winners.pitcher(), lead = At(leadAtRelief_, side);
  // The save depends on the winner chosen above, as nobody gets both. A closer who came in with a
  // lead of 1 to 3 needs one out, and with 4 or more he needs nine. Without a relief the stored
  // lead is 0, so there is no save.
  if (closer == winner || lead < 1 || outsOf(closer) < (lead <= kSaveLead ? 1 : kLongReliefOuts)) return;
  pitchersOfRecord[kSave] = winners.Named(closer);
  ++winners.Counter(closer, Pitching::Save);
}

Msg::MatchInfo Scorebook::Info() const {
  return {.homePitchCount = home.pitchCount,
          .awayPitchCount = away.pitchCount,
          .homeOrder = home.nextUp,
          .awayOrder = away.nextUp,
          .inningType = half,
          .inning = inning,
          .count = count,
          .score = {away.innings(), home.innings()},
          .records = Records(),
          .awayChanges = away.changes,
          .homeChanges = home.changes,
          .runners = runners,
          .pitchersOfRecord = pitchersOfRecord};
}

Msg::Records Scorebook::Records() const {
  return {home.Records(home.pitching), home.Records(home.batting), away.Records(away.pitching),
          away.Records(away.batting)};
}

Msg::RunnerInfo Scorebook::Field() const {
  return {{runners[0].runner, runners[1].runner, runners[2].runner}, inning, half};
}

Msg::BatterAdmission Scorebook::Admission() {
  // `nextUp` already points to the batter who is coming up, because Enter(pitch, play) advances it
  // as soon as a turn ends.
  Msg::BatterAdmission body{.order = batting().nextUp, .field = Field()};
  std::ranges::transform(body.kCounters, body.counters.begin(),
                         [&](Batting type) { return batting().Counter(batting().batter(), type); });
  return body;
}

Msg::BallCount Scorebook::BallCount() {
  TeamBook& side = fielding();
  // Stamina is rounded up, so 0.3 points are shown as 1 and only an exhausted pitcher shows 0.
  Msg::BallCount body{count, TruncToInt(std::ceil(side.stamina())), side.pitchCount};
  std::ranges::transform(body.kCounters, body.counters.begin(),
                         [&](Pitching type) { return side.Counter(side.pitcher(), type); });
  return body;
}

Msg::InningChange Scorebook::InningChange() const {
  // This describes the half to come, so it has to be built before NextHalf() flips the sides.
  Side next = Other(battingSide());
  return {of(next).nextUp, next == Side::Home, away.line(), home.line(), Totals()};
}

}  // namespace StandIn
