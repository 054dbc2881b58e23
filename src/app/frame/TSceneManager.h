#pragma once

#include "app/frame/TStateManager.h"

/// A state machine of scenes with a stack for the way back.
template <class EScene>
class TSceneManager {
 public:
  /// A scene that the stack can remember.
  class IScene : public IState {
   public:
    /// True if entering the scene clears the stack.
    virtual bool isRootScene() const = 0;
    /// True if leaving the scene puts it on the stack.
    virtual bool isBackScene() const = 0;
  };

  void Add(EScene eScene, Ptr<IScene> oScene) { sceneMgr.Add(eScene, oScene); }
  /// Adds a scene that its owner keeps alive.
  void Add(EScene eScene, IScene& oScene) { sceneMgr.Add(eScene, oScene); }
  void Remove(EScene eScene) { sceneMgr.Remove(eScene); }
  Ptr<IScene> Find(EScene eScene) const { return AsScene(sceneMgr.Find(eScene)); }

  EScene currentScene() const { return sceneMgr.currentState(); }
  EScene previousScene() const { return sceneMgr.previousState(); }
  Ptr<IScene> currentObject() const { return AsScene(sceneMgr.currentObject()); }
  Ptr<IScene> previousObject() const { return AsScene(sceneMgr.previousObject()); }
  int stackCount() const { return Count(sceneStack); }

  /// A scene that was never added is refused, and nothing changes.
  bool Change(EScene eScene, bool force = false) {
    if (!Find(eScene) || (!force && sceneMgr.IsState(eScene))) return false;
    // The stack is updated first, because a scene may move on to another one while it is entered.
    if (auto place = std::ranges::find(sceneStack, eScene); place != sceneStack.end()) sceneStack.erase(place);
    if (Find(eScene)->isRootScene()) {
      sceneStack.clear();
    } else if (currentObject() && currentObject()->isBackScene()) {
      sceneStack.push_back(currentScene());
    }
    return sceneMgr.ChangeState(eScene, true);
  }
  bool Return() {
    if (sceneStack.empty()) return false;
    EScene scene = sceneStack.back();
    sceneStack.pop_back();
    return Find(scene) && sceneMgr.ChangeState(scene, true);
  }
  void Update() { sceneMgr.Update(); }
  void Destroy() {
    sceneStack.clear();
    sceneMgr.Destroy();
  }

 private:
  static Ptr<IScene> AsScene(const Ptr<IState>& state) { return state.As<IScene>(); }

  TStateManager<EScene> sceneMgr;
  std::vector<EScene> sceneStack;
};
