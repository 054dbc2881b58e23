/*
 * Fills the two reward panels from the game's tables. Each panel's `Init` walks through a table
 * and adds one row per entry, and the row's `Apply` turns that entry into emblems, texts and
 * items. Nothing here depends on the user's progress.
 */
#include "modes/turnversus/grades/TurnVersusRewardPanels.h"

#include "app/text/TextUtility.h"
#include "economy/MoneyUtility.h"
#include "economy/items/ItemToolTip.h"
#include "economy/items/widgets/ItemUnitUI.h"
#include "economy/items/widgets/RewardRowUI.h"
#include "modes/turnversus/TurnVersusUtility.h"
#include "modes/turnversus/tables/TurnVersusActivePointGradeTBL.h"
#include "modes/turnversus/tables/TurnVersusInningResultItemTBL.h"
#include "modes/turnversus/tables/TurnVersusPointResultItemTBL.h"
#include "team/widgets/TrophyUnitUI.h"
#include "ui/lists/ScrollViewUI.h"
#include "ui/screens/UIUtil.h"
#include "user/trophies/TrophyTBL.h"

TEMPLATE("TurnVersus/Item/GradeRow", TurnVersusGradeInfoRewardItem)
TEMPLATE("TurnVersus/Item/PointRewardRow", TurnVersusActivePointRewardItem)
COMPONENT(TurnVersusRewardInfo)
COMPONENT(TurnVersusActiveInfo)

void TurnVersusGradeInfoRewardItem::Describe(Fields& f) { FIELDS(uiGrade, uiRewards, inningResultRewardItem); }

// The weekly reward comes from the grade's own row, but the gold for a turn is kept in another
// table, which is looked up by grade and turn number.
void TurnVersusGradeInfoRewardItem::Apply(const TurnVersusActivePointGrade& row) {
  TurnVersus::Utility::ShowGrade(uiGrade, &row);
  uiRewards->Apply(row.rewards());
  const TurnVersusInningResultItem* turn = TurnVersusInningResultItemTBL::GetData(row.Grade, 1);
  // Gold is wrapped as a single item, because the reward row takes a list of items. A grade
  // without an entry for turn 1 shows 0 gold.
  inningResultRewardItem->Apply(
      std::array{ItemUnit{Manage::App::Utility::GetDefaultGoldItemID(), turn ? turn->RewardGold : 0}});
}

void TurnVersusRewardInfo::Describe(Fields& f) { FIELD(uiScrollView); }

// Adds rows without removing old ones, so a second call would list each grade twice.
void TurnVersusRewardInfo::Init() {
  const auto& grades = TurnVersusActivePointGradeTBL::Rows();
  // Walks backwards, which puts the highest grade on top as long as the table runs from the lowest
  // to the highest.
  for (auto grade = grades.rbegin(); grade != grades.rend(); ++grade)
    uiScrollView->AddItem<TurnVersusGradeInfoRewardItem>()->Apply(*grade);
}

void TurnVersusActivePointRewardItem::Describe(Fields& f) { FIELDS(label_ActivePoint, rewardItem); }

void TurnVersusActivePointRewardItem::Apply(const TurnVersusPointResultItemData& row) {
  constexpr StringId kPoints{912019};
  UIUtil::SetLabel(label_ActivePoint, Manage::Utility::GetStringFormat(kPoints, row.accumPoint));
  rewardItem->Apply({row.itemUID, row.count}, false);
  rewardItem->SetToolTip(&ItemToolTip::Inst(), true);
}

void TurnVersusActiveInfo::Describe(Fields& f) { FIELDS(uiScrollView, uiTrophy); }

void TurnVersusActiveInfo::Init() {
  uiTrophy->Apply(TrophyDefineType::eGCOM_TRUNBATTLE_INNING_POINT_RESULT, 1);
  // Keeps the order of the table. Like the list of grades, this one is not emptied first.
  for (const auto& tier : TurnVersusPointResultItemTBL::Rows())
    uiScrollView->AddItem<TurnVersusActivePointRewardItem>()->Apply(tier);
}
