#include "match/stadium/StadiumCrowd.h"

#include <random>

#include "engine/draw/MeshRenderer.h"
#include "engine/draw/Sections.h"
#include "match/actors/PlayerManager.h"
#include "match/core/GameManager.h"
#include "match/core/Instance.h"
#include "match/core/Team.h"
#include "match/running/AttackAIManager.h"

COMPONENT(StadiumCrowd)

namespace {

using namespace Match;

// How much of the crowd cheers: for a run or a win of the home team, for a smaller success, and for the visitors.
constexpr float kEverybody = 1, kHopeful = 0.5f, kVisitors = 0.1f;
// How fast the part of the crowd that cheers may grow and shrink, in a second.
constexpr float kRiseSpeed = 1.5f, kSettleSpeed = 0.25f;
/// In metres: how far a fan's picture may reach from his feet. Without this, fans at the edge of the view would be left
/// out too soon.
constexpr float kReach = 2.5f;
/// After this many seconds the shader's clock starts over: a larger `float` is too coarse for smooth motion.
constexpr float kLongestClock = 3600;

float CauseToCheer(const GameManager& game) {
  using enum StateType;
  const StateType state = game.GetGameState();
  const GameInfo& info = game.gameInfo;
  if (state == WalkOff || state == GameEnd) {
    int lead = info.homeScore() - info.awayScore();
    return lead > 0 ? kEverybody : lead < 0 ? kVisitors : 0;
  }
  const bool isHomeAtBat = game.attackTeam == game.homeTeam;
  const bool isPlay = Contains(std::array{Hit, ThrowEnd, Hold, Control, TurnEnd}, state);
  const bool isGone = info.isHit && info.hitResult == HitResult::Homerun;
  const bool isRun = isPlay && (isGone || game.playerMgr.runnerMgr->GetScoreRunner() > 0);
  if (isRun || state == HomeRun || state == Score) return isHomeAtBat ? kEverybody : kVisitors;
  if (isPlay && game.playerMgr.GetOutRunnerCount() > 0) return isHomeAtBat ? 0 : kHopeful;
  bool isBallInPlay = (state == Hit || state == Control) && info.isHit && !info.isFoul;
  return isHomeAtBat && isBallInPlay ? kHopeful : 0;
}

}  // namespace

void StadiumCrowd::OnCreate() {
  blocks_ = object().GetAllInChildren<MeshRenderer>();
  for (const Ref<MeshRenderer>& block : blocks_) block->mesh = Seated(*block->mesh);
}

Ptr<Mesh> StadiumCrowd::Seated(const Mesh& fans) {
  auto mesh = MakePtr<Mesh>();
  std::minstd_rand dice;
  std::uniform_real_distribution<float> temper;
  for (Mesh::Vertex fan : fans.vertices) {
    fan.weights = {temper(dice), temper(dice), temper(dice), 0};
    uint32_t first = Count(mesh->vertices);
    for (int corner = 0; corner < 4; ++corner) {
      fan.uv = {corner % 2, corner / 2};
      mesh->vertices.push_back(fan);
    }
    for (uint32_t corner : {0, 1, 2, 2, 1, 3}) mesh->indices.push_back(first + corner);
  }
  mesh->ClosePart();
  DivideIntoSections(*mesh, kReach);
  return mesh;
}

void StadiumCrowd::OnUpdate() {
  float cause = Instance::gameMgr ? CauseToCheer(*Instance::gameMgr) : 0;
  cheer_ = MoveTowards(cheer_, cause, Time::delta * (cause > cheer_ ? kRiseSpeed : kSettleSpeed));
  seconds_ = std::fmod(seconds_ + Time::delta, kLongestClock);
  for (const Ref<MeshRenderer>& block : blocks_) {
    Ptr<Material> people = block->OwnMaterial();
    people->SetFloat("_Cheer", cheer_);
    people->SetFloat("_Seconds", seconds_);
  }
}
