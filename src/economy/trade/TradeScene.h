#pragma once

#include "economy/trade/TradeTypes.h"
#include "team/scene/TeamManageSubScene.h"

class TradeSceneUI;
struct StaffTradeOrder;

/// The trade-in: spare cards for a choice among new ones. Offers stay on show until one of them is taken.
class TradeScene : public TeamManageSubScene {
 public:
  explicit TradeScene(TeamManageScene& scene) : TeamManageSubScene(scene, Type::PlayerTrade) {}

  void Enter() override;
  void Exit() override;
  /// Starts the tab anew, unless offers are on show.
  void Refresh() override;
  void Adjust() override;

  // Both show the offers; none lead back to the tabs.
  void SetPlayerSuggestList(PlayerOffers offers);
  /// Offers of no staff kind are of the kind of those before.
  void SetStaffSuggestList(StaffOffers offers);

 private:
  bool isPlayerSuggestActive() const { return !playerOffers.list.empty(); }
  bool isStaffSuggestActive() const { return !staffOffers.list.empty(); }
  void Show();

  void OnClick_Select(int index);
  void OnClick_PlayerTrade_ReOffer();
  void OnClick_StaffTrade(const StaffTradeOrder& order);
  void OnClick_StaffTrade_ReOffer();

  Ref<TradeSceneUI> uiTradeScene;
  PlayerOffers playerOffers;
  StaffOffers staffOffers;
};
