#include "team/trade/offers/TradeSuggestItemUI.h"

#include "app/text/TextUtility.h"
#include "cards/staff/widgets/StaffDualCardUI.h"
#include "cards/widgets/DualCardItem.h"
#include "engine/scene/FieldList.h"
#include "ui/screens/UIUtil.h"

TEMPLATE("TeamManage/Trade/Offer", TradeSuggestItemUI)

void TradeSuggestItemUI::Describe(Fields& f) {
  FIELDS(playerCard, staffCard, go_PriceGroup, go_Chosen, label_Price);
  METHOD(OnClickElement);
}

void TradeSuggestItemUI::Apply(const TradeSuggestData& offer) {
  idx = offer.btOfferIndex;
  playerCard->SetActive(true);
  playerCard->Apply(offer.nplayerUID, offer.playStyle);
  go_PriceGroup->SetActive(offer.playerPrice > 0);
  UIUtil::SetLabel(label_Price, Manage::Utility::GetMoneyText(offer.playerPrice));
}

void TradeSuggestItemUI::Apply(const TradeStaffSuggestData& offer) {
  idx = offer.offerIndex;
  staffCard->SetActive(true);
  staffCard->Apply(offer.staff);
}

void TradeSuggestItemUI::SetSelect(bool value) {
  select = value;
  go_Chosen->SetActive(value);
  playerCard->SetSelected(value, Card::SelectType::Dest);
  staffCard->SetSelected(value, Card::SelectType::Dest);
}

void TradeSuggestItemUI::OnClickElement() {
  if (!select) return onSelect(idx);
  playerCard->isActive() ? playerCard->OnCardClick() : staffCard->OnCardClick();
}
