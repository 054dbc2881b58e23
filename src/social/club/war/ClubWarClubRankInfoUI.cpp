#include "social/club/war/ClubWarClubRankInfoUI.h"

#include "app/sound/AppSound.h"
#include "app/text/TextUtility.h"
#include "economy/items/widgets/RewardRowUI.h"
#include "engine/layout/Template.h"
#include "engine/scene/FieldList.h"
#include "engine/ui/Button.h"
#include "engine/ui/ScrollView.h"
#include "engine/ui/WrapContent.h"
#include "social/club/ClubManager.h"
#include "social/club/ClubUtility.h"
#include "social/club/war/ClubBattleDefineTBL.h"
#include "social/club/war/ClubBattlePointBonusRatioTBL.h"
#include "social/club/war/ClubBattleRewardTables.h"
#include "social/club/war/ClubWarTopRankItemUI.h"
#include "ui/screens/UIUtil.h"

TEMPLATE("Club/War/ClubRankInfo", ClubWarClubRankInfoUI)

using namespace Manage::Utility;

namespace {

int Constant(ClubBattleDefine type) { return static_cast<int>(ClubBattleDefineTBL::GetData(type)); }

/// A club gets a bonus when many of its members take part. Lists the numbers of members at which it rises.
std::string BonusLines() {
  constexpr StringId kMemberBonus{970562};
  std::string lines;
  float before = 0;
  for (const ClubBattlePointBonusRatioData& row : ClubBattlePointBonusRatioTBL::Rows()) {
    if (std::exchange(before, row.bonusRatio) == row.bonusRatio) continue;
    lines += (lines.empty() ? "" : "\n") + GetStringFormat(kMemberBonus, row.memberCount, row.bonusRatio);
  }
  return lines;
}

}  // namespace

void ClubWarClubRankInfoUI::Describe(Fields& f) {
  FIELDS(scroll, rows, go_Empty, go_BonusTip, btn_Prev, btn_Next, label_Page, label_Bonus, label_Condition, uiMyClub,
         rewards);
  METHOD(OnPrevPage);
  METHOD(OnNextPage);
  METHOD(OnDetail);
  METHOD(OnPressTips);
  METHOD(OnReleaseTips);
}

void ClubWarClubRankInfoUI::Init() {
  constexpr StringId kFromPoints{970539};
  rows->onFill = {this, &ClubWarClubRankInfoUI::Fill};
  UIUtil::SetLabel(label_Bonus, BonusLines());
  UIUtil::SetLabel(label_Condition, GetStringFormat(kFromPoints, Constant(ClubBattleDefine::Default_Reword_Point)));
  OnReleaseTips();
}

void ClubWarClubRankInfoUI::Apply(int page) {
  const Club::ClubWarRankingInfo& ranking = ClubManager::Inst().clubWarInfo.warRankingInfo;
  int onPage = std::max(1, Constant(ClubBattleDefine::RankingPage_CountMax));
  int pages = (Count(ranking.lstRankData) + onPage - 1) / onPage;
  currPageNo = std::clamp(page, 1, std::max(1, pages));
  isDetail = false;
  shown = ranking.GetRankingListByPage(currPageNo, onPage);
  scroll->ResetPosition();
  rows->SetCount(Count(shown));
  UIUtil::SetActive(go_Empty, shown.empty());
  UIUtil::SetLabel(label_Page, Club::Utility::GetPageText(currPageNo, pages));
  UIUtil::SetButton(btn_Prev, currPageNo > 1);
  UIUtil::SetButton(btn_Next, currPageNo < pages);
  ShowMyClub();
}

void ClubWarClubRankInfoUI::ShowMyClub() {
  const Club::ClubWar& war = ClubManager::Inst().clubWarInfo;
  const Club::ClubWarClubInfo& own = war.warRankingInfo.userClubRankData;
  uiMyClub->Apply(own, isDetail);
  // After the war, only members who have earned enough points get a reward.
  bool isRewarded = war.isOpenedClubWar() ||
                    war.warContributionInfo.GetUserPoint() >= Constant(ClubBattleDefine::Default_Reword_Point);
  auto* row = isRewarded ? ClubBattleRankingRewardTBL::GetRewardData(own.clubWarRank) : nullptr;
  rewards->Apply(row ? std::span<const ItemUnit>(row->rewards) : std::span<const ItemUnit>());
}

void ClubWarClubRankInfoUI::Fill(Object& row, int /*place*/, int index) {
  row.Get<ClubWarTopRankItemUI>()->Apply(At(shown, index), isDetail);
}

void ClubWarClubRankInfoUI::OnDetail() {
  AppSound::PlayUISound(UIEffectSound::MenuSelect);
  isDetail = !isDetail;
  rows->SetCount(Count(shown));
  ShowMyClub();
}

void ClubWarClubRankInfoUI::OnPressTips() { UIUtil::SetActive(go_BonusTip, true); }
void ClubWarClubRankInfoUI::OnReleaseTips() { UIUtil::SetActive(go_BonusTip, false); }
