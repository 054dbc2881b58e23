#pragma once

#include "economy/items/ItemResults.h"
#include "economy/shop/userpackages/UserPackage.h"
#include "net/Result.h"
#include "user/passes/ShopPurchases.h"

class PacketRead;

// Messages to buy goods, and to claim what bought packages give.
namespace Net::GProtocol {

/// What became of a purchase. The user has paid for it if anything arrived, even if only by mail.
enum class BuyResult : uint8_t {
  Bought,
  NotOnSale,
  CannotAfford,
  PlayersOverflowed,
  ItemMailed,
  LimitReached,
  SaleHasEnded,
  NotYet,
  ClubLevelTooLow,
  ClubRankTooLow,
  NoRoomForPlayers,
  NotNow = 13,
  PlayersMailed,
  StaffOverflowed,
  TermsNotMet
};

/// Whether the goods are for all members of the user's club.
bool IsForClub(int goodsID);
Result OnSend_R_SHOP_BUY(int goodsID, int slotIndex, std::array<uint8_t, 4> option = {}, uint8_t isADReward = 0);
/// `isRefreshMoney` is true if the user has paid; that can be so although the result isn't OK.
Result OnRecv_A_SHOP_BUY(PacketRead& in, GoodsBuyData& data, bool& isRefreshMoney);

enum class PackageStepRefusal : uint8_t { NotBought = 1, NotCompleted, ReceivedBefore };
Result OnSend_R_MISSION_PRODUCT_RECV(int missionProductUID, uint8_t recvIndex);
Result OnRecv_A_MISSION_PRODUCT_RECV(PacketRead& in, PackagePurchaseData& data);

/// Tells the server that the user has dismissed an offer that they had unlocked by achieving something in play.
Result OnSend_N_SHOP_MISSION_POPUP_CLOSE(int conditionalShopUID);

Result OnSend_R_SHOP_USER_PACKAGE_CHOICE_UPDATE(int nPackageUID, int nShopUID,
                                                const std::vector<UserPackage::UserPackageItem>& ItemList);
Result OnRecv_A_SHOP_USER_PACKAGE_CHOICE_UPDATE(PacketRead& in);

}  // namespace Net::GProtocol
