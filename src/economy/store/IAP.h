#pragma once

#include "platform/sdk/Store.h"
#include "platform/store/IIAP.h"

namespace VaspManager {

/// The shop's connection to the device's store. Only one request of each kind gets an answer: a second one replaces the
/// callback of the first.
class IAP : public Brackwood::IAP::IIAP, public Tracked {
 public:
  using Product = Brackwood::IAP::Product;

  struct ShopInfo {
    explicit ShopInfo(const Sdk::Shop& shop);
    const Product* ProductInfo(std::string_view gamePID) const;

    std::string locationCode;
    int shopId;
    std::string shopType;
    std::vector<Product> productList;
  };

  void Initialize(Brackwood::IAP::OnInitialize callback) override;
  void GetProducts(Brackwood::IAP::OnGetProducts callback) override;
  /// Asks the game server to register the purchase; its answer calls `PurchaseServer`.
  void Purchase(const std::string& PID, Brackwood::IAP::OnPurchase unused) override;
  void Remain(Brackwood::IAP::OnRemain callback) override;
  const Product* ProductInfo(std::string_view PID) const override;
  void SetInitialiedIAP(bool isSuccess) override { isInit = isSuccess; }
  bool IsInitializedIAP() const override { return isInit; }

  /// Despite its name, this makes the device's store take the payment.
  void PurchaseServer(const std::string& PID, Brackwood::IAP::OnPurchase callback);

 private:
  void OnIAPMarketInfo(const Sdk::Result& result, const std::vector<Sdk::StoreType>& markets);
  void OnIAPShopInfo(const Sdk::Result& result, const Sdk::Shop& iapShop, int balance);
  void OnPurchase(Sdk::Result result, const Sdk::Receipt& iapReceipt);
  void OnRestore(const Sdk::Result& result, const std::vector<Sdk::Receipt>& receipts);

  Brackwood::IAP::OnInitialize onInitialize;
  Brackwood::IAP::OnGetProducts onRequestProduct;
  Brackwood::IAP::OnPurchase onPurchase;
  Brackwood::IAP::OnRemain onRemain;
  std::string locationCode;
  std::optional<ShopInfo> shopInfo;
  bool isInit = false;
};

/// Null until `Initialize` has been called.
inline Ptr<IAP> iap;
/// Replaces `iap` by a new one, and sets it up.
void Initialize(Brackwood::IAP::OnInitialize onInitialize);
/// Called after each login: asks the device's store for purchases that were paid but not granted. If there are any, the
/// game server checks them.
void RestorePurchases();

}  // namespace VaspManager
