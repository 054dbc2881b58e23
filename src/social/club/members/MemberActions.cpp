#include "social/club/members/MemberActions.h"

#include "app/text/TextUtility.h"
#include "social/club/create/ClubDefineTBL.h"
#include "social/club/members/ClubMemberAuthBoxUI.h"
#include "social/club/scene/ClubInterface.h"
#include "social/friends/FriendMessages.h"
#include "social/friends/MatchInviteMessages.h"
#include "ui/boxes/MessageBoxUI.h"

using Manage::Utility::GetStringFormat;

namespace Club {
namespace {

void AskToExpel(const Ptr<User>& member, Callback<> onSent) {
  constexpr StringId kAskToRemove{970332}, kCostsPoints{970261};
  int price = static_cast<int>(ClubDefineTBL::GetData(ClubDefine::DailyKick_CP));
  std::string question = GetStringFormat(kAskToRemove, AsTyped(member->userName));
  if (price > 0) question += GetStringFormat(kCostsPoints, price);
  MessageBoxUI::Ask({.notiType = NotiType::Question, .msg = question}, [userKey = member->userKey, onSent] {
    ClubInterface::OnClubMemberExpel(userKey);
    onSent();
  });
}

}  // namespace

void DoWithMember(ClubMemberControllMenuType type, const Ptr<User>& member, Callback<> onSent) {
  using enum ClubMemberControllMenuType;
  switch (type) {
    case Detail:
    case LineupView:
      ClubInterface::OnUserLineup(member->userKey, member->divisionNo);
      break;
    case Withdraw:
      return AskToExpel(member, std::move(onSent));
    case ModifyAuth:
      ClubMemberAuthBoxUI::Open(member);
      break;
    case FriendRequest:
      Net::GProtocol::OnSend_R_FRIEND_REQUEST(member->userName);
      break;
    case FriendVersus:
      Net::GProtocol::OnSend_R_EXERCISE_INVITE_SEND(member->userKey, member->userName);
      break;
  }
  onSent();
}

}  // namespace Club
