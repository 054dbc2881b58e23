/*
 * Carries a friendly match from invitation to room, and handles friend requests. The inviter's
 * side keeps the invited user's name from the request until its answer, which shows it in a
 * waiting box. That box is closed again when the other side declines or when the match info
 * arrives, and the latter also takes the user to the room. Refusals are turned into texts by their
 * result codes.
 */
#include "app/frame/AppScene.h"
#include "app/text/TextUtility.h"
#include "economy/items/NoticeUtility.h"
#include "gamelog/LogSystem.h"
#include "modes/versus/VersusManager.h"
#include "modes/versus/messages/FriendRoomMessages.h"
#include "net/Refuse.h"
#include "shell/bars/MainBottomUI.h"
#include "shell/global/DataGlobalProtocol.h"
#include "social/friends/FriendData.h"
#include "social/friends/FriendMatchInviteBoxUI.h"
#include "social/friends/FriendMessages.h"
#include "ui/boxes/MessageBoxUI.h"
#include "ui/boxes/MessageUI.h"
#include "user/UserBase.h"

using namespace Net;

namespace {

constexpr StringId kOffline{912113}, kInvitedAlready{912218}, kInAMatch{912041}, kNoLongerValid{912211},
    kNotInvitable{912219}, kNotHandled{912208}, kNotJoined{912210};

}  // namespace

void DataGlobalProtocol::OnSend_R_EXERCISE_INVITE_SEND(int userIndex, const std::string& userName) {
  // A request that did not go out leaves the remembered user alone, as no answer will follow to
  // clear it.
  if (!GProtocol::OnSend_R_EXERCISE_INVITE_SEND(userIndex).isOK()) return;
  vsUserIndex = userIndex;
  vsUserName = userName;
}

// Handles both outcomes of an invitation. The box must be opened before the name is cleared, or it
// would show an empty one.
void DataGlobalProtocol::OnRecv_A_EXERCISE_INVITE_SEND(PacketRead& in) {
  Result result = GProtocol::OnRecv_A_EXERCISE_INVITE_SEND(in);
  if (result.isOK())
    FriendMatchInviteBoxUI::Open(vsUserName, [] { GProtocol::OnSend_R_EXERCISE_INVITE_SEND_CANCEL(); });
  // Cleared after a refusal too, so that the next invitation starts without the old user.
  vsUserIndex = 0;
  vsUserName.clear();
  if (result.isOK()) return;
  // Codes without a row of their own, 5 for example, end at `kAnyOther`.
  Refuse(result, {{1, kOffline},
                  {2, kInvitedAlready},
                  {3, kInAMatch},
                  {7, kNoLongerValid},
                  {8, kNotInvitable},
                  {kAnyOther, kNotHandled}});
}

void DataGlobalProtocol::OnRecv_A_EXERCISE_INVITE_SEND_CANCEL(PacketRead& in) {
  Result result = GProtocol::OnRecv_A_EXERCISE_INVITE_SEND_CANCEL(in);
  if (!result.isOK()) Refuse(result, {{kAnyOther, kNotHandled}});
}

void DataGlobalProtocol::OnRecv_E_EXERCISE_INVITE(PacketRead& in) {
  GProtocol::OnRecv_E_EXERCISE_INVITE(in);
  // The reader runs first, so this checks the invitation as it stands after the message, and the
  // button lights up only for an active one.
  if (VersusManager::Inst().vsInvitation.isActive()) MainBottomUI::OnActiveFriendButton(true);
}

void DataGlobalProtocol::OnRecv_A_EXERCISE_INVITE_JOIN(PacketRead& in) {
  Result result = GProtocol::OnRecv_A_EXERCISE_INVITE_JOIN(in);
  // Success shows nothing here; entering the room is the work of `OnRecv_E_EXERCISE_INFO`.
  if (!result.isOK()) Refuse(result, {{1, kNoLongerValid}, {kAnyOther, kNotJoined}});
}

void DataGlobalProtocol::OnRecv_E_EXERCISE_INVITE_DENY(PacketRead& in) {
  constexpr StringId kWasDeclined{912230};
  if (!GProtocol::OnRecv_E_EXERCISE_INVITE_DENY(in).isOK()) return;
  // The waiting box offers to cancel an invitation that has just ended, so it goes before the
  // short notice appears.
  FriendMatchInviteBoxUI::Close();
  MessageUI::ActiveBriefly(kWasDeclined);
}

void DataGlobalProtocol::OnRecv_E_EXERCISE_INFO(PacketRead& in) {
  constexpr int kFriendRoom = 3;
  GProtocol::OnRecv_E_EXERCISE_INFO(in);
  FriendMatchInviteBoxUI::Close();
  // The status is set before the scene change, so that the versus scene already finds the user
  // waiting for a friendly match when it starts.
  VersusManager::Inst().OnStatus(Versus::eStatus::FriendlyWait);
  // The current scene would not be loaded again.
  if (AppScene::sceneType() == SceneType::VersusScene) AppScene::ForceLoad(SceneType::MainMenuScene);
  // In the versus scene this is the second of two loads, the main menu being forced in between;
  // from elsewhere it is the only one. The number picks the friend room as the sub-scene.
  AppScene::Load(SceneType::VersusScene, kFriendRoom);
}

void DataGlobalProtocol::OnRecv_A_FRIEND_REQUEST(PacketRead& in) {
  constexpr StringId kRequestSent{912091};
  Ptr<FriendData> asked;
  Result result = GProtocol::OnRecv_A_FRIEND_REQUEST(in, asked);
  // Leaves before `asked` is used, which starts out null and is dereferenced below.
  if (!result.isOK()) return GProtocol::RefuseFriendRequest(result);
  MessageBoxUI::Open({.msg = Manage::Utility::GetStringFormat(kRequestSent, AsTyped(asked->friendName))});
  UserBase::Inst().InitPrevExchange();
  Log::LogSystem::OnSend_Friend_Add_Log(std::to_string(asked->friendIndex));
}

// Nothing is read from the message: its arrival alone is enough to set the mark.
void DataGlobalProtocol::OnRecv_E_FRIEND_REQUEST(PacketRead&) { Manage::Utility::CheckNoticeMark_Friend(1); }
