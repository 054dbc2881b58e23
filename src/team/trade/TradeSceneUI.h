#pragma once

#include "team/trade/TradeTypes.h"
#include "ui/screens/UIBase.h"

class PlayerTradeSuggestUI;
class PlayerTradeUI;
class StaffTradeUI;
class Toggle;

/// The trade-in. On one of its three tabs, the user chooses the cards to give; then the cards that are offered in
/// return take the place of the tabs.
class TradeSceneUI : public UIBase {
 public:
  void Describe(Fields& f) override;
  void Init() override;

  /// Shows that tab, with nothing chosen.
  void SetStateUI(Trade::StateType type);
  void Refresh() { SetStateUI(stateType); }
  // These show the offers in place of the tabs. `Refresh` then closes the offers, and shows the tab for their kind of
  // card, such as coaches.
  void ShowOffers(const PlayerOffers& offers);
  void ShowOffers(const StaffOffers& offers);

  Ref<PlayerTradeUI> uiPlayerTrade;
  Ref<StaffTradeUI> uiStaffTrade;
  Ref<PlayerTradeSuggestUI> uiSuggest;

 private:
  void OnClickTab(Trade::StateType type);
  void SetOffering(bool isOffering);

  Ref<Object> go_Tabs;
  std::array<Ref<Toggle>, 3> toggle_Type;
  Trade::StateType stateType = Trade::StateType::Player;
};
