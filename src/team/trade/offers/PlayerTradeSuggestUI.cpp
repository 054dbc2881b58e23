#include "team/trade/offers/PlayerTradeSuggestUI.h"

#include "engine/scene/FieldList.h"
#include "engine/ui/Button.h"
#include "engine/ui/Grid.h"
#include "team/trade/offers/TradeSuggestItemUI.h"
#include "ui/boxes/MessageUI.h"
#include "ui/screens/UIUtil.h"

COMPONENT(PlayerTradeSuggestUI)

void PlayerTradeSuggestUI::Describe(Fields& f) {
  FIELDS(grid, itemTemplate, label_Guide, btn_ReOffer, btn_OK);
  METHOD(OnClick_OK);
  METHOD(OnClick_ReqeustSuggest);
}

template <class Offer>
void PlayerTradeSuggestUI::Show(const TradeOffers<Offer>& offers, StringId guide) {
  constexpr int kMostWideCells = 3, kWideCell = 244, kNarrowCell = 186;
  for (const auto& item : std::exchange(lstSuggestUI, {})) Destroy(item->object());
  for (const Offer& offer : offers.list) {
    auto item = UIUtil::GetFromTemplate<TradeSuggestItemUI>(grid->object(), itemTemplate, true);
    item->Apply(offer);
    item->object().name = Format("Offer{0}", item->idx);
    item->onSelect = {this, &PlayerTradeSuggestUI::SelectCard};
    lstSuggestUI.push_back(item);
  }
  grid->cellWidth = Count(lstSuggestUI) <= kMostWideCells ? kWideCell : kNarrowCell;
  grid->Reposition();
  UIUtil::SetLabel(label_Guide, guide);
  UIUtil::SetActive(btn_ReOffer, !offers.isReOffer);
  SelectCard(Count(lstSuggestUI) == 1 ? lstSuggestUI[0]->idx : 0);
}

void PlayerTradeSuggestUI::Apply(const PlayerOffers& offers) {
  constexpr StringId kHowToChoose{925716};
  Show(offers, kHowToChoose);
}

void PlayerTradeSuggestUI::Apply(const StaffOffers& offers) {
  constexpr StringId kHowToHire{941032};
  Show(offers, kHowToHire);
}

void PlayerTradeSuggestUI::SelectCard(int idx) {
  selIdx = idx;
  for (const auto& item : lstSuggestUI) item->SetSelect(item->idx == idx);
  btn_OK->SetEnabled(idx != 0);
}

void PlayerTradeSuggestUI::OnClick_OK() {
  constexpr StringId kNoCardChosen{925730};
  if (selIdx < 1) return MessageUI::Active(kNoCardChosen);
  onClickSuggestComplete(selIdx);
}
