#include "social/friends/invitations/FriendVaspInviteItemUI.h"

#include "engine/draw/Texture.h"
#include "engine/layout/Template.h"
#include "engine/scene/FieldList.h"
#include "ui/screens/UIUtil.h"

TEMPLATE("Friend/FriendVaspInviteItem", FriendVaspInviteItemUI)

void FriendVaspInviteItemUI::Describe(Fields& f) {
  FIELDS(userTexture, label_UserName);
  METHOD(OnClickInvite);
}

void FriendVaspInviteItemUI::Apply(const VaspManager::Friend& person) {
  friend_ = person;
  UIUtil::SetLabel(label_UserName, AsTyped(person.vasp_identifier));
  UIUtil::SetActive(userTexture, false);
  LoadProfileImage();
}

void FriendVaspInviteItemUI::LoadProfileImage() {
  std::string url = friend_.profileImageUrl;
  std::erase(url, '\\');
  // When the picture has come, the row may show somebody else.
  Start(VaspManager::LoadProfileImg(url, {this, [this, vaspUID = friend_.vasp_uid](const Ptr<Texture>& picture) {
                                            if (vaspUID != friend_.vasp_uid) return;
                                            UIUtil::SetTexture(userTexture, picture);
                                            UIUtil::SetActive(userTexture, true);
                                          }}));
}
