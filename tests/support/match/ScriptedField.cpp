/*
 * Stages single plays in one running match and reports what came of them. Each public play first
 * calls Arrange, which brings the match to the moment before a pitch with the wanted outs, runners
 * and score, then sets up its own event and ends in Follow. Follow plays the turn to its end while
 * Watch, WatchBall and Note write the diary and look for balls and players that jump. The outcome,
 * the diary and what was last seen belong to one play, so Arrange empties them.
 */
#include "tests/support/match/ScriptedField.h"

#include "app/frame/GameSetting.h"
#include "engine/anim/Animator.h"
#include "match/core/GameForceSystem.h"
#include "match/core/GameScore.h"
#include "match/core/Team.h"
#include "match/fielding/Shorthand.h"
#include "tests/support/match/LeagueGame.h"
#include "tests/support/match/ScoreBook.h"

using namespace Fielding;
using namespace Match;

namespace {

/// It is a fault if the ball jumps farther than this into a glove, or if a player moves farther than this in one frame.
/// In metres.
constexpr float kLongestReach = 3.5f, kLongestStride = 2;
/// With a roll of the dice this high no fielder makes an error, and with one this low every fielder does.
constexpr float kSafeRoll = 100, kFatalRoll = -1;

Ptr<DataManager> Watched() {
  Ptr<DataManager> setUp = LeagueGame::Scheduled(0);
  setUp->moduleType = PlayModuleType::SingleView;
  return setUp;
}

// Gives every player of a team the same speed, arm and defence, and the same value at every
// position, so that the outcome hangs on the scripted ball and not on who is in the lineup.
// `isAway` must match the team, because the script keeps the two sides apart.
void MakeRegulars(StatForceData& script, const Team& team, bool isAway) {
  constexpr int kRegular = 70;
  PositionValues anywhere;
  anywhere.fill(100);
  for (auto players : {std::span<const Ptr<Player>>(team.batters), std::span<const Ptr<Player>>(team.pitchers)}) {
    for (const Ptr<Player>& player : players) {
      if (!player) continue;
      script.SetPosition(player->playerID(), isAway, anywhere);
      for (auto stat : {PlayerAddStat::B_Speed, PlayerAddStat::B_Throw, PlayerAddStat::B_Defense}) {
        script.SetStat(player->playerID(), stat, kRegular, isAway);
      }
    }
  }
  (isAway ? script.isAwayAdjust : script.isHomeAdjust) = true;
}

// The point of contact is fixed, so that only the two angles and the speed of the swing tell one
// play from another. The script wants a force, which is worked out from the speed and the mass of
// the ball.
void ScriptContact(GameForceSystem& script, const ScriptedField::Swing& swing) {
  script.hitForce = {.hitPosition = {0, 0.9f, 0.4f},
                     .LHValue = swing.up,
                     .LRValue = swing.right,
                     .hitForce = PhysicsUtil::RevertForce(swing.speed * PhysicsUtil::cfBallMass),
                     .isForceHit = true};
}

/// Lets the defence plan the play once more without the script, because a scripted match has no errors.
void RollTheDice(GameManager& match, const ScriptedField::Swing& swing) {
  using enum ScriptedField::Hands;
  // Sure hands keep the script, and with it a defence without errors.
  if (swing.hands == Sure) return;
  match.gameForce.End();
  // Chance leaves the match's own rolls alone. The other choices settle both: Fumble sets -1 for
  // the fumble and 100 for the tunnel, so that just the wanted error happens.
  if (swing.hands != Chance) {
    match.EditInfo().errorDice.errorFumbleChance = swing.hands == Fumble ? kFatalRoll : kSafeRoll;
    match.EditInfo().errorDice.errorTunnelChance = swing.hands == Tunnel ? kFatalRoll : kSafeRoll;
  }
  // A fly out is already written down as the result, which a dropped ball would contradict, so it
  // is taken back before the new plan.
  if (match.gameInfo.hitResult == HitResult::FlyOut) {
    match.EditInfo().hitResult = match.gameInfo.isFoul ? HitResult::Foul : HitResult::GroundBall;
  }
  // Planned last, so that the plan finds the rolls and the result set above.
  match.playerMgr.Pre_Calculate_Defense(swing.isBunt);
}

/// Gives the user control of a team, without any automatic help, until this object is destroyed.
class Takeover {
 public:
  // Both the old flag and the old settings are saved by the same exchange that replaces them, so
  // nothing may be changed before this object is made.
  explicit Takeover(Team& team) : team(team), wasMine(std::exchange(team.bPlay, true)) {
    team.controlType = ControlType::Player;
  }
  ~Takeover() {
    team.controlType = ControlType::AI;
    team.bPlay = wasMine;
    GameSetting::IsPlayOptionAutoThrow = autoThrow;
    GameSetting::IsPlayOptionAutoRunning = autoRunning;
  }

 private:
  Team& team;
  bool wasMine;
  // These initialisers do the switching off; without them the computer would go on helping.
  bool autoThrow = std::exchange(GameSetting::IsPlayOptionAutoThrow, false);
  bool autoRunning = std::exchange(GameSetting::IsPlayOptionAutoRunning, false);
};

}  // namespace

// The statistics are scripted once for both teams and serve all the plays that follow.
ScriptedField::ScriptedField(uint64_t seed) : game(Watched(), seed) {
  GameManager& match = game.match();
  MakeRegulars(match.gameForce.statForce, *match.awayTeam, true);
  MakeRegulars(match.gameForce.statForce, *match.homeTeam, false);
}

// On success the match stands in ThrowWait, just before the pitch, which lets the caller change
// the pitch and then wait for ThrowStart. On failure `game.trouble` holds the reason.
bool ScriptedField::Arrange(const Situation& situation) {
  GameManager& match = game.match();
  auto isIn = [&](StateType state) { return [&match, state] { return match.GetGameState() == state; }; };
  // The frames are short enough to stop in every state, however fast the match runs.
  game.frameLength = Time::fixedDelta / 2;
  outcome = {};
  diary.clear();
  seen.Clear();
  // If the last play has left the match at the next pitch, it goes back to the batter's entrance,
  // so that every play is arranged from the same state.
  if (match.GetGameState() == StateType::PitchAndSteal) match.SetGameState(StateType::BatterAdmission, true);
  // Sudden death needs the bottom half, so a top half is closed with all its outs.
  if (situation.isSuddenDeath && Info().inningType() == InningType::Top) {
    if (!game.PlayUntil(isIn(StateType::BatterAdmission))) return false;
    EditInfo().outCount = kOutsPerHalf;
    match.SetGameState(StateType::ChangeInning, true);
  }
  if (!game.PlayUntil(isIn(StateType::BatterAdmission))) return false;

  GameScore& score = *Info().gameScore;
  score.inning = situation.isSuddenDeath ? kRegulationInnings : 1;
  // Follow reads the runs and errors of the play straight from these totals, so they must start at
  // 0.
  score.awayScore = score.homeScore = score.awayRecord.errors = score.homeRecord.errors = 0;
  EditInfo().outCount = situation.outs;
  EditInfo().ballCount = EditInfo().strikeCount = 0;
  match.defenseTeam->pitcher()->SetStaminaRate(1);
  match.playerMgr.ClearRunner();
  const Team& team = *match.attackTeam;
  for (int i = 0; i < Count(kRunnerRoles); ++i) {
    // The runners are the men who batted last, nearest first. With place 2 due up in an order of
    // nine, first base gets (2 + 9 - 1 - 0) % 9 = 1 and third base gets (2 + 9 - 1 - 2) % 9 = 8,
    // so nobody is both on base and at bat.
    int slot = (team.curBattingOrder + kBattingOrderLength - 1 - i) % kBattingOrderLength;
    if (At(situation.bases, i) != '-') match.playerMgr.CreateRunner(kRunnerRoles[i], At(team.batters, slot)->matchId());
  }
  match.gameForce.Reset();
  match.gameForce.Start();
  match.gameForce.pitchForce.isForcePitch = true;
  match.gameForce.pitchForce.pitchPosition = Utility::strikeZoneCenter;
  if (!game.PlayUntil(isIn(StateType::ThrowWait))) return false;
  // Clears any steal that was planned in the meantime, so that runners go only if the play asks
  // for it.
  EditInfo().stealInfo.Reset();
  return true;
}

ScriptedField::Outcome ScriptedField::Hit(const Situation& situation, const Swing& swing) {
  if (!Arrange(situation)) return {.faults = game.trouble};
  ScriptContact(game.match().gameForce, swing);
  // If the bat misses the ball, the batter tries again with the next pitch.
  auto isTried = [&] { return Info().isHit || game.match().GetGameState() == StateType::ThrowEnd; };
  do {
    // The result can be ignored: after an error or a standstill the next PlayUntil fails at once
    // for the same reason.
    game.PlayUntil(StateType::ThrowStart);
    EditInfo().swing.aiSwing = !swing.isBunt;
    EditInfo().swing.aiBunt = swing.isBunt;
    if (!game.PlayUntil(isTried)) return {.faults = game.trouble};
  } while (!Info().isHit);
  RollTheDice(game.match(), swing);
  // Destroyed in reverse order after Follow has returned. If both are set, the attack restores the
  // settings as the defence left them, and then the defence restores the original ones.
  std::optional<Takeover> defence, attack;
  if (situation.userFields) defence.emplace(*game.match().defenseTeam);
  if (situation.userRuns) attack.emplace(*game.match().attackTeam);
  return Follow();
}

// `base` is where the runner stands, not where he is going: 1 sends the man on first. The steal is
// set while the script is switched off.
ScriptedField::Outcome ScriptedField::Steal(const Situation& situation, int base) {
  if (!Arrange(situation)) return {.faults = game.trouble};
  game.match().gameForce.End();
  game.match().SetStealToggle(At(kRunnerRoles, base - 1), true);
  game.match().gameForce.Start();
  game.PlayUntil(StateType::ThrowStart);
  EditInfo().swing.aiSwing = EditInfo().swing.aiBunt = false;
  return Follow();
}

ScriptedField::Outcome ScriptedField::HitBatter(const Situation& situation) {
  if (!Arrange(situation)) return {.faults = game.trouble};
  // Throws to the side of the plate on which the batter stands.
  float side = game.match().playerMgr.batter()->GetPosition().x > 0 ? 1 : -1;
  EditInfo().pitch.pitchPos = EditInfo().pitch.pitchIndicatorPos = {0.7f * side, 1.1f};
  game.PlayUntil(StateType::ThrowStart);
  EditInfo().swing.aiSwing = EditInfo().swing.aiBunt = false;
  return Follow();
}

ScriptedField::Outcome ScriptedField::Walk(const Situation& situation) {
  if (!Arrange(situation)) return {.faults = game.trouble};
  // With three balls already counted, one wide pitch that nobody swings at completes the walk.
  EditInfo().ballCount = 3;
  EditInfo().pitch.pitchPos = EditInfo().pitch.pitchIndicatorPos = {1.2f, 0.9f};
  game.PlayUntil(StateType::ThrowStart);
  EditInfo().swing.aiSwing = EditInfo().swing.aiBunt = false;
  return Follow();
}

ScriptedField::Outcome ScriptedField::StrikeOut(const Situation& situation) {
  if (!Arrange(situation)) return {.faults = game.trouble};
  // With two strikes already counted, one pitch through the middle without a swing is enough.
  EditInfo().strikeCount = 2;
  game.PlayUntil(StateType::ThrowStart);
  EditInfo().swing.aiSwing = EditInfo().swing.aiBunt = false;
  return Follow();
}

ScriptedField::Outcome ScriptedField::Fan(const Situation& situation) {
  if (!Arrange(situation)) return {.faults = game.trouble};
  EditInfo().strikeCount = 2;
  // He swings at the third strike, and the script makes him miss.
  game.match().gameForce.hitForce.isHitMiss = true;
  game.PlayUntil(StateType::ThrowStart);
  EditInfo().swing.aiSwing = true;
  return Follow();
}

// Does not wait for ThrowStart, since the throw to the base takes the place of the pitch. `base`
// counts from 1, while the roles and BaseType start with first base at 0.
ScriptedField::Outcome ScriptedField::PickOff(const Situation& situation, int base, bool isStealing) {
  if (!Arrange(situation)) return {.faults = game.trouble};
  if (isStealing) game.match().SetStealToggle(At(kRunnerRoles, base - 1), true);
  EditInfo().pitch.holdBase = BaseType(base - 1);
  return Follow();
}

ScriptedField::Outcome ScriptedField::Follow() {
  GameManager& match = game.match();
  const int outsBefore = Info().outCount;
  // Starts as if the ball were held, so that a fielder who already has it is not noted as catching
  // it.
  wasHeld = true;
  game.frameLength = 1 / 60.f;
  // The condition does the watching: it runs before each frame, and so also sees the state in
  // which the play starts.
  bool hasEnded = game.PlayUntil([&] {
    Watch();
    onFrame();
    return match.GetGameState() == StateType::TurnEnd;
  });
  // Read while the match is still in TurnEnd, before the next state can change the outs for a new
  // half.
  outcome.outs = Info().outCount - outsBefore;
  outcome.runs = Info().awayScore() + Info().homeScore();
  outcome.errors = Info().gameScore->awayRecord.errors + Info().gameScore->homeRecord.errors;
  // Waits for the state after the turn, which `next` reports.
  hasEnded = hasEnded && game.PlayUntil([&] { return match.GetGameState() != StateType::TurnEnd; });
  // After the third out the runners leave the field a little later.
  outcome.bases = Info().isThreeOuts() ? "---" : ScoreBook::Bases();
  outcome.next = match.GetGameState();
  if (!hasEnded) outcome.faults += game.trouble;
  return outcome;
}

void ScriptedField::Watch() {
  const GameManager& match = game.match();
  if (!IsAnyOf(match.GetGameState(), StateType::Hit, StateType::Control, StateType::Hold)) {
    // Between plays the players are moved to their places; forgetting them here keeps that from
    // counting as a jump.
    seen.Clear();
    return;
  }
  outcome.seconds += game.frameLength * Time::scale;
  WatchBall();
  for (const DefenseAI* fielder : match.defenseAIMgr.Fielders()) {
    std::string doing = Format("{0} {1}", fielder->task().CurAction, fielder->task().ActionBase);
    // Only the holder's animation is part of the text. Each change of text makes a line in the
    // diary, so the others would fill it with every step.
    if (fielder == match.defenseAIMgr.holder().get())
      doing += Format(" in {0}", fielder->m_Player->animator->statePath());
    Note(fielder->role(), doing, fielder->FootPosition());
  }
  for (Role role : Match::kAttackerRoles) {
    if (Ref<PlayerAIAttack> runner = runners().GetRunner(role)) {
      Note(role,
           Format("{0} {1}{2}", runner->GetActionStatus(), runner->runState(),
                  runner->play().isOut     ? " OUT"
                  : runner->play().isScore ? " SCORES"
                                           : ""),
           runner->m_Player->GetFootStepPos_YZero());
    }
  }
}

void ScriptedField::WatchBall() {
  const GameManager& match = game.match();
  const bool isHeld = match.ballMgr.ballType == BallType::CatchBall;
  Ref<DefenseAI> holder = match.defenseAIMgr.holder();
  const float now = match.defenseAIMgr.clock().CurTime;
  // After the play the pitcher gets the ball back, which is not part of the play.
  if (isHeld && !wasHeld && holder && match.ballMgr.ballObject->IsUnder(*holder->m_Player->playerObject)) {
    // `ballPlace` is still the place from the frame before, so this is how far the ball had to go
    // to the glove in one frame.
    float gap = GroundDistance(ballPlace, holder->FootPosition());
    // Builds the chain of fielders who had the ball: roles 6, 4 and 3 in turn give "6-4-3".
    outcome.fielders += Format("{0}{1}", outcome.fielders.empty() ? "" : "-", ToInt(holder->role()));
    diary += Format("{0:0.00} {1} HAS THE BALL from {2:0.0} m away, {3:0.0} m high\n", now, holder->role(), gap,
                    ballPlace.y);
    if (gap > kLongestReach || ballPlace.y > kLongestReach + 1) {
      outcome.faults +=
          Format("the ball jumps {0:0.0} m from a height of {1:0.0} to {2}\n", gap, ballPlace.y, holder->role());
    }
  }
  if (wasHeld && !isHeld) diary += Format("{0:0.00} THE BALL FLIES\n", now);
  wasHeld = isHeld;
  // Must stay at the end, because the checks above need the place from the frame before.
  ballPlace = match.ballMgr.GetBallPos();
}

void ScriptedField::Note(Role role, std::string doing, Vec3 place) {
  // At first sight the player's present place stands in for the earlier one, so his stride is 0;
  // the empty text still brings him into the diary.
  const Seen before = seen.Get(role, {"", place});
  seen.Set(role, {doing, place});
  if (doing != before.doing) {
    diary += Format("{0:0.00} {1} at ({2:0.0} {3:0.0}): {4}\n", game.match().defenseAIMgr.clock().CurTime, role,
                    place.x, place.z, doing);
  }
  // Written as a negated comparison so that a place that is not a number counts as a fault too.
  if (float stride = Distance(before.place, place); !(stride < kLongestStride)) {
    outcome.faults += Format("{0} jumps {1:0.0} m: {2}\n", role, stride, doing);
  }
}
