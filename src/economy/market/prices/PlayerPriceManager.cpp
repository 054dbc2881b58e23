/*
 * Caches market prices by player, enchant level and rank, each with its own expiry timer. Ask
 * removes the keys that are still valid and requests the rest; Add stores a price, and Get reads
 * it without looking at the timer.
 */
#include "economy/market/prices/PlayerPriceManager.h"

#include "cards/collection/CollectionData.h"
#include "economy/market/AuctionMessages.h"
#include "ui/screens/RefreshUI.h"

PlayerPrice::PlayerPrice(int playerID, int enchant, int rank, int64_t price, int remainSec)
    : playerID(playerID), enchant(enchant), rank(rank), price(price) {
  expireTimer.Active(remainSec);
}

std::vector<PriceKey> PlayerPriceManager::MakeKeyList(const CollectionData* data) {
  if (!data) return {};
  std::vector<PriceKey> keys;
  for (const auto& card : data->GetCardInfo())
    keys.push_back({card.CardUID, card.CardEnchantValue, card.CardRankValue});
  return keys;
}

void PlayerPriceManager::Add(const PlayerPrice& priceInfo) {
  // A newer price replaces the old one together with its timer.
  dicPrices.insert_or_assign({priceInfo.playerID, priceInfo.enchant, priceInfo.rank}, priceInfo);
}

int64_t PlayerPriceManager::Get(const PriceKey& key) const {
  return dicPrices.contains(key) ? dicPrices.at(key).price : 0;
}

void PlayerPriceManager::Ask(std::vector<PriceKey> keys) {
  // With nothing to request no answer will come, so the signal is given here.
  if (Checking(keys)) return RefreshUI::Action(RefreshType::Auction_Price);
  Net::GProtocol::OnSend_R_AUCTION_BASEPRICE_EX(keys);
}

bool PlayerPriceManager::Checking(std::vector<PriceKey>& lstReq) {
  // Cleaning comes first, so that a key dropped by it stays in the request.
  if (Count(dicPrices) >= cleanCount) Clean();
  std::erase_if(lstReq, [this](const PriceKey& key) {
    return dicPrices.contains(key) && !dicPrices.at(key).expireTimer.isExpire();
  });
  return lstReq.empty();
}

void PlayerPriceManager::Clean() {
  std::erase_if(dicPrices, [](const auto& entry) { return entry.second.expireTimer.isExpire(); });
  // If 500 or more are still valid, all of them go.
  if (Count(dicPrices) >= cleanCount) Clear();
}
