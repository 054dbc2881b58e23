#include "social/friends/invitations/FriendInviteScene.h"

#include "app/text/TextUtility.h"
#include "social/friends/FriendInviteManager.h"
#include "social/friends/VaspFriends.h"
#include "social/friends/invitations/FriendFBInvitePageUI.h"
#include "social/friends/invitations/FriendInviteSceneUI.h"
#include "social/friends/invitations/FriendVASPInvitePageUI.h"
#include "social/friends/invitations/InviteMessages.h"
#include "social/friends/scene/FriendScene.h"
#include "social/friends/scene/FriendSceneUI.h"
#include "ui/screens/UIUtil.h"

namespace {

using Befriended = std::vector<VaspManager::Friend>;

constexpr StringId kJoinMe{938016};

void Report(const std::vector<std::string>& facebookIDs) {
  Net::GProtocol::OnSend_R_FACEBOOK_UPDATE(FriendInviteManager::Inst().fbAccountID, facebookIDs);
}

std::vector<std::string> GetIDList(const Befriended& friends) {
  std::vector<std::string> ids;
  for (const auto& person : friends) ids.push_back(person.fb_uid);
  return ids;
}

}  // namespace

void FriendInviteScene::Enter() {
  FriendSubScene::Enter();
  ui = scene.sceneUI->ActiveUI<FriendInviteSceneUI>(sceneType);
  ui->fbUI->onInviteFBFriend = {this, &FriendInviteScene::OnFBInvite};
  ui->vaspUI->onInviteVaspFriend = [](const std::string& vaspUID) {
    Net::GProtocol::OnSend_R_FRIEND_VASP_PRE_INVITE(vaspUID);
  };
  ui->ChangePage(FriendInvitePage::FB);
  RegisterFacebook();
}

void FriendInviteScene::Exit() { UIUtil::SetActive(std::exchange(ui, nullptr), false); }

void FriendInviteScene::Apply() {
  if (ui) ui->Apply();
}

void FriendInviteScene::RegisterFacebook() {
  if (FriendInviteManager::Inst().fbFirstLoginState() || !VaspManager::isFBLogin()) return;
  // Asking for the profile also stores the id of the user's Facebook account.
  VaspManager::GetMyProfileFB({this, [this](const auto&, const Befriended&) {
                                 VaspManager::GetFriendFacebook({this, [](const auto&, const Befriended& friends) {
                                                                   Report(GetIDList(friends));
                                                                 }});
                               }});
}

void FriendInviteScene::OnFBInvite() {
  VaspManager::GetMyProfileFB({this, [this](const auto&, const Befriended& profile) {
                                 if (profile.empty()) return;
                                 VaspManager::GetFriendFacebook(
                                     {this, [](const auto&, const Befriended& friends) {
                                        VaspManager::InviteFBFriend(
                                            {GetIDList(friends), Manage::Utility::GetString(kJoinMe)},
                                            [](const auto&, const auto& invited) { Report(invited); });
                                      }});
                               }});
}
