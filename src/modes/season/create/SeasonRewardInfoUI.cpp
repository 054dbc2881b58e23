/*
 * Fills two reward rows for a level, the first from the reward for rank 1 and the second from the
 * post-season table.
 */
#include "modes/season/create/SeasonRewardInfoUI.h"

#include "economy/items/widgets/RewardRowUI.h"
#include "engine/layout/Template.h"
#include "engine/scene/FieldList.h"
#include "league/tables/SeasonSettingDifficultTBL.h"
#include "modes/season/SeasonSeries.h"
#include "modes/season/rewards/RewardUtility.h"
#include "modes/season/tables/SeasonPostSeasonRewardTBL.h"

COMPONENT(SeasonRewardInfoUI)

void SeasonRewardInfoUI::Describe(Fields& f) { FIELDS(uxPennantRaceRewardItems, uxPostSeasonRewardItems); }

void SeasonRewardInfoUI::Apply(int level) {
  const SeasonSettingDifficult* row = SeasonSettingDifficultTBL::Find(level);
  uxPennantRaceRewardItems->Apply(Season::Utility::GetTeamRankReward(1, level));
  // Without a row or a post-season the lookup is skipped. The second row then gets an empty list,
  // as it does if no reward is found.
  bool hasTitle = row && row->isHasPostSeason;
  auto* title = hasTitle ? Season::Utility::GetPostSeasonRewardData(SeasonSeries::PostSeason_S, true, level) : nullptr;
  uxPostSeasonRewardItems->Apply(title ? title->rewardItems : std::span<const ItemUnit>());
}
