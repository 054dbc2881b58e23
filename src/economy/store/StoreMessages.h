#pragma once

// Messages about payments in the device's store. The game server registers and checks them.
namespace Net::GProtocol {

/// True if the check of a payment could not be sent, because another one was under way or the user was not logged in.
inline bool isCheckOwed = false;

enum class PaymentRefusal : uint8_t { NotOnSale = 1, LimitReached };
bool OnSend_R_IAP_INIT(std::string_view playerID, std::string_view productID, std::string_view itemID,
                       std::string_view phoneNumber);
enum class PaymentCheck : uint8_t { Granted, ReceiptRefused, NothingToGrant };
bool OnSend_R_IAP_VERIFY(std::string_view playerID, std::string_view purchases, bool isRemain,
                         std::string_view phoneNumber);
/// Called with the id of a special motion that the user has bought for the players that they create.
inline Callback<int> onMotionBought;

}  // namespace Net::GProtocol
