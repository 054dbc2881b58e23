#pragma once

#include "cards/PlayerBase.h"
#include "economy/market/AuctionRecords.h"
#include "ui/boxes/PopupUI.h"

class AuctionComparePlayerUI;
class TeamManagePlayerStatCompareUI;

/// Two players side by side. It opens on one of the market; the other is found by name.
class AuctionCompareBoxUI : public PopupUI {
 public:
  using Offers = std::vector<Auction::DefaultInfo>;

  /// With the lowest price of every card of that person.
  static void Open(int selectPlayerID, const Offers& prices);
  /// The prices of somebody whom the user has found by name.
  static void Refresh(const Offers& prices);

  void Describe(Fields& f) override;
  void Init() override;

 private:
  void Apply(int selectPlayerID, const Offers& prices);
  void ShowStats();
  void SearchName(AuctionComparePlayerUI& side, const std::string& name);
  void ToggleFavorite(const AuctionComparePlayerUI& side);

  /// The left one comes first.
  std::array<Ref<AuctionComparePlayerUI>, 2> players;
  Ref<TeamManagePlayerStatCompareUI> statCompareUI;
  /// Only players of one role are compared.
  bool isPitcher = false;
};
