#include "social/friends/VaspFriends.h"

#include "engine/draw/Texture.h"
#include "engine/services/Http.h"
#include "platform/ServiceModule.h"
#include "platform/publisher/VaspManager.h"
#include "social/friends/FriendInviteManager.h"

namespace VaspManager {
namespace {

using Profiles = std::vector<Sdk::Profile>;

constexpr int kMaxPictureBytes = 2 << 20;

OnGetFriends onGetFriendsVasp, onGetFriendsFB;
Sdk::Answer<> onInviteVasp;
Sdk::Answer<const std::vector<std::string>&> onInviteFB;

void OnProfileVasp(const Sdk::Result& result, const Profiles& profileList) {
  if (!IsSuccess(result)) return ShowError(result);
  std::vector<Friend> friends;
  for (const auto& p : profileList)
    friends.push_back({p.profileImageUrl, p.country, p.vid, p.uid, p.identifier, p.userName, "", ""});
  onGetFriendsVasp(Brackwood::Result(result), friends);
}

void OnMyProfileVasp(const Sdk::Result& result, const Profiles& profileList) {
  if (result.isSuccess() && !profileList.empty())
    FriendInviteManager::Inst().Set_FB_AccountID(profileList[0].facebookId);
  OnProfileVasp(result, profileList);
}

void OnFriendFacebook(const Sdk::Result& result, const Profiles& profileList) {
  if (!IsSuccess(result)) return ShowError(result);
  std::vector<Friend> friends;
  for (const auto& p : profileList)
    friends.push_back({p.profileImageUrl, p.country, "", "", "", "", p.uid, p.userName});
  onGetFriendsFB(Brackwood::Result(result), friends);
}

void OnProfileFB(const Sdk::Result& result, const Profiles& profileList) {
  if (result.isSuccess() && !profileList.empty()) FriendInviteManager::Inst().Set_FB_AccountID(profileList[0].uid);
  OnFriendFacebook(result, profileList);
}

void OnInviteVasp(const Sdk::Result& result) {
  if (!IsSuccess(result)) return ShowError(result);
  onInviteVasp(result);
}

void OnInviteFb(const Sdk::Result& result, const std::vector<std::string>& invitedUserList) {
  if (!IsSuccess(result)) return ShowError(result);
  onInviteFB(result, invitedUserList);
}

}  // namespace

std::string Friend::toString() const {
  return Format(
      "[SOCIAL_VASP] Friend\nprofileImageUrl : {0}, country : {1},\nvasp_vid : {2}, vasp_uid : {3}, "
      "vasp_identifier : {4}, vasp_userName : {5},\nfb_uid : {6}, fb_userName : {7}",
      profileImageUrl, country, vasp_vid, vasp_uid, vasp_identifier, vasp_userName, fb_uid, fb_userName);
}

void GetMyProfileVasp(OnGetFriends onGetFriends) {
  onGetFriendsVasp = std::move(onGetFriends);
  if (isVasp()) Sdk::publisher->GetMyProfile(OnMyProfileVasp);
}

void GetFriendsVasp(Sdk::FriendType type, OnGetFriends onGetFriends) {
  if (ServiceModule::IsGuest()) return;
  onGetFriendsVasp = std::move(onGetFriends);
  if (isVasp()) Sdk::publisher->GetFriends(type, OnProfileVasp);
}

void GetMyProfileFB(OnGetFriends onGetFriends) {
  onGetFriendsFB = std::move(onGetFriends);
  if (isVasp()) Sdk::publisher->GetFacebookProfile(OnProfileFB);
}

void GetFriendFacebook(OnGetFriends onGetFriends) {
  onGetFriendsFB = std::move(onGetFriends);
  if (isVasp()) Sdk::publisher->GetFacebookFriends(OnFriendFacebook);
}

bool isFBLogin() { return isVasp() && Sdk::publisher->IsFacebookLogin(); }

void InviteVaspFriend(const InviteMessage& inviteMsg, Sdk::Answer<> onInviteResult) {
  onInviteVasp = std::move(onInviteResult);
  if (!isVasp()) return;
  for (const std::string& id : inviteMsg.lstId) Sdk::publisher->SendInvitation(id, inviteMsg.msg, OnInviteVasp);
}

void InviteFBFriend(const InviteMessage& inviteMsg, Sdk::Answer<const std::vector<std::string>&> onInviteResult) {
  onInviteFB = std::move(onInviteResult);
  if (isVasp()) Sdk::publisher->ShowFacebookInvitation({{}, "Game Invite Notification", inviteMsg.msg, ""}, OnInviteFb);
}

Routine LoadProfileImg(std::string imgUrl, Callback<Ptr<Texture>> onLoadProfileImg) {
  if (imgUrl.empty()) co_return;
  HttpRequest download({.url = imgUrl, .maxBytes = kMaxPictureBytes});
  while (!download.Poll()) co_await NextFrame{};

  Ptr<Texture> picture = download.succeeded() ? Texture::FromBytes("profile picture", download.body()) : nullptr;
  if (picture) {
    onLoadProfileImg(picture);
  } else {
    Log::Warning("[SOCIAL_VASP] LoadProfileImg Error : {0}",
                 download.succeeded() ? "Image Load Failed!!!" : download.failure());
  }
}

}  // namespace VaspManager
