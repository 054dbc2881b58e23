#include "engine/draw/SceneCamera.h"
#include "match/actors/Player.h"
#include "match/actors/PlayerManager.h"
#include "match/core/GameGlobal.h"
#include "match/core/GameManager.h"
#include "match/core/Instance.h"
#include "match/core/Team.h"
#include "match/core/Utility.h"
#include "match/fielding/DefenseAI.h"
#include "match/fielding/DefenseAIManager.h"
#include "match/physics/BallManager.h"
#include "match/physics/GameCamera.h"
#include "match/physics/SmoothLookAt.h"
#include "match/running/AttackAIManager.h"
#include "match/running/PlayerAIAttack.h"

namespace Match {
namespace {

/// The camera never looks lower than this, and looks at this share of a ball's height.
constexpr float defaultTargetY = 0.9f, kBallHeightShare = 0.7f;
// Metres in one fixed step.
constexpr float kBallRiseStep = 0.5f, kThrownBallStep = 0.7f, kOtherTargetStep = 0.3f, kOrbitStep = 0.15f;
constexpr float kLowestOrbit = 1;
/// Seconds after a cut, and metres in one fixed step.
constexpr float kAimingTime = 0.05f, kPanStep = 1.2f;
/// How fast the look gathers pace on its way to where a hit will be fielded.
constexpr float kHitLookPace = 1.4f;
/// The lens is widest up to the first distance from home plate, and narrowest from the second on.
constexpr float kWideUpTo = 8, kNarrowFrom = 100;
constexpr float kBatterViewHaste = 3, kHastePerMetre = 0.0002f;
/// Degrees that are kept round a ball in flight, and how far off the look it may get before it is let go.
constexpr float kRoomRoundBall = 1, kFarthestOff = 28;
/// A wide shot reaches this much farther, so that the ball stays clear of the scoreboard, or of the clock of a home run
/// contest.
constexpr float kOverreach = 1.2f, kOverreachBelowClock = 1.45f;
constexpr int kFlightSamples = 16;
constexpr float kFlightOpeningTime = 0.8f;
/// Seconds by which a catch may come later than it was planned.
constexpr float kLateCatch = 0.2f;
/// In a watched game the shot leaves a fly at its highest point for the men below it. It gets there in the first of
/// these seconds, and holds the last of them before the catch.
constexpr float kComingDown = 0.8f, kLastFall = 0.25f;
/// Metres that are kept round a runner, and the seconds in which the shot opens to him.
constexpr float kRoomRoundRunner = 2.7f, kOpeningTime = 1.4f;
/// In metres, from bottom to top of the shot of the plate, and more for each metre that the next runner is away. It
/// makes up so much of the change in a second.
constexpr float kPlateHeight = 7, kHeightPerMetre = 0.35f, kPlatePanPace = 3;
/// Seconds from the end of a watched play to the cut to its hero, how long that waits for a throw and for a man who is
/// still busy, and how long a call is read.
constexpr float kLastLook = 0.6f, kPatience = 1.3f, kCallRead = 1.3f;
/// Metres from home plate beyond which the ball and a runner are too far apart for one shot. In a watched game, a cut
/// to the plate shows him better.
constexpr float kFarthestShared = 90, kFarthestSharedWatched = 45;
/// Seconds for which it stays where an umpire has called a runner, and at the plate when a run scores.
constexpr float kCallTime = 1, kPlateTime = 1.6f;
/// Seconds for which it shows the ball again after that.
constexpr float kShortestShot = 1;
/// A ball that rolls on for less time than this is not left alone.
constexpr float kShortestCut = 0.8f;
/// Metres from home plate within which a man is seen to score.
constexpr float kScoringDistance = 6;
/// Metres from home plate, and degrees off centre field: from the last on, the side stands would hide the corner.
constexpr float kCornersFrom = 60, kOpenUpTo = 28, kCornerBearing = 40;
constexpr float shaKeCycletime = 0.15f, shake_intensity = 20;

BallManager& Ball() { return Instance::gameMgr->ballMgr; }

Vec3 AtHeight(Vec3 point, float height) { return {point.x, std::max(height, defaultTargetY), point.z}; }

/// Those with which a play may end.
constexpr std::array kShotsOfPlay{CameraType::TraceCamera_01, CameraType::TraceCamera_02,
                                  CameraType::BehindCatch_Catcher, CameraType::Contend_base1, CameraType::Contend_home};

constexpr std::array kLeadRunnersFirst{E_PLAYER_POSITION::ePP_RUNNER_3B, E_PLAYER_POSITION::ePP_RUNNER_2B,
                                       E_PLAYER_POSITION::ePP_RUNNER_1B, E_PLAYER_POSITION::ePP_BATTER};

/// Of the runners who are not out, the one farthest round the bases that fits.
Ref<PlayerAIAttack> LeadRunner(const std::function<bool(const PlayerAIAttack&)>& fits) {
  for (auto role : kLeadRunnersFirst) {
    Ref<PlayerAIAttack> runner = Instance::gameMgr->playerMgr.runnerMgr->GetRunner(role);
    if (runner && !runner->play().isOut && fits(*runner)) return runner;
  }
  return {};
}

/// An infielder has the ball, and the batter is on his way to first.
bool IsPlayAtFirst() {
  const GameManager& game = *Instance::gameMgr;
  Ref<PlayerAIAttack> batter = game.playerMgr.runnerMgr->GetRunner(E_PLAYER_POSITION::ePP_BATTER);
  return game.gameInfo.isHit && Ball().ballType == BallType::CatchBall && batter && !batter->play().isOut &&
         batter->runState() == E_RUN_STATE::RunTo1B &&
         Match::Utility::IsInFielder(game.defenseAIMgr.play().CatchPlayerPosition);
}

/// The base at which a throw, or the glove that has caught it, is after a runner.
DEFENSE_ACTION_BASE BaseOfRace() {
  using enum DEFENSE_ACTION_BASE;
  if (IsPlayAtFirst()) return Base1;
  const DefenseAIManager& defense = Instance::gameMgr->defenseAIMgr;
  Ref<DefenseAI> tagger = defense.play().tag.TagDoPlayer;
  if (tagger && tagger->task().CurAction == DEFENSE_ACTION::eDR_TAG) return tagger->task().ActionBase;
  if (Ball().ballType != BallType::ThrowBall) return None;
  Ref<DefenseAI> receiver = defense.GetDefensePlayer(defense.play().ThrowTargetPlayer);
  Ref<PlayerAIAttack> runner = receiver ? defense.GetBaseAheadRunner(receiver->task().ActionBase) : nullptr;
  return runner && !runner->play().isOut && !runner->play().isBaseReach ? receiver->task().ActionBase : None;
}

/// His run may not count before the batter is safe.
bool IsHome(const PlayerAIAttack& runner) { return runner.play().isScore || runner.runState() == E_RUN_STATE::OnBaseH; }

bool IsAtPlate(const PlayerAIAttack& runner) {
  return Magnitude(Flat(runner.position())) < kScoringDistance &&
         (IsHome(runner) || runner.runState() == E_RUN_STATE::RunToH);
}

bool IsBoundForHome(const PlayerAIAttack& runner) { return runner.runState() == E_RUN_STATE::RunToH; }

bool IsAboutToScore(const PlayerAIAttack& runner) { return IsBoundForHome(runner) && IsAtPlate(runner); }

bool IsPlateInShot(const SceneCamera& camera) {
  Vec3 plate = camera.WorldToViewport(Vec3(0));
  return plate.x > 0 && plate.x < 1 && plate.y > 0 && plate.y < 1;
}

/// Seconds for which nothing happens to the ball: it has landed, and nobody is there yet.
float TimeUntilPickedUp() {
  const DefenseAIManager& defense = Instance::gameMgr->defenseAIMgr;
  bool isLoose =
      Ball().ballType == BallType::HitBall && Ball().ballPhysics.IsImpacted() && !defense.play().BallCatchDone;
  return isLoose ? defense.play().CatchTargetTime - defense.clock().CurTime : 0;
}

/// The runs of this play, with the one that is about to score.
int CountRuns() {
  return std::ranges::count_if(kLeadRunnersFirst, [](E_PLAYER_POSITION role) {
    Ref<PlayerAIAttack> runner = Instance::gameMgr->playerMgr.runnerMgr->GetRunner(role);
    return runner && !runner->play().isOut && (IsHome(*runner) || IsAtPlate(*runner));
  });
}

Ref<PlayerAIAttack> Scorer() {
  return LeadRunner([](const PlayerAIAttack& runner) { return runner.play().isScore; });
}

/// Once a hit has come to rest: the batter if nobody is out for him, else the man whom he brought in.
Ref<PlayerAIAttack> HeroOfHit() {
  const GameManager& game = *Instance::gameMgr;
  if (game.gameCamera.staysForCall() || !game.gameInfo.isHit || game.gameInfo.isThreeOuts() ||
      !game.defenseAIMgr.play().BallCatchDone || !game.playerMgr.runnerMgr->IsEnableTurnEnd()) {
    return {};
  }
  Ref<PlayerAIAttack> batter = LeadRunner([](const PlayerAIAttack& runner) { return runner.m_Player->isBatter(); });
  if (batter && game.playerMgr.GetOutRunnerCount() == 0) return batter;
  return Scorer();
}

/// Nothing more can come of this play.
bool IsPlayDecided() {
  const PlayerManager& players = Instance::gameMgr->playerMgr;
  bool isAnyoneLeft = static_cast<bool>(LeadRunner([](const PlayerAIAttack&) { return true; }));
  return players.IsEnableTurnEnd() || !isAnyoneLeft;
}

/// The fielder who has let a runner get there.
Ref<Player> Culprit() {
  for (const DefenseAI* fielder : Instance::gameMgr->defenseAIMgr.Fielders()) {
    if (fielder->task().currentTurnErrorCount > 0) return fielder->m_Player;
  }
  return {};
}

/// He has got there, or the catcher has not even thrown.
Ref<PlayerAIAttack> HeroOfSteal() {
  const GameManager& game = *Instance::gameMgr;
  if (game.gameInfo.isHit || game.playerMgr.GetOutRunnerCount() > 0) return {};
  return LeadRunner([&](const PlayerAIAttack& runner) { return game.gameInfo.stealInfo.IsStealing(runner.role()); });
}

/// An infielder tosses the ball to the pitcher.
bool IsGoingBack() {
  return Ball().ballType == BallType::ThrowBall &&
         Instance::gameMgr->defenseAIMgr.play().ThrowTargetPlayer == E_PLAYER_POSITION::ePP_NONE;
}

bool LeavesThePark() {
  return IsAnyOf(Instance::gameMgr->gameInfo.hitResult, HitResult::Homerun, HitResult::GroundDouble);
}

std::optional<Vec3> PlaceOfSuccess() {
  Ref<PlayerAIAttack> hero = HeroOfHit();
  if (!hero) return {};
  return AtHeight(hero->position(), 0);
}

std::optional<Vec3> PlaceOfRunnerBoundForHome() {
  Ref<PlayerAIAttack> runner = LeadRunner(IsBoundForHome);
  if (!runner) return {};
  return AtHeight(runner->position(), 0);
}

/// Whom an outfielder throws to, as soon as he has the ball, or the catcher on a steal.
std::optional<Vec3> PlaceOfReceiver() {
  const DefenseAIManager& defense = Instance::gameMgr->defenseAIMgr;
  E_PLAYER_POSITION thrower =
      Ball().ballType == BallType::ThrowBall ? defense.play().ThrowPlayer : defense.play().CatchPlayerPosition;
  Ref<DefenseAI> receiver = defense.GetDefensePlayer(defense.play().ThrowTargetPlayer);
  // Once the runner has been called the ball only goes back to the pitcher.
  bool isAfterRunner =
      defense.play().Situation == DEFENSE_SITUATION::Runner_Steal && !Instance::gameMgr->playerMgr.IsEnableTurnEnd();
  bool isLongThrow = !Match::Utility::IsInFielder(thrower) || isAfterRunner;
  if (!receiver || !isLongThrow) return {};
  return AtHeight(receiver->FootPosition(), 0);
}

}  // namespace

void GameCamera::UpdateFixedStep() {
  curCamTime += Time::fixedDelta;
  callAge += Time::fixedDelta;
  RememberFielder();
  if (isLock || !goCamera) return;
  if (actionType != CameraActionType::None && actionType != CameraActionType::Max) {
    UpdateTrace();
  } else {
    ShowHero();
  }
  UpdateShake();
}

void GameCamera::SetTargetPos() {
  if (isLock || !goCamera || !goTarget) return;
  targetPos = goTarget->position();
  if (!isTraceBall && Ball().ballType == BallType::HitBall) {
    float height = GameGlobal::moveCameraY / 2;
    targetPos.y = goCamera->position().y < height ? defaultTargetY : height;
  }
  LookAlongFoulLine();
  goCamera->LookAt(targetPos);
  camera()->fieldOfView -= std::exchange(widening, 0);
  TakeInFlight();
}

void GameCamera::LookAlongFoulLine() {
  const GameManager& game = *Instance::gameMgr;
  if (cameraType != CameraType::TraceCamera_02 || !game.isViewGame() || Ball().ballType != BallType::HitBall) return;
  Vec3 aim = game.defenseAIMgr.CatcherTarget_For_Camera();
  if (Magnitude(Flat(aim)) < kCornersFrom) return;
  float bearing = glm::degrees(std::atan2(aim.x, aim.z));
  float turn = bearing * glm::smoothstep(kOpenUpTo, kCornerBearing, std::abs(bearing));
  goCamera->SetPosition(FromAngles({0, turn, 0}) * goCamera->position());
}

void GameCamera::UpdateTrace() {
  DEFENSE_ACTION_BASE race = BaseOfRace();
  callTime = std::max(callTime - Time::fixedDelta, 0.f);
  if (race != DEFENSE_ACTION_BASE::None) callTime = kCallTime, isCallAtPlate = race == DEFENSE_ACTION_BASE::BaseH;
  if (ShowHero()) return;
  if (Ref<SmoothLookAt> lookAt = camLookAt(); lookAt->target) {
    targetPos = lookAt->target->position() + lookAt->offset;
    return;
  }
  if (!goTarget) return;
  traceTime += Time::fixedDelta;

  Vec3 next = NextLookPoint();
  if (!std::isfinite(Magnitude(next))) return;
  if (actionType == CameraActionType::BatterLink) {
    OrbitBatter();
  } else if (!isTraceBall && movePos != Vec3(0)) {
    goCamera->SetPosition(MoveTowards(goCamera->position(), movePos, StepAllowance()));
  }
  targetPos = next;
  if (isAfterError) targetAfterError = Lerp(targetAfterError, targetPos, Time::fixedDelta);
  goCamera->LookAt(isAfterError ? targetAfterError : targetPos);
  camera()->fieldOfView -= std::exchange(widening, 0);
  if (actionType != CameraActionType::BatterLink && !isTraceBall) UpdateZoom();
  TakeInFlight();
  TakeInRunner();
  CutToPlate();
  KeepGroundWhole();
}

Vec3 GameCamera::NextLookPoint() const {
  Vec3 target = goTarget->position();
  if (goTarget != Ball().ballObject) {
    return MoveTowards(targetPos, PlaceOfSuccess().value_or(AtHeight(target, target.y)), kOtherTargetStep);
  }
  if (IsGoingBack()) return MoveTowards(targetPos, PlaceOfSuccess().value_or(targetPos), kOtherTargetStep);
  if (actionType == CameraActionType::TraceHomerun) return target;
  if (actionType == CameraActionType::BatterLink || isTraceBall) return LookPointOnBall();
  if (Ball().ballType == BallType::HitBall) return LookPointOfBattedBall();
  return MoveTowards(targetPos, AtHeight(target, 0), kThrownBallStep);
}

Vec3 GameCamera::LookPointOnBall() const {
  Vec3 ball = goTarget->position(), eye = goCamera->position();
  float height = MoveTowards(targetPos.y, std::max(kBallHeightShare * ball.y, defaultTargetY), kBallRiseStep);
  float highest = eye.y + Magnitude(Flat(ball - eye)) * std::tan(glm::radians(GameGlobal::limitAngleX));
  return {ball.x, std::min(height, highest), ball.z};
}

Vec3 GameCamera::LookPointOfBattedBall() const {
  const GameManager& game = *Instance::gameMgr;
  const BallPhysics& flight = Ball().ballPhysics;
  Vec3 aim = LeavesThePark() ? flight.GetImpactPosition(0) : game.defenseAIMgr.CatcherTarget_For_Camera();
  if (actionType != CameraActionType::TraceHit) {
    // A cut aims at once. When the ball gets past its fielder, the shot pans on to the next.
    return traceTime < kAimingTime ? AtHeight(aim, aim.y) : MoveTowards(targetPos, AtHeight(aim, aim.y), kPanStep);
  }
  float step = traceTime * kHitLookPace / std::max(flight.GetImpactTime(0), Time::fixedDelta);
  return MoveTowards(targetPos, AtHeight(aim, kBallHeightShare * aim.y), step);
}

void GameCamera::OrbitBatter() {
  Ref<Player> batter = Instance::gameMgr->attackTeam->curBatter();
  if (!batter || !cameraSetter.curCameraData) return;
  // Who is out walks off, away from what is left of the play.
  if (Ref<PlayerAIAttack> runner = batter->aiAttack(); runner && runner->play().isOut) return;
  Vec3 feet = Flat(batter->GetPosition()), behind = cameraSetter.curCameraData->position;
  Vec3 goal = feet + LookRotation(targetPos - (feet + kAxisUp * behind.y)) * behind;
  goal.y = std::max(goal.y, kLowestOrbit);
  goCamera->SetPosition(MoveTowards(goCamera->position(), goal, kOrbitStep));
}

float GameCamera::StepAllowance() const {
  float speed = fovSpeed + (cameraType == CameraType::TraceCamera_01 ? kBatterViewHaste : 0);
  return Time::fixedDelta * speed + kHastePerMetre * Distance(goCamera->position(), Flat(targetPos));
}

void GameCamera::UpdateZoom() {
  // A throw is on its way before the look: the lens is set for where it will be caught.
  float out = InverseLerp(kWideUpTo, kNarrowFrom, Magnitude(Flat(PlaceOfReceiver().value_or(targetPos))));
  float goal = cameraType == CameraType::TraceCamera_01
                   ? Lerp(GameGlobal::fovAttackMax, GameGlobal::fovAttackMin, out)
                   : Lerp(GameGlobal::fovDefenseMax, GameGlobal::fovDefenseMin, out);
  camera()->fieldOfView = MoveTowards(camera()->fieldOfView, goal, StepAllowance());
}

void GameCamera::TakeInFlight() {
  const BallPhysics& flight = Ball().ballPhysics;
  bool followsFlight = IsAnyOf(cameraType, CameraType::TraceCamera_01, CameraType::TraceCamera_02);
  if (!followsFlight || goTarget != Ball().ballObject) return;
  if (Ball().ballType != BallType::HitBall) return;

  float now = flight.GetActionTime(), landing = std::max(flight.GetImpactTime(0), now);
  // What a fielder catches will not get there.
  const DefenseAIManager& defense = Instance::gameMgr->defenseAIMgr;
  if (float left = defense.play().CatchTargetTime - defense.clock().CurTime;
      defense.play().CatchTargetTime > 0 && left > -kLateCatch) {
    landing = std::min(landing, now + std::max(left, 0.f));
    float top = flight.GetImpactTime(0) / 2;
    if (Instance::gameMgr->isViewGame() && !LeavesThePark())
      now = Lerp(now, std::max(now, landing - kLastFall), glm::smoothstep(top, top + kComingDown, now));
  }
  // The first set-up takes over from the batter's view without a cut, and opens to the rest of the flight by and by.
  float opening = cameraType == CameraType::TraceCamera_01 ? glm::smoothstep(0.f, kFlightOpeningTime, traceTime) : 1;
  std::vector places{flight.GetPosition(now)};
  for (int sample = 1; sample <= kFlightSamples; ++sample) {
    Vec3 place = flight.GetPosition(Lerp(now, landing, 1.f * sample / kFlightSamples));
    places.push_back(Lerp(targetPos, place, opening));
  }
  // A ball alone is nothing to look at: once it is down, the man who runs after it is in the shot, too.
  Ref<DefenseAI> fielder = defense.holder();
  if (fielder && Instance::gameMgr->isViewGame() && !LeavesThePark()) {
    float share = glm::smoothstep(0.f, std::max(flight.GetImpactTime(0), Time::fixedDelta), flight.GetActionTime());
    places.push_back(Lerp(targetPos, AtHeight(fielder->FootPosition(), 0), share));
  }
  TakeIn(places, kRoomRoundBall);
}

void GameCamera::TakeInRunner() {
  bool followsPlay = IsAnyOf(cameraType, CameraType::TraceCamera_01, CameraType::TraceCamera_02);
  if (!followsPlay || Ball().ballType == BallType::HitBall) return;

  std::optional<Vec3> place = PlaceOfSuccess();
  float farthest = Instance::gameMgr->isViewGame() ? kFarthestSharedWatched : kFarthestShared;
  // He would make the man who is put out small.
  bool isOutFirst = Instance::gameMgr->isViewGame() && isRaceElsewhere();
  if (!place && !isOutFirst && Magnitude(targetPos) < farthest) place = PlaceOfRunnerBoundForHome();
  if (!place) place = PlaceOfReceiver();
  if (place) runnerSpot = runnerShare > 0 ? MoveTowards(runnerSpot, *place, kThrownBallStep) : *place;
  runnerShare = MoveTowards(runnerShare, place ? 1.f : 0.f, Time::fixedDelta / kOpeningTime);
  float share = glm::smoothstep(0.f, 1.f, runnerShare);
  float room = glm::degrees(std::atan2(kRoomRoundRunner, Distance(goCamera->position(), runnerSpot)));
  if (share > 0) TakeIn(std::array{Lerp(targetPos, runnerSpot, share)}, share * room);
}

void GameCamera::RememberFielder() {
  if (Ball().ballType == BallType::PitchBall) fielder = nullptr;
  if (Ball().ballType != BallType::HitBall) return;
  Ref<DefenseAI> catcher = Instance::gameMgr->defenseAIMgr.holder();
  fielder = catcher ? catcher->m_Player : nullptr;
}

Ref<Player> GameCamera::HeroOfPlay() const {
  if (Ref<Player> culprit = Culprit()) return culprit;
  Ref<PlayerAIAttack> unseen = runsSeen < CountRuns() ? Scorer() : nullptr;
  for (const Ref<PlayerAIAttack>& runner : {unseen, HeroOfHit(), HeroOfSteal()}) {
    // Who has scored may have left the field.
    if (runner && runner->m_Player->playerObject->activeInHierarchy()) return runner->m_Player;
  }
  if (fielder) return fielder;
  Ref<DefenseAI> holder = Instance::gameMgr->defenseAIMgr.holder();
  return holder ? holder->m_Player : nullptr;
}

bool GameCamera::ShowHero() {
  const GameManager& game = *Instance::gameMgr;
  bool followsPlay = Contains(kShotsOfPlay, cameraType);
  if (!followsPlay || !game.isViewGame() || LeavesThePark()) return false;
  bool isInPlay = game.GetGameState() == StateType::Control && !IsPlayDecided();
  if (heroShot.isOn()) {
    isInPlay ? heroShot.End(*camera()) : heroShot.Update(*camera());
    return heroShot.isOn();
  }
  bool isAtRest = game.GetGameState() == StateType::Control && !isInPlay && Ball().ballType != BallType::HitBall;
  restTime = isAtRest ? restTime + Time::fixedDelta : 0;
  if (restTime < kLastLook || callAge < kCallRead || plateTime > 0 || ballTime > 0 || staysForCall()) return false;
  Ref<Player> hero = HeroOfPlay();
  // A runner may yet make use of a throw.
  bool isOver = game.defenseAIMgr.play().BallCatchDone ||
                !LeadRunner([](const PlayerAIAttack& runner) { return !runner.play().isScore; });
  bool isReady = hero && isOver && HeroShot::IsReady(*hero);
  if (!hero || (restTime < kLastLook + kPatience && !isReady)) return false;
  camLookAt()->target = nullptr;
  heroShot.Begin(*camera(), hero);
  return true;
}

void GameCamera::CutToPlate() {
  bool followsPlay = IsAnyOf(cameraType, CameraType::TraceCamera_01, CameraType::TraceCamera_02);
  if (!followsPlay || !Instance::gameMgr->isViewGame()) return;
  plateTime = std::max(plateTime - Time::fixedDelta, 0.f);
  ballTime = std::max(ballTime - Time::fixedDelta, 0.f);

  int runs = CountRuns();
  runsSeen = std::min(runsSeen, runs);
  // After the third out whoever still runs home scores no more.
  bool scores = runs > runsSeen && !Instance::gameMgr->gameInfo.isThreeOuts();
  if (!isAtPlate && scores) {
    bool isInShot = IsPlateInShot(*camera());
    bool isFree = (!staysForCall() || isCallAtPlate) &&
                  (Ball().ballType != BallType::HitBall || TimeUntilPickedUp() > kShortestCut);
    if (isInShot) runsSeen = runs;
    isAtPlate = !isInShot && isFree && LeadRunner(IsAboutToScore);
    plateLook = Vec3(0);
    plateHeight = kPlateHeight;
  }
  if (!isAtPlate) return;
  Ref<PlayerAIAttack> next = LeadRunner(IsBoundForHome);
  if (scores) plateTime = kPlateTime, runsSeen = runs;
  // It leaves for a race to another base, and for the ball when nobody else comes and the play goes on.
  bool isEmpty = plateTime == 0 && !next && !IsPlayDecided();
  if (isEmpty) ballTime = kShortestShot;
  isAtPlate = !isRaceElsewhere() && !isEmpty;
  if (!next) next = Scorer();
  if (isAtPlate) LookAtPlate(next ? Flat(next->position()) : Vec3(0));
}

void GameCamera::LookAtPlate(Vec3 next) {
  float step = kPlatePanPace * Time::fixedDelta;
  plateLook = Lerp(plateLook, next / 2.f, step);
  plateHeight = Lerp(plateHeight, kPlateHeight + Magnitude(next) * kHeightPerMetre, step);
  Vec3 way = AtHeight(plateLook, 0) - goCamera->position();
  float change = 2 * glm::degrees(std::atan2(plateHeight / 2, Magnitude(way))) - camera()->fieldOfView;
  widening += change;
  camera()->fieldOfView += change;
  goCamera->SetRotation(LookRotation(way));
}

void GameCamera::KeepGroundWhole() {
  const SceneCamera& lens = *camera();
  float half = lens.fieldOfView / 2;
  // How far below the horizon the near plane meets the ground, at the lower edge of the shot.
  float lowest =
      glm::degrees(std::asin(Clamp01(goCamera->position().y * std::cos(glm::radians(half)) / lens.nearClip)));
  float tooLow = DeltaAngle(0, goCamera->angles().x) + half - lowest;
  if (tooLow > 0) goCamera->SetRotation(goCamera->rotation() * AngleAxis(-tooLow, kAxisRight));
}

void GameCamera::OpenToReceiver() {
  std::optional<Vec3> place = PlaceOfReceiver();
  if (!place) return;
  runnerSpot = *place;
  runnerShare = 1;
}

void GameCamera::TakeIn(std::span<const Vec3> points, float room) {
  // The edges of the shot, in degrees right of and above where it looks.
  SceneCamera& lens = *camera();
  Vec2 shape(lens.aspect(), 1), high = shape * lens.fieldOfView / 2.f, low = -high;
  Vec3 eye = goCamera->position();
  Quat look = goCamera->rotation();
  float overreach = Instance::gameMgr->isHomerun() ? kOverreachBelowClock : kOverreach;
  for (Vec3 point : points) {
    Vec3 way = glm::conjugate(look) * (point - eye);
    Vec2 seen = glm::degrees(Vec2(std::atan2(way.x, way.z), std::atan2(way.y, way.z)));
    seen = glm::clamp(seen * overreach, -kFarthestOff, kFarthestOff);
    low = glm::min(low, seen - room);
    high = glm::max(high, seen + room);
  }
  Vec2 needed = (high - low) / shape, middle = glm::radians(high + low) / 2.f;
  widening = std::max(needed.x, needed.y) - lens.fieldOfView;
  lens.fieldOfView += widening;
  goCamera->LookAt(eye + look * Vec3(glm::tan(middle), 1));
}

void GameCamera::Shake() {
  if (!goCamera) return;
  if (shakeTime <= 0) originFov = camera()->fieldOfView;
  shakeTime = 2 * shaKeCycletime;
}

void GameCamera::UpdateShake() {
  if (shakeTime <= 0) return;
  shakeTime = std::max(shakeTime - Time::fixedDelta, 0.f);
  constexpr float half = shaKeCycletime / 2;
  camera()->fieldOfView = originFov + (half - std::abs(std::fmod(shakeTime, shaKeCycletime) - half)) * shake_intensity;
}

}  // namespace Match
