/*
 * Shows a club's card: the shared club widget fills the general figures, and the card adds the
 * ranking, which that widget leaves out, and the progress to the next level.
 */
#include "social/club/widgets/ClubCardUI.h"

#include "app/text/TextUtility.h"
#include "engine/layout/Template.h"
#include "engine/scene/FieldList.h"
#include "engine/ui/ProgressBar.h"
#include "social/club/ClubBase.h"
#include "social/club/ClubUtility.h"
#include "social/club/progress/ClubLevelUpTBL.h"
#include "social/club/widgets/ClubBaseUI.h"
#include "ui/screens/UIUtil.h"

TEMPLATE("Club/ClubCardUI", ClubCardUI)

using namespace Manage::Utility;

void ClubCardUI::Describe(Fields& f) {
  FIELDS(unit_ClubBase, pb_ClubLevel, label_ClubLevel, label_ClubExp, label_Ranking);
}

void ClubCardUI::Apply(const Club::ClubBase& clubBase) {
  unit_ClubBase->Apply(clubBase);
  UIUtil::SetLabel(label_Ranking, Club::Utility::GetRankingText(clubBase.ranking));
  ShowLevel(clubBase);
}

void ClubCardUI::ShowLevel(const Club::ClubBase& clubBase) {
  constexpr StringId kCountOfMost{970109};
  int64_t progress = Club::Utility::GetExpInLevel(clubBase), needed = Club::Utility::GetExpForNextLevel(clubBase.level);
  bool isHighest = clubBase.level >= ClubLevelUpTBL::maxLevel();
  // At the highest level, or without a positive requirement, the bar is full, which also avoids
  // dividing by zero. Otherwise 30 of 120 gives 0.25; the casts prevent a whole-number division,
  // and the clamp keeps odd values within the bar.
  float share = isHighest || needed <= 0 ? 1 : std::clamp(float(progress) / float(needed), 0.f, 1.f);
  UIUtil::SetProgressBar(pb_ClubLevel, share);
  UIUtil::SetLabel(label_ClubLevel, std::to_string(clubBase.level));
  UIUtil::SetLabel(label_ClubExp, isHighest ? "" : GetStringFormat(kCountOfMost, progress, needed));
}
