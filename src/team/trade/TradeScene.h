#pragma once

#include "team/scene/TeamManageSubScene.h"
#include "team/trade/TradeTypes.h"

class TradeSceneUI;
struct StaffTradeOrder;

/// The trade-in: the user gives spare cards, and chooses one of the cards that are offered for them. The offers are
/// shown until the user has taken one.
class TradeScene : public TeamManageSubScene {
 public:
  explicit TradeScene(TeamManageScene& scene) : TeamManageSubScene(scene, Type::PlayerTrade) {}

  void Enter() override;
  void Exit() override;
  /// Restarts the tab, unless offers are shown.
  void Refresh() override;
  void Adjust() override;

  // Both show the offers, or the tabs again if there are none.
  void SetPlayerSuggestList(PlayerOffers offers);
  /// If the server doesn't say whether the offers are managers or coaches, they are of the same kind as those that they
  /// replace.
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
