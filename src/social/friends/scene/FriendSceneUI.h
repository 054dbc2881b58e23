#pragma once

#include "social/friends/scene/FriendSubScene.h"
#include "ui/screens/HostSceneUI.h"

class Label;
class TextInput;
class Toggle;

/// What all tabs of the friend scene share: the tab bar, the counts, and a field for the name of a user to befriend.
class FriendSceneUI : public HostSceneUI {
 public:
  using Tab = FriendSubScene::Type;

  FriendSceneUI() : HostSceneUI(ToInt(Tab::Max)) {}
  void Describe(Fields& f) override;
  void Init() override;
  void Clear() override;

  /// Shows the tab's screen, and the tab as the chosen one.
  template <class Screen>
  Ref<Screen> ActiveUI(Tab type) {
    Light(type);
    return Active<Screen>(ToInt(type), PathOf(type), &object());
  }

  /// Shows how many friends the user has, and whether requests wait.
  void RefreshFriendCount();
  void RefreshFriendPoint();
  /// Disables the tab of invitations while the publisher's platform is under maintenance.
  void CheckVaspEmergencyMode();
  /// Empties the field for the name, once a friend request has been sent to that user.
  void ClearName();

  Callback<Tab> stateChange;
  Callback<const std::string&> onSearchFriend;
  Callback<> onItemExchange;

 private:
  static std::string PathOf(Tab type);
  void Light(Tab type);
  void OnTab(Tab type);
  void OnFriendInvite();
  void OnItemExchange();
  void OnSearchFriend();
  void OnVasp();

  std::vector<Ref<Toggle>> toggle;
  Ref<Label> label_friend, label_FriendPoint;
  Ref<TextInput> input_friend;
  Ref<Object> go_vasp, go_Requests;
};
