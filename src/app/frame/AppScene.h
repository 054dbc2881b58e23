#pragma once

#include "app/frame/IScene.h"
#include "app/frame/SceneType.h"
#include "app/frame/TSceneManager.h"

/// The only way from one scene to another.
class AppScene : public Singleton<AppScene> {
 public:
  /// What the interface shows between two scenes.
  struct Covers {
    Callback<> showWaiting, endWaiting, showLoading;
  };
  static inline Covers covers;

  AppScene() { Initialize(); }

  /// Changes the scene at the end of the frame. Until then, any further move is ignored, unless it leads to the login.
  /// Nothing happens if the scene is the current one, or if no source file registers it with `SCENE`.
  static void Load(SceneType type, int subType = 0) { Inst().OnNextScene(type, subType, false); }
  /// Keeps callers from passing `force` as the sub-scene; they need `ForceLoad`.
  static void Load(SceneType, bool) = delete;
  /// Does what `Load` does, but reloads even the current scene, and a later move can still replace this one.
  static void ForceLoad(SceneType type, int subType = 0) { Inst().OnNextScene(type, subType, true); }
  static void Back(bool force = false) { Inst().OnPrevScene(force); }
  /// Call this before a move. If the user comes back to the current scene, `open` shows again what was open on top of
  /// it.
  static void ReopenOnBack(std::function<void()> open) { Inst().reopen_ = std::move(open); }
  /// The scene's `IScene` component calls this when it starts, and passes itself. Each scene has one such component.
  static void Push(Component* host);
  /// Each sub-scene calls this when it is entered.
  static void Change(int subType) { Inst().ChangeSubSceneType(subType); }
  /// There is only one listener; this replaces it.
  static void OnChangeScene(Callback<SceneType, int> action) { Inst().onChangeScene = std::move(action); }

  /// The `IScene` whose component was pushed last; null once that is destroyed.
  static IScene* scene() { return dynamic_cast<IScene*>(host_.get()); }
  static SceneType sceneType() { return Inst().sceneMgr.currentScene(); }

  bool Initialize();
  void Destroy();
  void AddScene(SceneType type, bool rootScene, bool backScene, bool waitingUI);
  void ChangeSubSceneType(int subType);
  int stackCount() const { return sceneMgr.stackCount(); }

  /// What the number means is up to the current scene.
  int subSceneType = 0;
  Callback<SceneType, int> onChangeScene;

 private:
  struct SceneInfo;

  void OnNextScene(SceneType type, int subType, bool force);
  void OnPrevScene(bool force);
  void LoadScene(int subType, bool force);
  bool isBusy() const;

  static inline Ref<Component> host_;
  TSceneManager<SceneType> sceneMgr;
  /// False if the latest load was forced, so that another move can still replace it before the end of the frame.
  bool asyncLoad = false;
  std::function<void()> reopen_;
  /// Called in the frame after the next scene has started.
  std::vector<std::function<void()>> restorers_;
};
