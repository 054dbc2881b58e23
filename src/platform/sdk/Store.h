#pragma once

#include "platform/sdk/Result.h"

namespace Sdk {

GAME_ENUM(StoreType, int, NotSelected, AppStore, GooglePlay, OneStore)

struct StoreProduct {
  std::string gamePid, marketPid, currency;
  double price = 0;
  std::string displayPrice;
};

struct Shop {
  std::string locationCode;
  int shopId = 0;
  std::string shopType;
  std::vector<StoreProduct> products;
};

/// Proof of one payment. The store keeps it until the game server has settled it, by giving the user what they paid
/// for.
struct Receipt {
  bool isWellFormed() const { return !orderId.empty() && !gamePid.empty(); }

  std::string orderId, gamePid;
};

/// The device's store, which takes real money.
class Store {
 public:
  virtual ~Store() = default;

  virtual void Initialize(Answer<const std::vector<StoreType>&> answer) = 0;
  /// Asks what is on sale; the number in the answer is the user's balance at the store.
  virtual void GetShopInfo(const std::string& locationCode, Answer<const Shop&, int> answer) = 0;
  virtual void Purchase(const std::string& gamePid, Answer<const Receipt&> answer) = 0;
  /// Answers with the payments that the game server has not settled yet, or with `NothingToRestore`.
  virtual void Restore(Answer<const std::vector<Receipt>&> answer) = 0;
};

/// Null on a device without a store.
inline std::unique_ptr<Store> store;

}  // namespace Sdk
