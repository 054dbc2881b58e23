#pragma once

#include "app/frame/IScene.h"
#include "net/IProtocol.h"
#include "social/friends/scene/FriendSubScene.h"

class FriendSceneUI;

/// The user's friends, and the requests that make new ones.
class FriendScene : public Component, public IScene {
 public:
  bool OnBack() override { return false; }
  bool OnMove(int subScene) override;

  /// Also enters the tab anew that is shown already.
  void StateChange(FriendSubScene::Type type);
  /// After the lists have changed.
  void Refresh();
  template <class Tab>
  Ptr<Tab> Shown() const {
    return sceneMgr.currentObject().template As<Tab>();
  }

  Ref<FriendSceneUI> sceneUI;

 protected:
  void OnStart() override;
  void OnDestroy() override;

 private:
  void OnSearchFriend(const std::string& szName);
  void OnGotoItemExchange();

  SceneProtocol<FriendScene> sceneProtocol;
  TStateManager<FriendSubScene::Type> sceneMgr;
};
