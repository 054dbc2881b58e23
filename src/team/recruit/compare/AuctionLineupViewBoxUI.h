#pragma once

#include "team/lineupview/LineupViewBoxUI.h"

class AuctionGraphUI;
namespace Auction {
struct WeeklyPrice;
}

/// The user's lineup beside a card of the market, with the week's prices of the player whom they tap.
class AuctionLineupViewBoxUI : public LineupViewBoxUI {
 public:
  static void Open();
  static void RefreshWeeklyAuctionPrice(const Auction::WeeklyPrice& data);

  void Describe(Fields& f) override;
  void Init() override;

 private:
  void ChangeRoster(int rosterNo) override;
  void RefreshUI() override;
  void ShowPlayers(const Roster::Cards& cards, const Roster::Staffs& staffs) override;
  void OnClickPlayer(int uID) override;

  Ref<AuctionGraphUI> uiAuctionGraph;
  Ref<Object> sprite_UnAuction;
};
