#pragma once

#include "team/recruit/buying/AuctionBuyPageUI.h"

/// The page with the offers for the user's favourite players.
class AuctionFavoriteUI : public AuctionBuyPageUI {
 public:
  void Describe(Fields& f) override;
  void Apply(const Auction::RecruitInfo& favoriteInfo);

 private:
  Ref<Object> goFavoriteNone;
};
