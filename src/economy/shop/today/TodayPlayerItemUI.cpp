/*
 * Shows one offer as a card with its price, dimmed once it has been bought, and passes clicks on
 * to its owner. Refresh does the same as Apply after restarting the animation.
 */
#include "economy/shop/today/TodayPlayerItemUI.h"

#include "app/text/TextUtility.h"
#include "cards/widgets/FrontCardItem.h"
#include "economy/shop/today/TodayPlayerInfo.h"
#include "engine/scene/FieldList.h"
#include "engine/ui/Tween.h"
#include "ui/screens/UIUtil.h"

TEMPLATE("Shop/Item/TodayPlayerItem", TodayPlayerItemUI)

void TodayPlayerItemUI::Describe(Fields& f) { FIELDS(uiCard, go_SetDim, label_Price, ani_Refresh); }

void TodayPlayerItemUI::Apply(const TodayPlayerInfo& info) {
  uiCard->Apply(info.playerBase);
  // The card is looked up at the time of the click, so the owner gets the one then on show.
  uiCard->onClick = {this, [this](int) { onClickCard(uiCard->playerBase); }};
  UIUtil::SetActive(go_SetDim, info.isBuy != 0);
  UIUtil::SetLabel(label_Price, Manage::Utility::GetMoneyText(info.price));
}

void TodayPlayerItemUI::Refresh(const TodayPlayerInfo& info) {
  ani_Refresh->Restart();
  Apply(info);
}

void TodayPlayerItemUI::SetSelectCard(bool isSelect) { uiCard->SetSelected(isSelect, Card::SelectType::Dest); }
