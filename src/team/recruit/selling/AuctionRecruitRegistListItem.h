#pragma once

#include "economy/market/AuctionRecords.h"
#include "ui/screens/UIBase.h"

class AuctionDataUI;
namespace Unit {
class PlayerBaseUI;
}

/// A card that the user has put up for sale, or has bought.
class AuctionRecruitRegistListItem : public UIBase {
 public:
  void Describe(Fields& f) override;
  void Apply(const Auction::DefaultRegistInfo& info);
  void ApplyRecruit(const Auction::DefaultInfo& info);
  Ref<AuctionDataUI> data() const { return unit_AuctionData; }

 private:
  void ShowCard(const Auction::DefaultInfo& info);

  Ref<Unit::PlayerBaseUI> unit_PlayerBase;
  Ref<AuctionDataUI> unit_AuctionData;
};
