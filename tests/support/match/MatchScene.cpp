#include "tests/support/match/MatchScene.h"

#include "app/frame/AppScene.h"
#include "match/core/Instance.h"
#include "match/core/PictureDice.h"
#include "modes/play/GameLoadScene.h"
#include "tests/support/match/PlayedGame.h"

MatchScene::~MatchScene() {
  World::Inst().Clear();
  EXPECT_THAT(log.errors, testing::IsEmpty());
}

Match::GameManager& MatchScene::match() { return *Match::Instance::gameMgr; }

void MatchScene::Start(Match::PlayModuleType module, uint64_t seed) {
  Random::Seed(seed);
  PictureDice::Seed(1);
  GameLoadScene::testModule = module;
  AppScene::ForceLoad(SceneType::GamePlayScene);
  driver.Frames(2);
  PlayUntil([] { return match().GetGameState() != StateType::None; });
}

void MatchScene::PlayUntil(const std::function<bool()>& done, float seconds) {
  bool isOver = driver.WaitUntil([&] { return !log.errors.empty() || done(); }, seconds);
  if (!log.errors.empty()) throw GameError(log.errors.front());
  if (!isOver) throw GameError("The match stands still:\n" + PlayedGame::Describe());
}

void MatchScene::PlayUntil(StateType state, float seconds) {
  PlayUntil([state] { return match().GetGameState() == state; }, seconds);
}

void MatchScene::SaveFrame(std::string_view name) {
  SavePage(name);
  const char* folder = std::getenv("PICTURES");
  if (!folder) return;
  std::filesystem::create_directories(folder);
  SaveScreen(Format("{0}/{1}", folder, name));
}
