#pragma once

#include "ui/screens/UIBase.h"

class FriendFBInvitePageUI;
class FriendVASPInvitePageUI;
class Toggle;

GAME_ENUM(FriendInvitePage, int, FB, VASP, ETC)

/// The ways to invite people who do not play the game yet, each on a page of its own.
class FriendInviteSceneUI : public UIBase {
 public:
  void Describe(Fields& f) override;

  void ChangePage(FriendInvitePage page);
  /// Redraws the current page.
  void Apply();

  Ref<FriendFBInvitePageUI> fbUI;
  Ref<FriendVASPInvitePageUI> vaspUI;

 private:
  void OnClickTap(FriendInvitePage page);

  Ref<Object> etcUI;
  std::vector<Ref<Toggle>> toggle;
  FriendInvitePage shown = FriendInvitePage::FB;
};
