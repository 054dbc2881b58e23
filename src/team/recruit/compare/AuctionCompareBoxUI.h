#pragma once

#include "cards/PlayerBase.h"
#include "economy/market/AuctionRecords.h"
#include "ui/boxes/PopupUI.h"

class AuctionComparePlayerUI;
class TeamManagePlayerStatCompareUI;

/// Compares two players. The first is a player of the market; the user finds the other one by name.
class AuctionCompareBoxUI : public PopupUI {
 public:
  using Offers = std::vector<Auction::DefaultInfo>;

  /// `prices` has the lowest price of every card of that player.
  static void Open(int selectPlayerID, const Offers& prices);
  /// Shows the player whom the user has found by name. Called when the server has sent his prices.
  static void Refresh(const Offers& prices);

  void Describe(Fields& f) override;
  void Init() override;

 private:
  void Apply(int selectPlayerID, const Offers& prices);
  void ShowStats();
  void SearchName(AuctionComparePlayerUI& side, const std::string& name);
  void ToggleFavorite(const AuctionComparePlayerUI& side);

  /// The left side, then the right one.
  std::array<Ref<AuctionComparePlayerUI>, 2> players;
  Ref<TeamManagePlayerStatCompareUI> statCompareUI;
  /// True if the box compares pitchers. A pitcher is never compared with a batter.
  bool isPitcher = false;
};
