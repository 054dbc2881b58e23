// The cuts of a watched play that the play itself gives cause for.

#include "engine/draw/SceneCamera.h"
#include "match/actors/Player.h"
#include "match/core/GameManager.h"
#include "match/fielding/DefenseAI.h"
#include "match/fielding/DefenseAIManager.h"
#include "match/physics/BallManager.h"
#include "match/physics/GameCamera.h"
#include "match/physics/SmoothLookAt.h"
#include "match/physics/Spotlight.h"
#include "match/running/PlayerAIAttack.h"

namespace Match {
namespace {

/// Those with which a play may end.
constexpr std::array kShotsOfPlay{CameraType::TraceCamera_01, CameraType::TraceCamera_02,
                                  CameraType::BehindCatch_Catcher, CameraType::Contend_base1, CameraType::Contend_home};

/// In metres, from bottom to top of the shot of the plate, and more for each metre that the next runner is away. It
/// makes up so much of the change in a second.
constexpr float kPlateHeight = 7, kHeightPerMetre = 0.35f, kPlatePanPace = 3;
/// Seconds for which it stays at the plate when a run scores, and for which it shows the ball again after that.
constexpr float kPlateTime = 1.6f, kShortestShot = 1;
/// A ball that rolls on for less time than this is not left alone.
constexpr float kShortestCut = 0.8f;
/// Seconds from the end of a watched play to the cut to its hero, how long that waits for a throw and for a man who is
/// still busy, and how long a call is read.
constexpr float kLastLook = 0.6f, kPatience = 1.3f, kCallRead = 1.3f;

bool IsPlateInShot(const SceneCamera& camera) {
  Vec3 plate = camera.WorldToViewport(Vec3(0));
  return plate.x > 0 && plate.x < 1 && plate.y > 0 && plate.y < 1;
}

}  // namespace

void GameCamera::CutToPlate() {
  bool followsPlay = IsAnyOf(cameraType, CameraType::TraceCamera_01, CameraType::TraceCamera_02);
  if (!followsPlay || !Game().isViewGame()) return;
  plateTime = std::max(plateTime - Time::fixedDelta, 0.f);
  ballTime = std::max(ballTime - Time::fixedDelta, 0.f);

  int runs = Spotlight::CountRuns();
  runsSeen = std::min(runsSeen, runs);
  // After the third out whoever still runs home scores no more.
  bool scores = runs > runsSeen && !Game().gameInfo.isThreeOuts();
  if (!isAtPlate && scores) {
    bool isInShot = IsPlateInShot(*camera());
    bool isFree = (!staysForCall() || isCallAtPlate) &&
                  (Game().ballMgr.ballType != BallType::HitBall || Spotlight::TimeUntilPickedUp() > kShortestCut);
    if (isInShot) runsSeen = runs;
    isAtPlate = !isInShot && isFree && Spotlight::AboutToScore();
    plateLook = Vec3(0);
    plateHeight = kPlateHeight;
  }
  if (!isAtPlate) return;
  Ref<PlayerAIAttack> next = Spotlight::BoundForHome();
  if (scores) plateTime = kPlateTime, runsSeen = runs;
  // It leaves for a race to another base, and for the ball when nobody else comes and the play goes on.
  bool isEmpty = plateTime == 0 && !next && !Spotlight::IsPlayDecided();
  if (isEmpty) ballTime = kShortestShot;
  isAtPlate = !isRaceElsewhere() && !isEmpty;
  if (!next) next = Spotlight::Scorer();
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

void GameCamera::RememberFielder() {
  if (Game().ballMgr.ballType == BallType::PitchBall) fielder = nullptr;
  if (Game().ballMgr.ballType != BallType::HitBall) return;
  Ref<DefenseAI> catcher = Game().defenseAIMgr.holder();
  fielder = catcher ? catcher->m_Player : nullptr;
}

Ref<Player> GameCamera::HeroOfPlay() const {
  if (Ref<Player> culprit = Spotlight::Culprit()) return culprit;
  Ref<PlayerAIAttack> unseen = runsSeen < Spotlight::CountRuns() ? Spotlight::Scorer() : nullptr;
  for (const Ref<PlayerAIAttack>& runner : {unseen, Spotlight::HeroOfHit(), Spotlight::HeroOfSteal()}) {
    // Who has scored may have left the field.
    if (runner && runner->m_Player->playerObject->activeInHierarchy()) return runner->m_Player;
  }
  if (fielder) return fielder;
  Ref<DefenseAI> holder = Game().defenseAIMgr.holder();
  return holder ? holder->m_Player : nullptr;
}

bool GameCamera::ShowHero() {
  const GameManager& game = Game();
  bool followsPlay = Contains(kShotsOfPlay, cameraType);
  if (!followsPlay || !game.isViewGame() || Spotlight::LeavesThePark()) return false;
  bool isInPlay = game.GetGameState() == StateType::Control && !Spotlight::IsPlayDecided();
  if (heroShot.isOn()) {
    isInPlay ? heroShot.End(*camera()) : heroShot.Update(*camera());
    return heroShot.isOn();
  }
  bool isAtRest =
      game.GetGameState() == StateType::Control && !isInPlay && Game().ballMgr.ballType != BallType::HitBall;
  restTime = isAtRest ? restTime + Time::fixedDelta : 0;
  if (restTime < kLastLook || callAge < kCallRead || plateTime > 0 || ballTime > 0 || staysForCall()) return false;
  Ref<Player> hero = HeroOfPlay();
  // A runner may yet make use of a throw.
  bool isOver = game.defenseAIMgr.play().BallCatchDone || Spotlight::IsEverybodyHome();
  bool isReady = hero && isOver && HeroShot::IsReady(*hero);
  if (!hero || (restTime < kLastLook + kPatience && !isReady)) return false;
  camLookAt()->target = nullptr;
  heroShot.Begin(*camera(), hero);
  return true;
}

}  // namespace Match
