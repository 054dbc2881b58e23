#pragma once

#include "platform/Result.h"

namespace Brackwood::IAP {

/// Something that the device's store sells for real money.
struct Product {
  /// The price to show. `addSurtax` adds the tax that the Korean edition shows on prices in won.
  std::string GetUseMoney(bool addSurtax) const;
  std::string toString() const;

  std::string PID, marketPID, productName, currency, currencySymbol, price, dispAmount;
};

using OnInitialize = Callback<const Result&>;
using OnGetProducts = Callback<const Result&, const std::vector<Product>&>;
using OnPurchase = Callback<const Result&>;
using OnRemain = Callback<const Result&>;

/// What the game's shop asks of the device's store.
class IIAP {
 public:
  virtual ~IIAP() = default;

  virtual void Initialize(OnInitialize onInitialize) = 0;
  virtual void GetProducts(OnGetProducts onGetProducts) = 0;
  virtual void Purchase(const std::string& PID, OnPurchase onPurchase) = 0;
  /// Makes the game server grant what the user has paid for but not received yet.
  virtual void Remain(OnRemain onRemain) = 0;
  /// Finds a product by the store's own key; null until the products have been fetched.
  virtual const Product* ProductInfo(std::string_view PID) const = 0;
  virtual void SetInitialiedIAP(bool isSuccess) = 0;
  virtual bool IsInitializedIAP() const = 0;
};

}  // namespace Brackwood::IAP
