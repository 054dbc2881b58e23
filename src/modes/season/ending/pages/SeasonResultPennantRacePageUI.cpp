/*
 * Shows how the pennant race ended for the user: the table of the club's own division, its place,
 * the reward for that place and whether the post-season follows. All of it is read from
 * `SeasonManager` on each `ApplyResult`.
 */
#include "modes/season/ending/pages/SeasonResultPennantRacePageUI.h"

#include "economy/items/widgets/RewardRowUI.h"
#include "engine/layout/Template.h"
#include "engine/scene/FieldList.h"
#include "modes/season/SeasonManager.h"
#include "modes/season/progress/SeasonTeamRankUI.h"
#include "modes/season/rewards/RewardUtility.h"
#include "ui/screens/UIUtil.h"

TEMPLATE("Season/SeasonResultPennantRacePageUI", SeasonResultPennantRacePageUI)

void SeasonResultPennantRacePageUI::Describe(Fields& f) {
  SeasonResultPageUI::Describe(f);
  FIELDS(uiTeamRankList, label_UserRank, label_PostSeasonDesc, uxRewardItems, go_Pennant);
}

void SeasonResultPennantRacePageUI::ApplyResult() {
  constexpr StringId kResults{911117};
  constexpr int kLevelHasNone = 911135, kIntoPostseason = 911120, kMissedPostseason = 911121;
  SetTitlebarInfo(kResults);
  const SeasonManager& season = SeasonManager::Inst();
  Ptr<Season::Team> club = season.userTeam();
  // The title bar is already set at this point; the rest needs the club and stays as it was
  // without one.
  if (!club) return;
  uiTeamRankList->Apply(club->league(), club->division());
  uxRewardItems->Apply(Season::Utility::GetTeamRankReward(club->ranking(), season.seasonLevel()));
  UIUtil::SetLabel(label_UserRank, std::to_string(club->ranking()));
  UIUtil::SetActive(go_Pennant, club->ranking() == 1);
  // The level is tested first, so at level 1 `isHasPostSeason` has no say. At a higher level that
  // flag chooses between the text for qualifying and the one for missing out.
  int outlook = season.seasonLevel() == 1           ? kLevelHasNone
                : season.seasonInfo.isHasPostSeason ? kIntoPostseason
                                                    : kMissedPostseason;
  UIUtil::SetLabel(label_PostSeasonDesc, StringId{outlook});
}
