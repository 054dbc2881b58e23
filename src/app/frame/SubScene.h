#pragma once

#include "app/frame/AppScene.h"

/// Whether the back key returns to a sub-scene. It passes over those that are `Skips`. Entering one that is `Begins`
/// forgets all those before it, so the way back ends there.
enum class WayBack { Begins, Includes, Skips };

/// A page inside the scene `Host`. It lives as long as the scene. An `Enter` that overrides this one has to call it
/// first.
template <class Host, class Place>
class SubScene : public TSceneManager<Place>::IScene, public Tracked {
 public:
  using Type = Place;

  SubScene(Host& scene, Type type, WayBack way = WayBack::Includes) : sceneType(type), scene(scene), way_(way) {}

  bool isRootScene() const override { return way_ == WayBack::Begins; }
  bool isBackScene() const override { return way_ != WayBack::Skips; }
  void Enter() override { AppScene::Change(ToInt(sceneType)); }
  /// True when the sub-scene has handled the back key.
  virtual bool OnBack() { return false; }

  const Type sceneType;

 protected:
  /// The screen that all sub-scenes share.
  auto sceneUI() const { return scene.sceneUI; }

  Host& scene;

 private:
  const WayBack way_;
};

/// The sub-scenes of one scene, all of the class `Place`, and the way back through them.
template <class Place>
class SubScenes : public TSceneManager<typename Place::Type> {
 public:
  /// Null before the first is entered.
  Ptr<Place> currentSubScene() const { return this->currentObject().template As<Place>(); }
  /// Offers the back key to the current sub-scene; if that doesn't handle it, goes back to the one before.
  bool OnBack() { return (currentSubScene() && currentSubScene()->OnBack()) || this->Return(); }
};
