/*
 * Shows who will be on the finished card. The id is looked up in the table of the type being
 * viewed; the honours come straight from that row, while the card picture and the career need a
 * card built from its `playerID`.
 */
#include "crafting/legend/workshop/LegendPlayerInfoUI.h"

#include "app/text/TextUtility.h"
#include "cards/PlayerFactory.h"
#include "cards/recipes/LegendPlayerListTBL.h"
#include "cards/widgets/DualCardItem.h"
#include "cards/widgets/PlayerRecordUI.h"
#include "crafting/legend/LegendManager.h"
#include "engine/scene/FieldList.h"
#include "ui/controls/ToolTip.h"
#include "ui/screens/UIUtil.h"

COMPONENT(LegendPlayerInfoUI)

using namespace Manage::Utility;

namespace {

// Marks a value that the table does not have. It differs from 0: a count of -1 is shown as a dash,
// a count of 0 as a number.
constexpr int kNone = -1;
constexpr StringId kYearAndVotes{940014}, kTimes{940015};

std::string Times(int count) { return count == kNone ? "-" : GetStringFormat(kTimes, count); }

}  // namespace

void LegendPlayerInfoUI::Describe(Fields& f) {
  FIELDS(dualCard, label_HallofFame, label_MVP, label_GoldGlove, label_POM, label_AllStar, label_retiredNumber,
         toolTip_SpecialFunc, recordUI);
}

void LegendPlayerInfoUI::Apply(int legendUID) {
  const LegendPlayerTBLData* legend = LegendPlayerListTBL::GetData(LegendManager::Inst().selectCardType, legendUID);
  if (!legend) return;
  // Comes before the card is built, so the honours are shown even if no card can be made from the
  // `playerID`.
  ApplyHonours(*legend);
  Ptr<PlayerBase> card = PlayerFactory::BuildNewCardEnchant(legend->playerID);
  if (!card) return;
  dualCard->Apply(card);
  recordUI->ShowCareer(*card);
}

void LegendPlayerInfoUI::ApplyHonours(const LegendPlayerTBLData& legend) {
  UIUtil::SetLabel(label_HallofFame,
                   legend.hallOfFameYear == kNone
                       ? "-"
                       : GetStringFormat(kYearAndVotes, legend.hallOfFameYear, legend.hallOfFameYearRate));
  UIUtil::SetLabel(label_MVP, Times(legend.mvpCount));
  UIUtil::SetLabel(label_GoldGlove, Times(legend.goldGloveCount));
  UIUtil::SetLabel(label_POM, Times(legend.pomCount));
  UIUtil::SetLabel(label_AllStar, Times(legend.allStarCount));
  UIUtil::SetLabel(label_retiredNumber, legend.retiredNumber.value == kNone ? "-" : GetString(legend.retiredNumber));
  bool hasSkill = legend.specialDesc.value != kNone;
  // A player without a special skill has no text to show, so the tooltip is hidden and its string
  // is left alone.
  UIUtil::SetActive(toolTip_SpecialFunc, hasSkill);
  if (hasSkill) toolTip_SpecialFunc->SetString(legend.specialDesc);
}
