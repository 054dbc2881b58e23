#pragma once

#include "ui/boxes/PopupUI.h"

class Label;
class Sprite;

/// Asks whether to accept an invitation to a friendly match. Closing it leaves the invitation open.
class FriendMatchAcceptBoxUI : public PopupUI {
 public:
  /// `name` is the user who has sent the invitation, `teamNo` the number of their baseball team.
  static Ref<FriendMatchAcceptBoxUI> Open(const std::string& name, int teamNo);

  void Describe(Fields& f) override;

  Callback<bool> onConfirm;

 private:
  void Answer(bool isAccepted);
  void OnAccept() { Answer(true); }
  void OnCancel() { Answer(false); }
  void OnClose() override { SetActive(false); }

  Ref<Label> label_invite;
  Ref<Sprite> sprite_logo, sprite_teamcolor;
};
