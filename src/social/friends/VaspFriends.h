#pragma once

#include "platform/Result.h"
#include "platform/sdk/Publisher.h"

class Texture;

// Finds people on the publisher's platform and on Facebook, and invites them. If a request fails, its callback is never
// called. If two requests for profiles from one platform overlap, the callback of the newer one gets both answers; the
// same is true of invitations.
namespace VaspManager {

/// A person on the publisher's platform, with the fields `vasp_...`, or on Facebook, with the fields `fb_...`.
struct Friend {
  std::string toString() const;

  std::string profileImageUrl, country;
  std::string vasp_vid, vasp_uid, vasp_identifier, vasp_userName;
  std::string fb_uid, fb_userName;
};

struct InviteMessage {
  std::vector<std::string> lstId;
  std::string msg;
};

using OnGetFriends = Callback<const Brackwood::Result&, const std::vector<Friend>&>;

void GetMyProfileVasp(OnGetFriends onGetFriends);
/// Does nothing for guests, who have no friends on the platform; the callback is then not called.
void GetFriendsVasp(Sdk::FriendType type, OnGetFriends onGetFriends);
void GetMyProfileFB(OnGetFriends onGetFriends);
void GetFriendFacebook(OnGetFriends onGetFriends);
bool isFBLogin();

/// `onInviteResult` is called for each invitation that was delivered.
void InviteVaspFriend(const InviteMessage& inviteMsg, Sdk::Answer<> onInviteResult);
/// The user picks the people in Facebook's own dialog; the callback gets their ids.
void InviteFBFriend(const InviteMessage& inviteMsg, Sdk::Answer<const std::vector<std::string>&> onInviteResult);

Routine LoadProfileImg(std::string imgUrl, Callback<Ptr<Texture>> onLoadProfileImg);

}  // namespace VaspManager
