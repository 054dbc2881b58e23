#pragma once

#include "economy/shop/GoodsTypes.h"
#include "economy/shop/userpackages/UserPackage.h"
#include "net/Result.h"

class PacketRead;

// Messages for the lists of goods. Most requests remove the goods of their list at once; the answer brings them anew.
namespace Net::GProtocol {

Result OnSend_R_SHOP_LIST(GoodsCategory category);
Result OnRecv_A_SHOP_LIST(PacketRead& in);
Result OnSend_R_SHOP_MONTHLY_LIST();
Result OnRecv_A_SHOP_MONTHLY_LIST(PacketRead& in);
Result OnSend_R_SHOP_BIGSALE_LIST(uint8_t category);
/// `goodsCnt` includes goods whose item is unknown.
Result OnRecv_A_SHOP_BIGSALE_LIST(PacketRead& in, int& goodsCnt);
Result OnSend_R_SHOP_PREMIUM_BUFF_LIST();
Result OnRecv_A_SHOP_PREMIUM_BUFF_LIST(PacketRead& in, int& goodsCnt);
enum class WelcomeResult : uint8_t { Offered, NoWelcome };
Result OnSend_R_SHOP_COMEBACK_LIST();
Result OnRecv_A_SHOP_COMEBACK_LIST(PacketRead& in);
Result OnSend_R_SHOP_SPECIAL_LIST();
Result OnRecv_A_SHOP_SPECIAL_LIST(PacketRead& in);
Result OnSend_R_SHOP_EVENT();
Result OnRecv_A_SHOP_EVENT(PacketRead& in);

inline constexpr Result kChainAllPurchased{0, 1002};
Result OnSend_N_SHOP_CHAIN_LIST();
/// Reads the chain, a row of packages that can only be bought one after another. Returns `Missing` if the chain is
/// empty.
Result OnRecv_E_SHOP_CHAIN_LIST(PacketRead& in);

Result OnSend_R_SHOP_MISSION_LIST();
Result OnRecv_A_SHOP_MISSION_LIST(PacketRead& in);
Result OnSend_R_SHOP_USER_PACKAGE_LIST();
Result OnRecv_A_SHOP_USER_PACKAGE_LIST(PacketRead& in, std::vector<UserPackage::UserPackageSetInfo>& lstData);

}  // namespace Net::GProtocol
