#pragma once

#include "social/friends/VaspFriends.h"
#include "ui/screens/UIBase.h"

class Label;
class Picture;

/// A person of the publisher's platform who does not play the game yet.
class FriendVaspInviteItemUI : public UIBase {
 public:
  void Describe(Fields& f) override;
  void Apply(const VaspManager::Friend& person);

  Callback<const std::string&> onClickInvite;

 private:
  void LoadProfileImage();
  void OnClickInvite() { onClickInvite(friend_.vasp_uid); }

  Ref<Picture> userTexture;
  Ref<Label> label_UserName;
  VaspManager::Friend friend_;
};
