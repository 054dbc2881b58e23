#pragma once

#include "economy/market/buying/AuctionBuyPageUI.h"

/// The offers for the players whom the user has marked.
class AuctionFavoriteUI : public AuctionBuyPageUI {
 public:
  void Describe(Fields& f) override;
  void Apply(const Auction::RecruitInfo& favoriteInfo);

 private:
  Ref<Object> goFavoriteNone;
};
