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

/// The card that is chosen in the market, with its prices of the week and what can be done with it.
class AuctionPlayerInfoUI : public UIBase {
 public:
  void Describe(Fields& f) override;

  void Apply(const Auction::DefaultInfo& offer, const Auction::WeeklyPrice& weeklyPrice);
  /// One of the user's own cards.
  void ApplyRegist(const Ptr<PlayerBase>& own, const Auction::WeeklyPrice& weeklyPrice);
  /// Shows no card.
  void Reset();
  /// Asks anew whether he is a favourite.
  void RefreshFavorite();
  /// How many cards are listed, and how many may be.
  void SetRegistRecordButtonInfo(int registCount, int maxCount);

  /// The player, and whether he is to be a favourite from now on.
  Callback<int, bool> onSelectFavorite;
  Callback<const Auction::DefaultInfo&> onClickRecruit;
  Callback<> onClickRegistRecord;
  /// The unique id of the card.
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
