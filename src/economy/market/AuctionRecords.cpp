#include "economy/market/AuctionRecords.h"

#include "app/tables/constants/GameCommonTBL.h"

namespace Auction {

int RecruitInfo::searchItemCount() {
  return std::max(1, GameCommonTBL::GetData(GameCommonData::AUCTION_DETAILSEARCH_COUNT));
}

bool RecruitInfo::AddListPlayerID(int playerID) {
  if (playerID < 1) return false;
  lstPlayerID.push_back(playerID);
  return true;
}

void RecruitInfo::RemovePlayerID(int playerID) { std::erase(lstPlayerID, playerID); }

void RecruitInfo::SetSearchResult(std::vector<int> playerIDs) {
  lstFound = std::move(playerIDs);
  SetCurrentSearchPage(0);
}

void RecruitInfo::SetCurrentSearchPage(int page) {
  curSearchPage = page;
  int first = std::min(page * searchItemCount(), Count(lstFound));
  int last = std::min(first + searchItemCount(), Count(lstFound));
  lstPlayerID.assign(lstFound.begin() + first, lstFound.begin() + last);
}

void EventSellInfo::SetCalculationCoupon(int percent) {
  discountCommisionPer = commisiionPer - commisiionPer * std::clamp(percent, 0, 100) / 100;
  priceDiscountCommision = priceScout - priceScout * discountCommisionPer / 100;
}

int RecruitTicketInfo::GetNeedCount() const { return GPVal > 0 ? static_cast<int>((price + GPVal - 1) / GPVal) : 0; }

int RecruitTicketInfo::GetEventCount() const {
  int usual = GetNeedCount();
  return std::max(usual * (100 - eventPer) / 100, std::min(usual, 1));
}

void SortListings(std::vector<DefaultRegistInfo>& listings) {
  std::ranges::stable_sort(listings, {}, [](const DefaultRegistInfo& it) {
    return std::pair(-ToInt(it.stat), it.expireTimer.remainTime().ticks);
  });
}

void SortVersions(std::vector<DefaultInfo>& offers) {
  std::ranges::stable_sort(offers, {}, [](const DefaultInfo& it) { return std::tuple(it.enchant, it.rank, it.price); });
}

}  // namespace Auction
