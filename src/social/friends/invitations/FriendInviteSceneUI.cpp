#include "social/friends/invitations/FriendInviteSceneUI.h"

#include "app/sound/AppSound.h"
#include "engine/layout/Template.h"
#include "engine/scene/FieldList.h"
#include "engine/ui/Toggle.h"
#include "platform/ServiceModule.h"
#include "social/friends/invitations/FriendFBInvitePageUI.h"
#include "social/friends/invitations/FriendVASPInvitePageUI.h"
#include "ui/boxes/MessageBoxUI.h"
#include "ui/screens/UIUtil.h"

TEMPLATE("Friend/FriendInviteSceneUI", FriendInviteSceneUI)

using Page = FriendInvitePage;

void FriendInviteSceneUI::Describe(Fields& f) {
  FIELDS(fbUI, vaspUI, etcUI, toggle);
  f("OnClickFB", this, [this] { OnClickTap(Page::FB); });
  f("OnClickVASP", this, [this] { OnClickTap(Page::VASP); });
  f("OnClickETC", this, [this] { OnClickTap(Page::ETC); });
}

void FriendInviteSceneUI::ChangePage(Page page) {
  shown = page;
  ::At(toggle, page)->SetQuietly(true);
  UIUtil::SetActive(fbUI, page == Page::FB);
  UIUtil::SetActive(vaspUI, page == Page::VASP);
  UIUtil::SetActive(etcUI, page == Page::ETC);
  Apply();
}

void FriendInviteSceneUI::Apply() {
  if (shown == Page::FB) fbUI->Apply();
  if (shown == Page::VASP) vaspUI->Apply();
}

void FriendInviteSceneUI::OnClickTap(Page page) {
  constexpr StringId kOfferFriends{999042};
  if (page == shown) return;
  AppSound::PlayUISound(UIEffectSound::Ok);
  // A guest has no friends on the publisher's platform.
  if (page == Page::VASP && ServiceModule::IsGuest()) {
    MessageBoxUI::Ask({.notiType = NotiType::Question, .msg = kOfferFriends}, [] { ServiceModule::VaspLogin(); });
  }
  ChangePage(page);
}
