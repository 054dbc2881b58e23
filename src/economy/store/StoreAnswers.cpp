/*
 * Carries a store payment from the game server's registration to what the user sees. The answer to
 * R_IAP_INIT starts the purchase in the store, whose result comes back to `OnPurchase`; success
 * there requests a check with R_IAP_VERIFY. The answer to that check is read into a `Grant`,
 * credited to `UserBase`, and then shown in the way that its charge type asks for. `isCheckOwed`
 * links the two ends: a check that could not be sent is made up for when the next check is
 * answered, by asking the store for its purchases again.
 */
#include "app/frame/AppScene.h"
#include "app/tables/constants/GameCommonTBL.h"
#include "economy/events/BannerManager.h"
#include "economy/shop/GoodsListMessages.h"
#include "economy/shop/GoodsManager.h"
#include "economy/shop/ShopPopUp.h"
#include "economy/shop/offers/ConditionalShopBoxUI.h"
#include "economy/shop/special/SpecialItemBoxUI.h"
#include "economy/shop/tables/ChargeTBL.h"
#include "economy/shop/today/TodayPlayerBoxUI.h"
#include "economy/store/IAP.h"
#include "economy/store/StoreMessages.h"
#include "net/Refuse.h"
#include "net/Request.h"
#include "net/SceneAnswer.h"
#include "platform/ServiceModule.h"
#include "ui/bars/MainTopUI.h"
#include "ui/boxes/MessageBoxUI.h"
#include "ui/boxes/MessageUI.h"
#include "ui/screens/MainUI.h"
#include "ui/screens/RefreshUI.h"
#include "user/UserBase.h"
#include "user/items/ItemTBL.h"

namespace {

/// What the server grants for a payment that it has checked.
struct Grant {
  // `result` is read in the initializer, so it takes the first byte before the body runs. The
  // reads follow the order of the packet, not that of the members: `cash` comes before `itemID`,
  // and `motionUID` is last.
  explicit Grant(PacketRead& in) : result(in.ReadByte()) {
    in.Into(goodsID, itemUID, playerID, playStyle);
    // Skips 13 bytes, one single byte and three of four bytes each. Like the other reads whose
    // value is dropped, it keeps the later fields in their places.
    in.ReadBytes(1 + 3 * 4);
    in.Into(monthlyPassID, serviceID, remainSeconds, cash);
    in.ReadByte();
    itemID = in.ReadStringA();
    in.ReadStringA();
    in.Into(motionUID);
  }

  Net::Result result;
  int goodsID, itemUID, playerID, playStyle, monthlyPassID, serviceID, remainSeconds, motionUID;
  int64_t cash;
  std::string itemID;
};

void Tell(StringId text) { MessageBoxUI::Open({.msg = text}); }

void ShowBoughtGoods(GoodsData& goods, int itemUID) {
  constexpr StringId kBought{936384}, kSpecialItemMailed{936481}, kSaleItemMailed{936525};
  // Stands outside the branches below because chain goods also go on to the last one for their
  // message.
  if (goods.category == GoodsCategory::Chain) GoodsManager::Inst().NextChainGoods();
  // Special goods come here only while their box is open. Otherwise they are announced like
  // ordinary goods, by the item's name.
  if (goods.category == GoodsCategory::Special && MainUI::IsActiveUI(UI::SpecialItemBoxUI)) {
    Net::GProtocol::OnSend_R_SHOP_SPECIAL_LIST();
    Tell(kSpecialItemMailed);
  } else if (goods.category == GoodsCategory::BigSale) {
    RefreshUI::Action(RefreshType::Shop_Buy);
    Tell(kSaleItemMailed);
  } else {
    // An item without a table row gets no message, but the refresh below still runs.
    if (const ItemTBLData* item = ItemTBL::GetData(itemUID))
      MessageUI::ActiveBriefly(Format("{0}\n{1}", item->GetItemName(), Text(kBought).str()));
    RefreshUI::Action(RefreshType::PlayerRecruit_ShopBuy);
  }
}

void OnGoodsGranted(const Grant& grant) {
  constexpr StringId kBought{936384};
  MainUI::InactiveUI(UI::ShopProductUI);
  MainUI::InactiveUI(UI::MegaCardDraft);
  // If the conditional shop box takes care of the item, everything below is skipped: the purchase
  // is not counted for the banners, and neither event nor chain goods are checked.
  if (ConditionalShopBoxUI::CloseBox(grant.itemUID)) return;
  GoodsManager::Inst().Adjust_EventGoodsState(grant.goodsID, nullptr);
  BannerManager::Inst().CountPurchase(grant.goodsID);
  if (Ptr<GoodsData> goods = GoodsManager::Inst().GetGoodsData(grant.goodsID)) {
    ShowBoughtGoods(*goods, grant.itemUID);
  } else {
    // The product is unknown: after a login, restored purchases arrive before the shop's lists.
    Tell(kBought);
  }
  ShopPopUp::Check_EventGoods(grant.goodsID);
  ShopPopUp::Check_ChainGoods(grant.goodsID);
}

// Only tells the user and refreshes screens. The cash, pass and service data are already in
// `UserBase` when this is called.
void ShowGrant(ChargeType type, const Grant& grant) {
  constexpr StringId kDiamondsArrived{936382}, kPassStarted{936383}, kPackageIsYours{936412}, kPremiumStarted{936506},
      kPlayerMailed{936609}, kPackageMailed{902024};
  switch (type) {
    case ChargeType::Cash:
      return Tell(kDiamondsArrived);
    case ChargeType::MontylyPass:
      return Tell(kPassStarted);
    case ChargeType::DirectIAP:
      return OnGoodsGranted(grant);
    case ChargeType::MissionPackage:
      Tell(kPackageIsYours);
      // A payment can be settled while the user is still at the login. There the message is
      // enough, and neither the box nor the shop's list is touched.
      if (AppScene::sceneType() <= SceneType::LoginScene) return;
      MainUI::InactiveUI(UI::MissionPackagePurchaseBoxUI);
      if (GameCommonTBL::GetData(GameCommonData::SHOPDIRECT_ON_OFF) == 1) Net::GProtocol::OnSend_R_SHOP_MISSION_LIST();
      return;
    case ChargeType::PremiumService:
      Tell(kPremiumStarted);
      return SpecialItemBoxUI::Refresh_PremiumServiceUI(
          GoodsManager::Inst().IsExistGoodsList(GoodsCategory::PremiumService));
    case ChargeType::TodayPlayer:
      // An open box shows the new player itself; the message takes its place when the box is
      // closed.
      if (!MainUI::IsActiveUI(UI::TodayPlayerBoxUI)) return Tell(kPlayerMailed);
      return TodayPlayerBoxUI::RefreshPurchase(grant.playerID, static_cast<uint8_t>(grant.playStyle));
    case ChargeType::MyplayerSpecialForm:
      Net::GProtocol::onMotionBought(grant.motionUID);
      return RefreshUI::Action(RefreshType::MyPlayerMotionBuy);
    case ChargeType::UserPackage:
      MainUI::InactiveUI(UI::UserPackageListInfoBox);
      MainUI::InactiveUI(UI::UserPackageListUI);
      Tell(kPackageMailed);
      if (AppScene::sceneType() > SceneType::LoginScene) Net::GProtocol::OnSend_R_SHOP_USER_PACKAGE_LIST();
  }
}

}  // namespace

// Handed to the store as the callback of a purchase. Success is not yet a grant: nothing is
// credited until the server has answered the check. Cancelling is the user's own choice and brings
// no message.
static void OnPurchase(const Brackwood::Result& result) {
  if (result.IsSuccess()) {
    Net::GProtocol::OnSend_R_IAP_VERIFY(ServiceModule::GetPID(), "0", false, "");
  } else if (result.errorCode != ToInt(Sdk::ErrorCode::Canceled) && !MainUI::IsActiveUI(UI::MessageBox)) {
    // A box that is already open has the store's own explanation.
    MessageBoxUI::Open({.msg = result.toString()});
  }
}

ANSWER_ANYWHERE(A_IAP_INIT) {
  using enum Net::GProtocol::PaymentRefusal;
  constexpr StringId kNotOnSale{936386}, kLimitReached{936387}, kNotStarted{936389};
  if (Net::Result result = Net::Answer(PROTOCOL_TYPE::R_IAP_INIT, in); !result.isOK()) {
    MainUI::InactiveUI(UI::MegaCardDraft);
    // Refusals 1 and 2 have their own texts, and any other code falls to `kNotStarted`. The code
    // is passed to the text as an argument, so code 5 gives `kNotStarted` formatted with 5.
    Text reason = result == NotOnSale ? kNotOnSale : result == LimitReached ? kLimitReached : kNotStarted;
    return void(MessageBoxUI::Open({.msg = Format(reason.str(), result.server())}));
  }
  // The integer and the string are read only to reach the string that the store needs.
  in.ReadInt32();
  in.ReadStringA();
  VaspManager::iap->PurchaseServer(in.ReadStringA(), &OnPurchase);
}

ANSWER_ANYWHERE(A_IAP_VERIFY) {
  using enum Net::GProtocol::PaymentCheck;
  constexpr StringId kReceiptRefused{936487}, kNotChecked{936385};
  Net::Answered(PROTOCOL_TYPE::R_IAP_VERIFY);
  // Read in full before the result is looked at, so a refusal is read with the same layout as a
  // grant.
  Grant grant(in);
  // Each check settles one payment, so the store is asked whether more are waiting.
  if (std::exchange(Net::GProtocol::isCheckOwed, false) || grant.result == Granted) VaspManager::RestorePurchases();
  // Silent, since there is neither a gain nor a failure to report.
  if (grant.result == NothingToGrant) return;
  if (grant.result != Granted) return Tell(grant.result == ReceiptRefused ? kReceiptRefused : kNotChecked);

  UserBase& user = UserBase::Inst();
  user.InitPrevExchange();
  user.Cash_Change(grant.cash);
  // A grant sets one of the two at most; a pass goes before a service if both ids are above 0.
  if (grant.monthlyPassID > 0) {
    user.SetMonthlyData(grant.monthlyPassID, grant.remainSeconds);
  } else if (grant.serviceID > 0) {
    user.SetPremiumServiceData(grant.serviceID, grant.remainSeconds);
  }
  MainTopUI::RefreshMyMoney();
  // Comes after the crediting, so an item without a row in `ChargeTBL` still brings its cash and
  // pass, only without a message.
  if (const NewChargeData* charge = ChargeTBL::GetData(grant.itemID)) ShowGrant(charge->chargeType, grant);
}
