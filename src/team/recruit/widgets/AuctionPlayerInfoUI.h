#pragma once

#include "economy/market/AuctionRecords.h"
#include "ui/screens/UIBase.h"

class AuctionGraphUI;
class Button;
class CardUI;
class Label;
class PlayerBase;
namespace Auction {
struct WeeklyPrice;
}
namespace Unit {
class PlayerPitchRankUI;
class PlayerPositionRankUI;
class PlayerStatUI;
}  // namespace Unit

/// The chosen card of the market, with the week's prices and the buttons for what can be done with it.
class AuctionPlayerInfoUI : public UIBase {
 public:
  void Describe(Fields& f) override;

  void Apply(const Auction::DefaultInfo& offer, const Auction::WeeklyPrice& weeklyPrice);
  /// Shows one of the user's own cards.
  void ApplyRegist(const Ptr<PlayerBase>& own, const Auction::WeeklyPrice& weeklyPrice);
  /// Shows no card.
  void Reset();
  /// Updates the button that says whether the player is a favourite.
  void RefreshFavorite();
  /// Shows how many cards the user has on sale, and how many they can have.
  void SetRegistRecordButtonInfo(int registCount, int maxCount);

  /// Gets the player's id, and true to make him a favourite.
  Callback<int, bool> onSelectFavorite;
  Callback<const Auction::DefaultInfo&> onClickRecruit;
  Callback<> onClickRegistRecord;
  /// Gets the unique id of the card.
  Callback<int> onClickRegist;
  Callback<int> onClickCompare;

 private:
  void SetPlayerInfo(const Ptr<PlayerBase>& player, int64_t price, const Auction::WeeklyPrice& weeklyPrice);
  void SetPriceGraph(const Auction::WeeklyPrice& weeklyPrice);
  void SetPremiumInfo();

  void OnClickFavoriteSelect();
  void OnClickFavoriteClear();
  void OnClickRecruit();
  void OnClickRegistRecord();
  void OnClickRegist();
  void OnClickCompare();
  void OnClickLineupView();

  Ref<Object> go_Player, go_PremiumGroup, go_NonRegister;
  Ref<CardUI> card;
  Ref<Unit::PlayerStatUI> uiAbility;
  Ref<Unit::PlayerPitchRankUI> uiPitchPosition;
  Ref<Unit::PlayerPositionRankUI> uiBatterPosition;
  Ref<AuctionGraphUI> playerPriceGraphUI;
  Ref<Button> button_Favorite, button_FavoriteSelected, button_Recruit, button_Regist, button_RegistRecord;
  Ref<Label> label_Price, label_RegistRecord, label_PremiumDesc, label_PremiumVal;

  Auction::DefaultInfo playerInfo;
  int uniqueID = 0;
};
