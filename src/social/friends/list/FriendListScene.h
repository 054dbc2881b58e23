#pragma once

#include "social/friends/scene/FriendSubScene.h"

class FriendListSceneUI;
struct FriendData;

namespace Net {
struct FriendsGiftInfo;
}

/// The user's friends as a tab of the friend scene.
class FriendListScene : public FriendSubScene {
 public:
  explicit FriendListScene(FriendScene& scene) : FriendSubScene(scene, Type::List) {}

  void Enter() override;
  void Exit() override;
  void Apply() override;

  // These tell the user which gifts they have received or sent.
  void ReceiveMileage(const Net::FriendsGiftInfo& gifts);
  void ReceiveSendMileage(const Net::FriendsGiftInfo& gifts);

 private:
  struct GiftTexts;

  void ShowGifts(const Net::FriendsGiftInfo& gifts, const GiftTexts& texts);
  void OnReceiveAll();
  void OnSendAll();

  Ref<FriendListSceneUI> ui;
};
