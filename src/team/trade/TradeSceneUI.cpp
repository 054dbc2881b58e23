/*
 * Switches the trade screen between the tabs and the offers, of which SetOffering shows one at a
 * time. stateType holds the open tab or the kind of the offers on show, so that Refresh leads back
 * to the matching tab.
 */
#include "team/trade/TradeSceneUI.h"

#include "app/sound/AppSound.h"
#include "engine/scene/FieldList.h"
#include "engine/ui/Toggle.h"
#include "team/trade/offers/PlayerTradeSuggestUI.h"
#include "team/trade/players/PlayerTradeUI.h"
#include "team/trade/staff/StaffTradeUI.h"

TEMPLATE("TeamManage/PlayerTradeSceneUI", TradeSceneUI)

using Trade::StateType;

void TradeSceneUI::Describe(Fields& f) {
  FIELDS(go_Tabs, toggle_Type, uiPlayerTrade, uiStaffTrade, uiSuggest);
  f("OnClick_Player", this, [this] { OnClickTab(StateType::Player); });
  f("OnClick_Manager", this, [this] { OnClickTab(StateType::Manager); });
  f("OnClick_Coach", this, [this] { OnClickTab(StateType::Coach); });
}

void TradeSceneUI::Init() {
  uiPlayerTrade->Init();
  uiStaffTrade->Init();
}

void TradeSceneUI::OnClickTab(StateType type) {
  AppSound::PlayUISound(UIEffectSound::MenuSelect);
  // A click on the open tab only plays the sound; SetStateUI would clear the cards chosen there.
  if (type != stateType) SetStateUI(type);
}

void TradeSceneUI::SetStateUI(StateType type) {
  // This comes before the toggle is set, so that a call of OnClickTab for the same type would not
  // start the tab again.
  stateType = type;
  SetOffering(false);
  At(toggle_Type, type)->Set(true);
  bool isPlayers = type == StateType::Player;
  uiPlayerTrade->SetActive(isPlayers);
  uiStaffTrade->SetActive(!isPlayers);
  isPlayers ? uiPlayerTrade->Apply() : uiStaffTrade->Apply(type);
}

void TradeSceneUI::ShowOffers(const PlayerOffers& offers) {
  stateType = offers.kind;
  SetOffering(true);
  uiSuggest->Apply(offers);
}

void TradeSceneUI::ShowOffers(const StaffOffers& offers) {
  stateType = offers.kind;
  SetOffering(true);
  uiSuggest->Apply(offers);
}

void TradeSceneUI::SetOffering(bool isOffering) {
  go_Tabs->SetActive(!isOffering);
  uiSuggest->SetActive(isOffering);
}
