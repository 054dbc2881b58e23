#pragma once

#include "net/HostScene.h"
#include "social/friends/scene/FriendSubScene.h"

class FriendSceneUI;

/// The user's friends, and the requests that make new ones.
class FriendScene : public HostScene<FriendScene, FriendSceneUI, TStateManager<FriendSubScene::Type>> {
 public:
  bool OnBack() override { return false; }
  bool OnMove(int subScene) override;

  /// Opens this tab, even if it is shown already.
  void StateChange(FriendSubScene::Type type);
  /// Shows the lists after they have changed.
  void Refresh();

 protected:
  void OnStart() override;
  void OnDestroy() override;

 private:
  void OnSearchFriend(const std::string& szName);
  void OnGotoItemExchange();
};
