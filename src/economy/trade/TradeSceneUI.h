#pragma once

#include "economy/trade/TradeTypes.h"
#include "ui/screens/UIBase.h"

class PlayerTradeSuggestUI;
class PlayerTradeUI;
class StaffTradeUI;
class Toggle;

/// The three tabs of the trade-in, or instead of them the offers.
class TradeSceneUI : public UIBase {
 public:
  void Describe(Fields& f) override;
  void Init() override;

  /// Shows that tab, with nothing chosen.
  void SetStateUI(Trade::StateType type);
  void Refresh() { SetStateUI(stateType); }
  // After the user has taken an offer, the tab of its kind comes back.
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
