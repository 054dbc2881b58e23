/*
 * Starts a purchase in one of two ways: `Directly` goes to the device's store, and other methods
 * send a request to the game server. `kPayments` tells which balance is compared with the price
 * first, and which text appears if it is too low.
 */
#include "economy/store/PurchaseManager.h"

#include "app/frame/AppConfig.h"
#include "economy/shop/GoodsManager.h"
#include "economy/shop/PurchaseMessages.h"
#include "economy/shop/options/OptionPrice.h"
#include "economy/shop/tables/ChargeTBL.h"
#include "ui/boxes/MessageUI.h"
#include "user/UserBase.h"

namespace {

struct Payment {
  GoodsBuyMethod method;
  E_GAME_MONEY money;
  StringId lackText;
};
constexpr Payment kPayments[] = {{GoodsBuyMethod::Gold, E_GAME_MONEY::eGM_POINT, StringId{936352}},
                                 {GoodsBuyMethod::Diamond, E_GAME_MONEY::eGM_CASH, StringId{936353}},
                                 {GoodsBuyMethod::Mileage, E_GAME_MONEY::eGM_MILEAGE, StringId{936354}}};

}  // namespace

bool PurchaseManager::Purchase(const Ptr<GoodsData>& goods) {
  if (!goods || !HasIndex(goods->slotData, goods->selSlotIndex)) return false;
  if (goods->buyMethod == GoodsBuyMethod::Directly) {
    // The row depends on the market as well as on the charge ID; without one, no purchase begins.
    const NewChargeData* charge = ChargeTBL::GetData(goods->chargeID, ToInt(AppConfig::goodsMarket()));
    return charge && GoodsManager::Inst().Purchase(charge->productID);
  }

  auto* payment = FindIf(kPayments, [&](const Payment& row) { return row.method == goods->buyMethod; });
  // A balance equal to the price is enough: with a price of 300, 299 is refused and 300 passes. A
  // method without a row skips this test.
  if (payment && UserBase::Inst().GetMoney(payment->money) < OptionPrice(*goods).now) {
    MessageUI::Active(payment->lackText, {.activeTime = 2});
    return false;
  }
  Net::GProtocol::OnSend_R_SHOP_BUY(goods->goodsID, goods->selSlotIndex, goods->selOption);
  // This means that the request was sent, not that the server has accepted it.
  return true;
}
