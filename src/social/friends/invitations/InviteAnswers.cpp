// Reacts to the server's answers about invitations.

#include "app/tables/constants/GameCommonTBL.h"
#include "app/text/TextUtility.h"
#include "net/Refuse.h"
#include "net/SceneAnswer.h"
#include "social/friends/FriendInviteManager.h"
#include "social/friends/VaspFriends.h"
#include "social/friends/invitations/InviteMessages.h"
#include "social/friends/scene/FriendScene.h"
#include "ui/boxes/MessageUI.h"

namespace GProtocol = Net::GProtocol;
using Manage::Utility::GetStringFormat;
using Net::Result;

namespace {

constexpr StringId kNotPossible{938014};

/// Sends the invitation; `VaspManager` shows the error if that fails.
void InviteByPlatform(const std::string& vaspUID) {
  constexpr StringId kJoinMe{938017};
  VaspManager::InviteVaspFriend({{vaspUID}, Manage::Utility::GetString(kJoinMe)}, [vaspUID](const Sdk::Result& result) {
    if (result.isSuccess()) GProtocol::OnSend_R_FRIEND_VASP_INVITE(vaspUID);
  });
}

void ShowOutcome(Result result) {
  constexpr StringId kInvitationSent{938018}, kAllOfTodaySent{938019}, kAllSent{938020};
  using enum GProtocol::InviteResult;
  const FriendInviteManager& counts = FriendInviteManager::Inst();
  switch (GProtocol::InviteResult(result.server())) {
    case Invited:
      return MessageUI::Active(kInvitationSent);
    case EnoughToday:
      return MessageUI::Active(GetStringFormat(kAllOfTodaySent, counts.vaspDailyInviteCnt,
                                               GameCommonTBL::GetData(GameCommonData::VASP_INVITE_DAY_MAX)));
    case EnoughInAll:
      return MessageUI::Active(GetStringFormat(kAllSent, counts.vaspTotalInviteCnt,
                                               GameCommonTBL::GetData(GameCommonData::VASP_INVITE_TOTAL_MAX)));
    default:
      return Net::Refuse(result, {{Net::kAnyOther, kNotPossible}});
  }
}

}  // namespace

SCENE_ANSWER(FriendScene, A_FACEBOOK_USER_INFO) {
  GProtocol::OnRecv_A_FACEBOOK_USER_INFO(in);
  scene->Refresh();
}

SCENE_ANSWER(FriendScene, A_FACEBOOK_USER_UPDATE) {
  Result result = GProtocol::OnRecv_A_FACEBOOK_USER_UPDATE(in);
  if (!result.isOK()) Net::Refuse(result);
  scene->Refresh();
}

SCENE_ANSWER(FriendScene, A_FRIEND_VASP_INFO) { GProtocol::OnRecv_A_FRIEND_VASP_INFO(in); }

SCENE_ANSWER(FriendScene, A_FRIEND_VASP_PRE_INVITE) {
  Result result = GProtocol::OnRecv_A_FRIEND_VASP_PRE_INVITE(in);
  if (!result.isOK()) return Net::Refuse(result, {{Net::kAnyOther, kNotPossible}});
  InviteByPlatform(FriendInviteManager::Inst().vaspAccountUID);
}

SCENE_ANSWER(FriendScene, A_FRIEND_VASP_INVITE) {
  Result result = GProtocol::OnRecv_A_FRIEND_VASP_INVITE(in);
  ShowOutcome(result);
  scene->Refresh();
}
