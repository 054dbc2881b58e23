#pragma once

#include "net/Result.h"

class PacketRead;
struct TodayPlayerInfo;

// Messages about the players that the shop offers today.
namespace Net::GProtocol {

Result OnSend_R_SHOP_DAILY_CARD_LIST();
Result OnRecv_A_SHOP_DAILY_CARD_LIST(PacketRead& in);
enum class TodayRefreshRefusal : uint8_t { NotRefreshed = 1, OfferEnded };
Result OnSend_R_SHOP_DAILY_CARD_UPDATE_BUY(int nShopUID, uint8_t isCommercial);
Result OnRecv_A_SHOP_DAILY_CARD_UPDATE_BUY(PacketRead& in);
enum class TodayCheckRefusal : uint8_t { OthersOnOffer = 1, OfferEnded };
/// Asks the server whether the players on the screen are still the right ones.
Result OnSend_R_SHOP_DAILY_CARD_CHECK(const std::vector<TodayPlayerInfo>& lstInfo);
Result OnRecv_A_SHOP_DAILY_CARD_CHECK(PacketRead& in);

}  // namespace Net::GProtocol
