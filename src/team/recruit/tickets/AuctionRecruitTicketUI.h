#pragma once

#include "economy/market/AuctionRecords.h"
#include "ui/screens/UIBase.h"

class Label;

/// A row on the market, below the offers for a player: one of his cards that the user can get for tickets, and how many
/// tickets they have.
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
