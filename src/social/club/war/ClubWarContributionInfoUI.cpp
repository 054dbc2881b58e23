#include "social/club/war/ClubWarContributionInfoUI.h"

#include "economy/items/widgets/RewardRowUI.h"
#include "engine/layout/Template.h"
#include "engine/scene/FieldList.h"
#include "engine/ui/ScrollView.h"
#include "engine/ui/WrapContent.h"
#include "social/club/ClubManager.h"
#include "social/club/war/ClubBattleRewardTables.h"
#include "social/club/war/ClubWarMemberItemUI.h"
#include "user/UserBase.h"

TEMPLATE("Club/War/ContributionInfo", ClubWarContributionInfoUI)

void ClubWarContributionInfoUI::Describe(Fields& f) { FIELDS(scroll, rows, uiMe, rewards); }

void ClubWarContributionInfoUI::Init() {
  rows->onFill = {this,
                  [this](Object& row, int, int index) { row.Get<ClubWarMemberItemUI>()->Apply(At(members, index)); }};
}

void ClubWarContributionInfoUI::Apply() {
  const Club::ClubWarContributionInfo& contributions = ClubManager::Inst().clubWarInfo.warContributionInfo;
  members = contributions.lstRankData;
  for (const auto& member : ClubManager::Inst().members().lstUsers) {
    if (!contributions.GetMemberRankingInfo(member->userKey)) members.push_back({.userKey = member->userKey});
  }
  std::ranges::stable_sort(members, {}, [](const auto& member) { return Club::WarOrder(member.clubMemerRank); });
  scroll->ResetPosition();
  rows->SetCount(Count(members));

  int userKey = UserBase::Inst().nUserKey();
  const Club::ClubWarMemberInfo* own = contributions.GetMemberRankingInfo(userKey);
  uiMe->Apply(own ? *own : Club::ClubWarMemberInfo{.userKey = userKey});
  auto* row = ClubBattlePointRewardTBL::GetData(contributions.GetUserPoint());
  rewards->Apply(row ? std::span<const ItemUnit>(row->rewards) : std::span<const ItemUnit>());
}
