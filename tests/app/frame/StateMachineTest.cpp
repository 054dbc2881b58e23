#include "app/frame/TSceneManager.h"

namespace {

enum class Step { A, B, C, Root, Unknown };

struct Page : TSceneManager<Step>::IScene {
  Page(char name, std::string& trace) : name(name), trace(trace) {}
  void Enter() override {
    trace += {'+', name};
    onEnter.CallOnce();
  }
  void Execute() override { trace += name; }
  void Exit() override { trace += {'-', name}; }
  bool isRootScene() const override { return name == 'R'; }
  bool isBackScene() const override { return name != 'C'; }

  char name;
  std::string& trace;
  Callback<> onEnter;
};

struct SceneStack : testing::Test {
  SceneStack() { Restart(); }
  void Restart() {
    scenes.Destroy();
    for (int step = 0; Page * page : {&a, &b, &c, &root}) scenes.Add(Step{step++}, *page);
    scenes.Change(Step::A, true);
  }
  /// The scenes that the back key walks through.
  std::string WayBack() {
    std::string way;
    while (scenes.Return()) way += trace.back();
    return way;
  }

  std::string trace;
  Page a{'A', trace}, b{'B', trace}, c{'C', trace}, root{'R', trace};
  TSceneManager<Step> scenes;
};

}  // namespace

TEST(StateMachine, EntersAndExitsInOrder) {
  std::string trace;
  TStateManager<Step> machine;
  machine.Add(Step::A, MakePtr<Page>('A', trace));
  machine.Add(Step::B, MakePtr<Page>('B', trace));
  EXPECT_FALSE(machine.ChangeState(Step::A));
  EXPECT_TRUE(machine.ChangeState(Step::A, true));
  machine.ChangeState(Step::A, true);
  machine.Update();
  EXPECT_TRUE(machine.ChangeState(Step::Unknown));
  machine.Update();
  machine.ChangeState(Step::B);
  machine.Destroy();
  machine.Update();
  EXPECT_EQ(trace, "+A-A+AA-A+B-B");
  EXPECT_EQ(machine.previousState(), Step::Unknown);
  EXPECT_TRUE(machine.IsState(Step::B));
}

TEST_F(SceneStack, RemembersTheWayBack) {
  using enum Step;
  const std::pair<std::vector<Step>, const char*> cases[] = {
      {{B, C}, "BA"}, {{B, A}, "B"}, {{C, B}, "A"}, {{B, Root}, ""}, {{B, Root, C}, "R"}};
  for (const auto& [route, way] : cases) {
    Restart();
    for (Step step : route) EXPECT_TRUE(scenes.Change(step));
    EXPECT_EQ(WayBack(), way);
  }
}

TEST_F(SceneStack, AnUnknownSceneChangesNothing) {
  EXPECT_FALSE(scenes.Change(Step::Unknown));
  EXPECT_EQ(scenes.currentScene(), Step::A);
  EXPECT_EQ(trace, "+A");
}

TEST_F(SceneStack, ASceneMayMoveOnWhileItIsEntered) {
  b.onEnter = [&] { scenes.Change(Step::C); };
  scenes.Change(Step::B);
  EXPECT_EQ(WayBack(), "BA");
}
