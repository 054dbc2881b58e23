#include "match/presentation/audio/CommentaryConditions.h"

#include "league/GameGlobal.h"
#include "league/tables/TeamListTBL.h"
#include "match/actors/PlayerManager.h"
#include "match/core/DataManager.h"
#include "match/core/GameManager.h"
#include "match/core/Instance.h"
#include "match/core/Team.h"
#include "match/fielding/DefenseAI.h"
#include "match/fielding/DefenseAIManager.h"
#include "match/physics/BallManager.h"
#include "match/presentation/audio/CommentaryManager.h"
#include "match/running/PlayerAIAttack.h"

namespace {

using namespace Match;
using enum E_PLAYER_POSITION;

// The commentator may say a recorded line if its condition holds. The number `param` names the case of the condition
// for which the line was recorded, such as a steal of second base; 0 often stands for any case.

bool IsBatted() { return Game().ballMgr.ballType == BallType::HitBall; }
bool IsWithin(float value, float low, float high) { return value >= low && value <= high; }

/// Each `param` from `first` on has its answer in the list; for any other the answer is false.
bool Pick(int param, int first, std::initializer_list<bool> answers) {
  return param >= first && param < first + Count(answers) && answers.begin()[param - first];
}

// The state of the game.

bool IsRivalMatch() {
  const TeamListData* home = TeamListTBL::Find(Game().homeTeam->teamInfo->teamID);
  return home &&
         Contains(std::array{home->teamRival1, home->teamRival2, home->teamRival3}, Game().awayTeam->teamInfo->teamNo);
}

bool PreInningScored(int param) {
  bool userBats = (Info().inningType() == InningType::Bottom) == Game().homeTeam->isMyTeam();
  int runs = userBats ? Info().inningScore() : -Info().inningScore();
  return Pick(param, 0, {true, runs == 0, runs > 0, runs < 0});
}

bool Standing(int param) {
  int homeLead = Info().homeScore() - Info().awayScore();
  int lead = Game().homeTeam->isMyTeam() ? homeLead : -homeLead;
  return Pick(param, 0, {lead > 0, lead < 0, lead == 0});
}

bool BasesOccupied(int param) {
  // By `param`: the bases that must be occupied, with a bit for each, first base lowest.
  constexpr std::array kBases{-1, 0b001, 0b010, 0b100, 0b011, 0b101, 0b110, 0b111};
  int occupied = 0;
  for (int base = 0; auto role : kRunnerRoles) occupied |= bool(Game().playerMgr.GetPlayer(role)) << base++;
  return HasIndex(kBases, param) && kBases[param] == occupied;
}

/// `param` is 0 for no runner, 1 for any runner, or the number of the player whom the remark is about.
bool RunnerExist(int param, int playerID) {
  return param == (Game().playerMgr.IsEmptyRunner() ? 0 : 1) || (playerID != 0 && playerID == param);
}

bool HitsToday(int param, int atBats, int hits) {
  // The `param` for a batter without a hit: the first is for two at-bats, the next for three, and so on. Each hit adds
  // 1 to it.
  constexpr std::array kHitless{9, 0, 4, 12};
  return HasIndex(kHitless, atBats - 2) && hits >= 0 && hits <= atBats && param == kHitless[atBats - 2] + hits;
}

// The pitch.

bool FirstBall(int param) { return param == 0 || (param <= 3 && Info().ballCount + Info().strikeCount == param - 1); }

/// `param` numbers the counts of balls and strikes: 1-0, 2-0, 3-0, 0-1, 1-1 and so on to 3-2.
bool BallCount(int param) {
  return param >= 0 && param <= 10 && Info().ballCount == (param + 1) % 4 && Info().strikeCount == (param + 1) / 4;
}

bool BallJudge(int param) {
  using enum HitResult;
  HitResult result = Info().hitResult;
  bool swung = Info().swing.isSwing;
  return Pick(
      param, 0,
      {result == Ball, result == Balls, result == HitByPitch, result == Strike, result == Strike && swung,
       result == StrikeOut && swung, result == StrikeOut && !swung, Info().pitch.pitchRelease == PitchRelease::Fail});
}

// The batted ball.

/// `param` is 0 for left, 1 for right, 2 for straight back.
bool FoulDirection(int param) {
  float side = Info().ball.LRValue;
  return Pick(param, 0, {side > -100 && side <= -40, side >= 40 && side < 100, std::abs(side) >= 100});
}

bool FoulCall(int param) {
  return Pick(param, 0, {true, Info().hitResult == HitResult::FlyOut}) || FoulDirection(param - 2);
}

/// `param` is 0 for any direction, 1 for toward first, 2 for toward the mound, 3 for toward third.
bool BuntDirection(int param) {
  float side = Info().ball.LRValue;
  bool isTowardFirst = side >= 22.5f && side < 50, isTowardThird = side <= -22.5f && side > -50;
  return Pick(param, 0, {true, isTowardFirst, std::abs(side) < 22.5f, isTowardThird});
}

enum class Field { Left, LeftCentre, Centre, RightCentre, Right };

Field FieldOfFlight() {
  float side = Info().ball.LRValue;
  return Field((side >= -23) + (side >= -9) + (side >= 9) + (side >= 23));
}

bool InFieldHitDirection(int param) {
  const GameInfo& info = Info();
  if (info.impactDistance > 60) return false;
  if (param == 0) return true;
  if (!IsBatted()) return false;
  auto goes = [&](float from, float to) { return IsWithin(info.ball.LRValue, from, to); };
  bool isLow = IsWithin(info.ball.LHValue, 5, 10);
  if (param <= 4) {
    return isLow && info.ball.hitForce >= 300 &&
           Pick(param, 1, {goes(40, 50), goes(5, 20), goes(-20, -5), goes(-50, -40)});
  }
  bool isComebacker = IsWithin(info.ball.LHValue, 0, 6) && goes(-5, 5);
  bool isSoft = isLow && info.ball.hitForce <= 400;
  bool isPopUp = info.ball.hitForce > 100 && IsWithin(info.ball.LHValue, 40, 90);
  return info.impactDistance <= 50 &&
         Pick(param, 5, {isComebacker, isSoft && goes(20, 40), isSoft && goes(-40, -20), isPopUp});
}

bool OutFieldHitDirection(int param) {
  using enum Field;
  if (param == 0) return true;
  if (!IsBatted()) return false;
  if (Info().impactDistance > GameGlobal::bigHitDistance) return param == 6;
  Field to = FieldOfFlight();
  return Pick(param, 1, {to == Left, to == Centre, to == Right, to == LeftCentre, to == RightCentre});
}

/// From 1 along the first-base line to 7 along the third-base line.
int LaneOfGrounder() {
  constexpr std::array kBorders{30, 20, 10, -10, -20, -30};
  return 1 + std::ranges::count_if(kBorders, [](int border) { return Info().ball.LRValue <= border; });
}

bool HitDirection(int param) {
  // The `param` of a short and of a long fly ball to each part of the field, from left to right.
  constexpr std::array kShallow{8, 14, 10, 15, 12}, kDeep{9, 14, 11, 15, 13};
  constexpr int kDownLeftLine = 16, kDownRightLine = 17, kOffTheWall = 18;
  if (param == 0) return true;
  if (!IsBatted()) return false;
  Vec3 wall;
  int flight;
  if (Game().ballMgr.ballPhysics.IsCollision(wall, flight) && flight == 0) return param == kOffTheWall;

  const GameInfo& info = Info();
  if (info.ball.LHValue <= 10 && info.impactDistance <= GameGlobal::outFieldDistance) return param == LaneOfGrounder();
  if (param == kDownLeftLine) return info.ball.LRValue < -40;
  if (param == kDownRightLine) return info.ball.LRValue > 40;
  bool isDeep = info.impactDistance >= GameGlobal::bigHitDistance;
  return param == (isDeep ? kDeep : kShallow)[ToInt(FieldOfFlight())];
}

// Fielders and runners.

bool DefenderCatch(int param) {
  constexpr std::array kFielders{ePP_NONE, ePP_P,  ePP_1B, ePP_2B, ePP_SS, ePP_3B, ePP_P, ePP_LF,
                                 ePP_RF,   ePP_CF, ePP_C,  ePP_1B, ePP_2B, ePP_SS, ePP_3B};
  E_PLAYER_POSITION fielder = Game().defenseAIMgr.play().CatchPlayerPosition;
  bool asksForGrounder = param >= 2 && param <= 6;
  if (fielder == ePP_NONE || asksForGrounder == (Info().hitResult == HitResult::FlyOut)) return false;
  return param == 0 || (HasIndex(kFielders, param) && kFielders[param] == fielder);
}

Ref<DefenseAI> ThrowTarget() {
  return Game().defenseAIMgr.GetDefensePlayer(Game().defenseAIMgr.play().ThrowTargetPlayer);
}

bool IsThrownTo(int base) {
  using enum DEFENSE_ACTION_BASE;
  Ref<DefenseAI> target = ThrowTarget();
  return target && base >= ToInt(Base1) && base <= ToInt(Relay) && ToInt(target->task().ActionBase) == base;
}

/// Called when a steal has failed; true if it was a steal of the base that `param` names: 1 to 3 for second base to
/// home, 0 for any. The runner went for the base of the fielder who is thrown to or, without a throw, who tags him.
bool StealFail(int param) {
  Ref<DefenseAI> fielder = ThrowTarget();
  if (!fielder) fielder = Game().defenseAIMgr.play().tag.TagDoPlayer;
  return fielder && (param == 0 || (param >= 1 && param <= 3 && ToInt(fielder->task().ActionBase) == param + 1));
}

bool IsStealerFast() {
  constexpr int kFast = 80;
  for (auto role : kRunnerRoles) {
    Ref<Player> runner = Game().playerMgr.GetPlayer(role);
    if (!runner || !Info().stealInfo.IsStealing(role)) continue;
    if (Ref<PlayerAIAttack> ai = runner->aiAttack(); ai && !ai->play().isOut) {
      return runner->playerStatus->GetStatus(PlayerStatusType::C_Speed) >= kFast;
    }
  }
  return false;
}

}  // namespace

bool IsConditionMet(const CommentaryManager& commentary, CommentatorCheckType func, int param) {
  using Check = CommentatorCheckType;
  const GameInfo& info = Info();
  switch (func) {
    case Check::Random:
      return true;
    case Check::RivalMatch:
      return param == 0 || (param == 1 ? IsRivalMatch() : Instance::dataMgr->setInfo.stadiumID == param);
    case Check::PreInningScored:
      return PreInningScored(param);
    case Check::OverTime:
      return info.inning() == kRegulationInnings + 1 && info.inningType() == InningType::Top;
    case Check::GameResult:
      return Standing(param);
    case Check::OutCount:
      return info.outCount == param && !info.isThreeOuts();
    case Check::Runner:
      return BasesOccupied(param);
    case Check::BatterAdmission:
      return param == 0 || param == commentary.playerID;
    case Check::ThreeBA_OrMore:
      return HitsToday(param, commentary.m_AtBat, commentary.m_Hits);
    case Check::HomerunBefore:
      return param == 0 && commentary.m_bHomerun;
    case Check::RunnerExist:
      return RunnerExist(param, commentary.playerID);
    case Check::FirstBall:
      return FirstBall(param);
    case Check::BallCount:
      return BallCount(param);
    case Check::BallJudge:
      return BallJudge(param);
    case Check::HoldBase:
      return param == 0 || (info.pitch.holdBase <= BaseType::Base_3 && param == ToInt(info.pitch.holdBase) + 1);
    case Check::FoulDirection:
      return FoulDirection(param);
    case Check::BuntDirection:
      return BuntDirection(param);
    case Check::InFieldHitDirection:
      return InFieldHitDirection(param);
    case Check::OutFieldHitDirection:
      return OutFieldHitDirection(param);
    case Check::DefenderCatch:
      return DefenderCatch(param);
    case Check::Hit:
      return HitDirection(param);
    case Check::Homerun:
      return param == 0 || param == Game().playerMgr.GetRunnerCount() + 1;
    case Check::FoulCall:
      return FoulCall(param);
    case Check::Error:
      return Pick(param, 0, {true, IsBatted(), Game().ballMgr.ballType == BallType::ThrowBall});
    case Check::HustlePlay:
      return param == 0;
    case Check::DefenderThrow:
      return param == 0 || IsThrownTo(param);
    case Check::DefenderThrowResult:
      return Pick(param, 0, {true, info.turnResult == TurnResult::Out, info.turnResult == TurnResult::Safe});
    case Check::HoldJudge:
      return param == (info.turnResult == TurnResult::Out ? 1 : 0);
    case Check::Steal:
      return HasIndex(kRunnerRoles, param) && info.stealInfo.IsStealing(kRunnerRoles[param]);
    case Check::StealSuccess:
      return param == 0 || (param == 1 && IsStealerFast());
    case Check::StealFail:
      return StealFail(param);
    default:
      return false;
  }
}
