#include "team/recruit/buying/AuctionFavoriteUI.h"

#include "engine/scene/FieldList.h"
#include "ui/screens/UIUtil.h"

COMPONENT(AuctionFavoriteUI)

void AuctionFavoriteUI::Describe(Fields& f) {
  AuctionBuyPageUI::Describe(f);
  FIELD(goFavoriteNone);
}

void AuctionFavoriteUI::Apply(const Auction::RecruitInfo& favoriteInfo) {
  bool hasAny = !favoriteInfo.lstPlayerID.empty();
  UIUtil::SetActive(goFavoriteNone, !hasAny);
  ApplyValueList(hasAny ? favoriteInfo.lstSortByPrice : Offers());
}
