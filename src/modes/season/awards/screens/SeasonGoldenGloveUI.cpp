/*
 * Fills the golden glove panel. The picture of the field takes no arguments and finds its holders
 * by itself, while the count, the gold and the item come from the prize that the caller passes in,
 * so the caller decides which prize is shown.
 */
#include "modes/season/awards/screens/SeasonGoldenGloveUI.h"

#include "app/text/TextUtility.h"
#include "economy/items/widgets/RewardRowUI.h"
#include "engine/layout/Template.h"
#include "engine/scene/FieldList.h"
#include "modes/season/awards/screens/GoldenGloveCardInfoUI.h"
#include "modes/season/rewards/AwardPrizes.h"
#include "ui/screens/UIUtil.h"

COMPONENT(SeasonGoldenGloveUI)

void SeasonGoldenGloveUI::Describe(Fields& f) {
  FIELDS(uiPlayerCardInfo, label_Title, label_rewardcount, label_rewardvalue, label_FinalMyAwardPoint, uxItemslot);
}

void SeasonGoldenGloveUI::Apply(const Season::AwardPrize& prize) {
  constexpr StringId kBestOfPosition{911104};
  using namespace Manage::Utility;
  uiPlayerCardInfo->ApplyCardInfo();
  UIUtil::SetLabel(label_Title, GetStringFormat(kBestOfPosition, 1));
  UIUtil::SetLabel(label_rewardcount, std::to_string(prize.awardCount));
  UIUtil::SetLabel(label_rewardvalue, GetMoneyText(prize.gold));
  // The same amount as in label_rewardvalue, shown in a second place.
  UIUtil::SetLabel(label_FinalMyAwardPoint, GetMoneyText(prize.gold));
  uxItemslot->Apply(std::array{prize.item});
}
