#pragma once

// Payments by the device's store, which the game server opens and checks.
namespace Net::GProtocol {

/// A check could not be sent because another was under way.
inline bool isCheckOwed = false;

bool OnSend_R_IAP_INIT(std::string_view playerID, std::string_view productID, std::string_view itemID,
                       std::string_view phoneNumber);
bool OnSend_R_IAP_VERIFY(std::string_view playerID, std::string_view purchases, bool isRemain,
                         std::string_view phoneNumber);

}  // namespace Net::GProtocol
