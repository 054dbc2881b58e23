#pragma once

#include "team/recruit/widgets/AuctionListUI.h"

class AuctionPlayerInfoUI;
class AuctionRecruitTicketUI;
class Label;
namespace Auction {
struct WeeklyPrice;
}

/// A page of the market for buyers: players on the left, the offers for the chosen player in the middle, and the chosen
/// card on the right.
class AuctionBuyPageUI : public UIBase {
 public:
  using Offers = AuctionListUI::Offers;

  void Describe(Fields& f) override;
  void Init() override;

  /// Lists the offers for the chosen player, with the first one chosen.
  void ApplyGoodsList(const Offers& offers);
  void ApplyPlayerInfo(const Auction::DefaultInfo& offer, const Auction::WeeklyPrice& weeklyPrice);
  void RefreshFavorite();
  void RefreshTickets();

  Callback<int> onClickValueListItem;
  Callback<const Auction::DefaultInfo&> onClickPriceListItem, onClickRecruitDetail;
  /// Called when the user buys. If their taps look like those of a program, they first have to pass a check.
  Callback<const Auction::DefaultInfo&> onClickRecruit;
  Callback<const Auction::DefaultInfo&> onClickRecruitTicketItem;
  /// Gets the player's id, and true to make him a favourite.
  Callback<int, bool> onClickFavorite;
  Callback<int> onClickCompare;

 protected:
  /// Lists the players, and asks for the offers for the first one.
  void ApplyValueList(const Offers& players);

  Ref<AuctionListUI> uiPlayerValueList, uiPlayerPriceList;
  Ref<AuctionPlayerInfoUI> uiPlayerInfo;

 private:
  void SetRecruitTicket(const Offers& offers);

  Ref<AuctionRecruitTicketUI> uiTicket;
  Ref<Label> goFavoritePriceListNone;
};
