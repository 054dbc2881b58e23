#pragma once

#include "economy/market/AuctionRecords.h"
#include "ui/screens/UIBase.h"

class Label;

/// The row below a player's offers that gives one of his cards for tickets, with the user's tickets.
class AuctionRecruitTicketUI : public UIBase {
 public:
  void Describe(Fields& f) override;
  void Apply(const Auction::DefaultInfo& offer);
  /// How many tickets the user has.
  void SetLabel();

  Callback<const Auction::DefaultInfo&> onClickItem;

 private:
  void OnClickItem();

  Ref<Label> label_Name, label_PremiumTicket, label_FATicket;
  Auction::DefaultInfo offer_;
};
