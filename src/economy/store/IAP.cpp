/*
 * Connects the shop to the device's store. A request keeps its callback in a member, and the
 * handler for the store's answer calls it once. Without a store, `GetProducts`, `PurchaseServer`
 * and `Remain` call their own handler with an error, so the caller still gets an answer. A
 * purchase has two steps: `Purchase` registers it with the game server, and `PurchaseServer` then
 * has the store take the payment.
 */
#include "economy/store/IAP.h"

#include "app/frame/AppConfig.h"
#include "app/frame/ConfigJson.h"
#include "economy/shop/GoodsManager.h"
#include "economy/shop/tables/ChargeTBL.h"
#include "economy/store/StoreMessages.h"
#include "platform/ServiceModule.h"
#include "platform/publisher/VaspManager.h"
#include "ui/boxes/MessageBoxUI.h"
#include "ui/screens/WaitingUI.h"

namespace Brackwood::IAP {

std::string Product::GetUseMoney(bool addSurtax) const {
  // Only a price in KRW that can be read as a number is written anew; in other cases the store's
  // own text is returned. A price of 1000 becomes 1,100 if `KRWTax` is on, and 1,000 if it is off
  // or there is no configuration.
  std::optional<double> value = addSurtax && currency == "KRW" ? TryParseDouble(price) : std::nullopt;
  if (!value) return dispAmount;
  const auto& switches = Brackwood::Service::Patch::appConfig;
  return Format("{0}{1:n0}", currencySymbol, *value * (switches && switches->KRWTax ? 1.1 : 1.0));
}

std::string Product::toString() const {
  return Format("[IAP] Product\nPID : {0}, marketID : {1}, productName : {2}, currency : {3}, price : {4}", PID,
                marketPID, productName, currency, price);
}

}  // namespace Brackwood::IAP

namespace VaspManager {
namespace {

using Brackwood::Result;

constexpr int kManyMarkets = -9999;

Sdk::Result NoStore() { return {Sdk::ErrorCode::NotInitialized, "This device has no store"}; }

// A cancelled payment gets a plain text, while other failures also name the error code.
void ShowPaymentFailure(const Sdk::Result& result) {
  constexpr StringId kWasCancelled{936396}, kPaymentFailed{936397}, kNotice{991017};
  Text message = result.errorCode == Sdk::ErrorCode::Canceled
                     ? Text(kWasCancelled)
                     : Format("{0}\nError : {1}", Text(kPaymentFailed).str(), NameOf(result.errorCode));
  MessageBoxUI::Open({.notiType = NotiType::Alert, .title = kNotice, .msg = message});
  ShowError(result);
}

}  // namespace

void Initialize(Brackwood::IAP::OnInitialize onInitialize) {
  iap = MakePtr<IAP>();
  // The goods manager gets the new object before the setup starts, because without a store the
  // callback runs before `Initialize` returns.
  GoodsManager::Inst().InitIAP(iap);
  iap->Initialize(std::move(onInitialize));
}

void RestorePurchases() {
  // No caller waits for this answer, hence the null callback; `OnRestore` still handles the
  // result.
  if (iap && Sdk::store) iap->Remain(nullptr);
}

IAP::ShopInfo::ShopInfo(const Sdk::Shop& shop)
    : locationCode(shop.locationCode), shopId(shop.shopId), shopType(shop.shopType) {
  // The price is kept as text, which `GetUseMoney` turns back into a number.
  for (const auto& p : shop.products)
    productList.push_back({p.gamePid, p.marketPid, "", p.currency, p.currency, Format("{0}", p.price), p.displayPrice});
}

const IAP::Product* IAP::ShopInfo::ProductInfo(std::string_view gamePID) const {
  // The search compares `marketPID`, not `PID`, and gives null if no product matches.
  return FindIf(productList, [&](const Product& product) { return product.marketPID == gamePID; });
}

void IAP::Initialize(Brackwood::IAP::OnInitialize callback) {
  isInit = false;
  // A device without a store counts as a success, and the callback gets its answer at once.
  if (!Sdk::store) return callback({0, "success"});
  onInitialize = std::move(callback);
  locationCode = "DEFAULT";
  Sdk::store->Initialize({this, &IAP::OnIAPMarketInfo});
}

void IAP::OnIAPMarketInfo(const Sdk::Result& result, const std::vector<Sdk::StoreType>& markets) {
  // A failure, or a success with at most one market, is passed on as it is. Two or more markets
  // end in `kManyMarkets` with a text that lists them.
  if (!IsSuccess(result) || markets.size() < 2) return onInitialize.CallOnce(Result(result));
  std::string text;
  for (Sdk::StoreType market : markets) text += Format("[IAP] Multi Store. [{0}] ", NameOf(market));
  Log::Error("{0}", text);
  onInitialize.CallOnce({kManyMarkets, text});
}

void IAP::GetProducts(Brackwood::IAP::OnGetProducts callback) {
  // The callback must be stored before the test, because without a store the handler runs at once
  // and calls it.
  onRequestProduct = std::move(callback);
  if (!Sdk::store) return OnIAPShopInfo(NoStore(), {}, 0);
  Sdk::store->GetShopInfo(locationCode, {this, &IAP::OnIAPShopInfo});
}

void IAP::OnIAPShopInfo(const Sdk::Result& result, const Sdk::Shop& iapShop, int) {
  if (!IsSuccess(result)) {
    ShowError(result);
    return onRequestProduct.CallOnce(Result(result), {});
  }
  // `emplace` replaces the previous list, so pointers from earlier `ProductInfo` calls must not be
  // used after this. The callback gets the same list that `ProductInfo` searches from now on.
  onRequestProduct.CallOnce(Result(result), shopInfo.emplace(iapShop).productList);
}

const IAP::Product* IAP::ProductInfo(std::string_view PID) const {
  return shopInfo ? shopInfo->ProductInfo(PID) : nullptr;
}

void IAP::Purchase(const std::string& PID, Brackwood::IAP::OnPurchase) {
  if (const NewChargeData* charge = ChargeTBL::GetProductData(PID, ToInt(AppConfig::goodsMarket())))
    Net::GProtocol::OnSend_R_IAP_INIT(ServiceModule::GetPID(), charge->productID, charge->itemID, "");
}

void IAP::PurchaseServer(const std::string& PID, Brackwood::IAP::OnPurchase callback) {
  // `OnPurchase` takes the waiting screen down again, also when there is no store.
  WaitingUI::Active(true);
  onPurchase = std::move(callback);
  if (!Sdk::store) return OnPurchase(NoStore(), {});
  Sdk::store->Purchase(PID, {this, &IAP::OnPurchase});
}

// `result` is a copy because it can change here: a success with a malformed receipt becomes
// `InvalidResponse` and is then reported like other failures.
void IAP::OnPurchase(Sdk::Result result, const Sdk::Receipt& iapReceipt) {
  WaitingUI::Active(false);
  // Money may have been taken even if the purchase fails here. The next `RestorePurchases` then finds the payment.
  if (result.isSuccess() && !iapReceipt.isWellFormed())
    result = {Sdk::ErrorCode::InvalidResponse, "The receipt is damaged"};
  if (!IsSuccess(result)) ShowPaymentFailure(result);
  onPurchase.CallOnce(Result(result));
}

void IAP::Remain(Brackwood::IAP::OnRemain callback) {
  onRemain = std::move(callback);
  // Having no store is reported as nothing to restore, so that `OnRestore` shows no error.
  if (!Sdk::store) return OnRestore({Sdk::ErrorCode::NothingToRestore}, {});
  Sdk::store->Restore({this, &IAP::OnRestore});
}

void IAP::OnRestore(const Sdk::Result& result, const std::vector<Sdk::Receipt>&) {
  // The receipts aren't read here; a success just makes the game server check. Finding nothing to
  // restore is a normal outcome and stays silent.
  if (result.isSuccess()) {
    Net::GProtocol::OnSend_R_IAP_VERIFY(ServiceModule::GetPID(), "0", false, "");
  } else if (result.errorCode != Sdk::ErrorCode::NothingToRestore) {
    ShowError(result);
  }
  onRemain.CallOnce(Result(result));
}

}  // namespace VaspManager
