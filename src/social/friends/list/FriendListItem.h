#pragma once

#include "social/friends/widgets/FriendRowUI.h"

class Button;

/// One friend, and what the user can do with them.
class FriendListItem : public FriendRowUI {
 public:
  struct Actions {
    Callback<Ptr<FriendData>> match, onSend, onReceive, onInvite, onUserLineupView;
  };

  /// "Online now", or how long ago the friend was online.
  static std::string LoginText(const FriendData& user);

  void Describe(Fields& f) override;
  void Apply(Ptr<FriendData> user, const Actions& newActions);

 private:
  void Refresh();
  void Do(const Callback<Ptr<FriendData>>& action);

  Ref<Label> label_login, label_onoff;
  Ref<Sprite> sprite_onoff;
  Ref<Button> btn_send, btn_receive, btn_match, btn_invite;
  Actions actions;
};
