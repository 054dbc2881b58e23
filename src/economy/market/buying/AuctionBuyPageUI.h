#pragma once

#include "economy/market/widgets/AuctionListUI.h"

class AuctionPlayerInfoUI;
class AuctionRecruitTicketUI;
class Label;
namespace Auction {
struct WeeklyPrice;
}

/// A page of the market for buyers: players on the left, the offers for the chosen one in the middle, and the card that
/// is chosen there on the right.
class AuctionBuyPageUI : public UIBase {
 public:
  using Offers = AuctionListUI::Offers;

  void Describe(Fields& f) override;
  void Init() override;

  /// The offers for the chosen player; the first is chosen.
  void ApplyGoodsList(const Offers& offers);
  void ApplyPlayerInfo(const Auction::DefaultInfo& offer, const Auction::WeeklyPrice& weeklyPrice);
  void RefreshFavorite();
  void RefreshTickets();

  Callback<int> onClickValueListItem;
  Callback<const Auction::DefaultInfo&> onClickPriceListItem, onClickRecruitDetail;
  /// Only once the user has shown that he is no program.
  Callback<const Auction::DefaultInfo&> onClickRecruit;
  Callback<const Auction::DefaultInfo&> onClickRecruitTicketItem;
  /// The player, and whether he is to be a favourite from now on.
  Callback<int, bool> onClickFavorite;
  Callback<int> onClickCompare;

 protected:
  /// Shows the players, and asks for the offers for the first.
  void ApplyValueList(const Offers& players);

  Ref<AuctionListUI> uiPlayerValueList, uiPlayerPriceList;
  Ref<AuctionPlayerInfoUI> uiPlayerInfo;

 private:
  void SetRecruitTicket(const Offers& offers);

  Ref<AuctionRecruitTicketUI> uiTicket;
  Ref<Label> goFavoritePriceListNone;
};
