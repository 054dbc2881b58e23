#pragma once

#include "economy/shop/ShopPurchases.h"
#include "economy/shop/userpackages/UserPackage.h"
#include "net/Result.h"
#include "user/results/ItemResults.h"

class PacketRead;

// Buying goods, and taking what bought packages grant.
namespace Net::GProtocol {

/// The results of a purchase that ask for more than a toast. All but `kNoRoomForPlayers` were paid for.
enum BuyResult {
  kBought = 0,
  kPlayersOverflowed = 3,
  kItemMailed = 4,
  kNoRoomForPlayers = 10,
  kPlayersMailed = 14,
  kStaffOverflowed = 15
};

/// Whether all members of the user's club get these goods.
bool IsForClub(int goodsID);
Result OnSend_R_SHOP_BUY(int goodsID, int slotIndex, std::array<uint8_t, 4> option = {}, uint8_t isADReward = 0);
/// Some refusals cost money too; `isRefreshMoney` says that the totals were applied.
Result OnRecv_A_SHOP_BUY(PacketRead& in, GoodsBuyData& data, bool& isRefreshMoney);

Result OnSend_R_MISSION_PRODUCT_RECV(int missionProductUID, uint8_t recvIndex);
Result OnRecv_A_MISSION_PRODUCT_RECV(PacketRead& in, PackagePurchaseData& data);

/// The user has dismissed an offer that he had unlocked.
Result OnSend_N_SHOP_MISSION_POPUP_CLOSE(int conditionalShopUID);

Result OnSend_R_SHOP_USER_PACKAGE_CHOICE_UPDATE(int nPackageUID, int nShopUID,
                                                const std::vector<UserPackage::UserPackageItem>& ItemList);
Result OnRecv_A_SHOP_USER_PACKAGE_CHOICE_UPDATE(PacketRead& in);

}  // namespace Net::GProtocol
