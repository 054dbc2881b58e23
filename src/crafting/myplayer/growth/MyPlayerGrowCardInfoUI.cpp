/*
 * Shows both sides of a card and asks the user before its growth is undone; Apply must come before
 * a click, as the question states the points used by the card it stored.
 */
#include "crafting/myplayer/growth/MyPlayerGrowCardInfoUI.h"

#include "app/text/TextUtility.h"
#include "cards/myplayer/MyPlayerGrowthTables.h"
#include "cards/widgets/BackCardItem.h"
#include "cards/widgets/FrontCardItem.h"
#include "crafting/myplayer/Cost.h"
#include "engine/scene/FieldList.h"
#include "engine/ui/Button.h"
#include "ui/boxes/MessageBoxUI.h"

COMPONENT(MyPlayerGrowCardInfoUI)

void MyPlayerGrowCardInfoUI::Describe(Fields& f) {
  FIELDS(frontCard, backCard, btn_Reset);
  METHOD(OnClickReset);
}

void MyPlayerGrowCardInfoUI::Apply(const Ptr<MyPlayerBase>& card) {
  mPlayer = card;
  frontCard->Apply(card->playerBase);
  backCard->Apply(card->playerBase);
  btn_Reset->SetEnabled(card->IsGrowValue());
}

void MyPlayerGrowCardInfoUI::OnClickReset() {
  constexpr StringId kGrowth{940566};
  constexpr int kAskToReset = 940654;
  const MyPlayerPlayAbilityResetData* price = MyPlayerPlayAbilityResetTBL::GetData();
  // Without a price there is nothing to ask, so the click has no effect.
  if (!price) return;
  std::string points = Manage::Utility::GetMoneyText(mPlayer->GetMyPlayerUsedPoint());
  // The box only obtains the user's consent. Sending the request is left to whoever set
  // onClickReset.
  MessageBoxUI::Ask({.title = kGrowth, .msg = Manage::Utility::GetStringFormat(kAskToReset, points)},
                    {this, [this] { onClickReset(); }}, CostInBox(price->type, price->cost));
}
