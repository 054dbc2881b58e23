#pragma once

#include "economy/market/AuctionRecords.h"
#include "ui/screens/UIBase.h"

class Label;

/// The row below a player's offers with a card that the user can get for tickets, and the tickets that they have.
class AuctionRecruitTicketUI : public UIBase {
 public:
  void Describe(Fields& f) override;
  void Apply(const Auction::DefaultInfo& offer);
  /// Updates the number of tickets that the user has.
  void SetLabel();

  Callback<const Auction::DefaultInfo&> onClickItem;

 private:
  void OnClickItem();

  Ref<Label> label_Name, label_PremiumTicket, label_FATicket;
  Auction::DefaultInfo offer_;
};
