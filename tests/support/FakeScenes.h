#pragma once

#include "app/frame/AppScene.h"

/// A scene that shows nothing and records what it is asked.
struct FakeScene : Component, IScene {
  static FakeScene& Current() { return dynamic_cast<FakeScene&>(*AppScene::scene()); }

  void OnStart() override { AppScene::Push(this); }
  bool OnBack() override {
    ++backs;
    return accepts;
  }
  bool OnMove(int subScene) override {
    moves.push_back(subScene);
    return accepts;
  }

  bool accepts = false;
  int backs = 0;
  std::vector<int> moves;
};

/// While this object exists, scenes of the given types open as a `FakeScene`.
class FakeScenes {
 public:
  FakeScenes(std::initializer_list<SceneType> types) {
    for (SceneType type : types) {
      const char* name = names_.emplace_back(NameOf(type)).c_str();
      entries_.emplace_back(Registration::Kind::Scene, name, "FakeScene", &MakeComponent<FakeScene>);
    }
  }
  ~FakeScenes() { Registration::first = before_; }
  FakeScenes(const FakeScenes&) = delete;

 private:
  const Registration* before_ = Registration::first;
  std::list<std::string> names_;
  std::list<Registration> entries_;
};
