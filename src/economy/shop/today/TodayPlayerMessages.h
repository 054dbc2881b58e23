#pragma once

#include "net/Result.h"

class PacketRead;
struct TodayPlayerInfo;

// The player cards that the shop offers today.
namespace Net::GProtocol {

Result OnSend_R_SHOP_DAILY_CARD_LIST();
Result OnRecv_A_SHOP_DAILY_CARD_LIST(PacketRead& in);
Result OnSend_R_SHOP_DAILY_CARD_UPDATE_BUY(int nShopUID, uint8_t isCommercial);
Result OnRecv_A_SHOP_DAILY_CARD_UPDATE_BUY(PacketRead& in);
/// Asks whether the cards on the screen are still those of the server.
Result OnSend_R_SHOP_DAILY_CARD_CHECK(const std::vector<TodayPlayerInfo>& lstInfo);
Result OnRecv_A_SHOP_DAILY_CARD_CHECK(PacketRead& in);

}  // namespace Net::GProtocol
