#include "social/friends/invitations/FriendVASPInvitePageUI.h"

#include "app/tables/constants/GameCommonTBL.h"
#include "app/text/TextUtility.h"
#include "engine/layout/Template.h"
#include "engine/scene/FieldList.h"
#include "engine/ui/WrapContent.h"
#include "social/friends/FriendInviteManager.h"
#include "social/friends/invitations/FriendInviteRewardItemUI.h"
#include "social/friends/invitations/FriendInviteTBL.h"
#include "social/friends/invitations/FriendVaspInviteItemUI.h"
#include "ui/screens/UIUtil.h"

COMPONENT(FriendVASPInvitePageUI)

using Manage::Utility::GetStringFormat;

void FriendVASPInvitePageUI::Describe(Fields& f) {
  FIELDS(label_totalInviteCnt, label_todayInviteCnt, rewardList, inviteList);
}

void FriendVASPInvitePageUI::Apply() {
  constexpr StringId kInvitedInAll{938010}, kInvitedToday{938011};
  const FriendInviteManager& invitations = FriendInviteManager::Inst();
  UIUtil::SetLabel(label_totalInviteCnt,
                   GetStringFormat(kInvitedInAll, invitations.vaspTotalInviteCnt,
                                   GameCommonTBL::GetData(GameCommonData::VASP_INVITE_TOTAL_MAX)));
  UIUtil::SetLabel(label_todayInviteCnt, GetStringFormat(kInvitedToday, invitations.vaspDailyInviteCnt,
                                                         GameCommonTBL::GetData(GameCommonData::VASP_INVITE_DAY_MAX)));
  rewardList->onFill = {this, &FriendVASPInvitePageUI::FillReward};
  rewardList->SetCount(Count(FriendInviteTBL::Rows()));
  inviteList->onFill = {this, &FriendVASPInvitePageUI::FillFriend};
  ShowFriends(people);
  VaspManager::GetFriendsVasp(Sdk::FriendType::OutGame,
                              {this, [this](const auto&, const auto& friends) { ShowFriends(friends); }});
}

void FriendVASPInvitePageUI::ShowFriends(const std::vector<VaspManager::Friend>& friends) {
  people = std::vector(friends);
  inviteList->SetCount(Count(people));
}

void FriendVASPInvitePageUI::FillReward(Object& row, int /*place*/, int index) {
  constexpr StringId kInviteCount{938009};
  const FriendInviteTBLData& data = At(FriendInviteTBL::Rows(), index);
  row.Get<FriendInviteRewardItemUI>()->Apply(GetStringFormat(kInviteCount, data.needInviteCnt),
                                             {data.rewardItemID, data.rewardValue},
                                             FriendInviteManager::Inst().vaspTotalInviteCnt >= data.needInviteCnt);
}

void FriendVASPInvitePageUI::FillFriend(Object& row, int /*place*/, int index) {
  Ref<FriendVaspInviteItemUI> item = row.Get<FriendVaspInviteItemUI>();
  item->Apply(At(people, index));
  item->onClickInvite = onInviteVaspFriend;
}
