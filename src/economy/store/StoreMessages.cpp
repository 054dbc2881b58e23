#include "economy/store/StoreMessages.h"

#include "net/GServer.h"
#include "net/Request.h"

namespace Net::GProtocol {

bool OnSend_R_IAP_INIT(std::string_view playerID, std::string_view productID, std::string_view itemID,
                       std::string_view phoneNumber) {
  return Request(PROTOCOL_TYPE::R_IAP_INIT, Ascii{playerID}, Ascii{productID}, Ascii{itemID}, Ascii{phoneNumber})
      .isOK();
}

bool OnSend_R_IAP_VERIFY(std::string_view playerID, std::string_view purchases, bool isRemain,
                         std::string_view phoneNumber) {
  // The store can answer at any time, even during a login or another check. A check cannot be requested then.
  isCheckOwed =
      !GServer::isLogin ||
      !Request(PROTOCOL_TYPE::R_IAP_VERIFY, Ascii{playerID}, Ascii{purchases}, Ascii{phoneNumber}, isRemain).isOK();
  return !isCheckOwed;
}

}  // namespace Net::GProtocol
