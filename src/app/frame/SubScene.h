#pragma once

#include "app/frame/AppScene.h"

/// Whether the back key can return to a place of a scene. It never returns to one that is `Skips`, and from one that is
/// `Begins` there is no earlier place to return to.
enum class WayBack { Begins, Includes, Skips };

/// One of the places inside the scene `Host`. It lives as long as the scene. An override of `Enter` must call the one
/// here first.
template <class Host, class Place>
class SubScene : public TSceneManager<Place>::IScene, public Tracked {
 public:
  using Type = Place;

  SubScene(Host& scene, Type type, WayBack way = WayBack::Includes) : sceneType(type), scene(scene), way_(way) {}

  bool isRootScene() const override { return way_ == WayBack::Begins; }
  bool isBackScene() const override { return way_ != WayBack::Skips; }
  void Enter() override { AppScene::Change(ToInt(sceneType)); }
  /// True when the place has handled the back key.
  virtual bool OnBack() { return false; }

  const Type sceneType;

 protected:
  /// The screen that all places share.
  auto sceneUI() const { return scene.sceneUI; }

  Host& scene;

 private:
  const WayBack way_;
};

/// The places of one scene, all of the class `Place`, and the way back through them.
template <class Place>
class SubScenes : public TSceneManager<typename Place::Type> {
 public:
  /// Null before the first is entered.
  Ptr<Place> currentSubScene() const { return this->currentObject().template As<Place>(); }
  /// Offers the back key to the current place; if that doesn't handle it, goes back to the place before.
  bool OnBack() { return (currentSubScene() && currentSubScene()->OnBack()) || this->Return(); }
};
