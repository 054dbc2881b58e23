/*
 * Takes a purchase from the first request to the goods on screen. `OnSend_R_Init` asks the server,
 * `OnRecv_A_Init` hands its answer to the store, and `OnPurchase` sends the finished payment to be
 * checked. `Recv_A_Verify` then reads a `Grant`, updates the user, and lets `ShowGrant` choose the
 * message and refresh for the type of charge. `isCheckOwed` links the last two steps: a check that
 * could not be sent is made up for when the next answer to a check arrives.
 */
#include "app/frame/AppScene.h"
#include "app/tables/constants/GameCommonTBL.h"
#include "crafting/myplayer/MyPlayerManager.h"
#include "economy/items/ItemTBL.h"
#include "economy/shop/GoodsManager.h"
#include "economy/shop/ShopPopUp.h"
#include "economy/shop/offers/ConditionalShopBoxUI.h"
#include "economy/shop/special/SpecialItemBoxUI.h"
#include "economy/shop/tables/ChargeTBL.h"
#include "economy/shop/today/TodayPlayerBoxUI.h"
#include "net/GServer.h"
#include "net/Request.h"
#include "platform/ServiceModule.h"
#include "shell/bars/MainTopUI.h"
#include "shell/global/DataGlobalProtocol.h"
#include "shell/publisher/VaspManager.h"
#include "social/events/BannerManager.h"
#include "ui/boxes/MessageBoxUI.h"
#include "ui/boxes/MessageUI.h"
#include "ui/screens/MainUI.h"
#include "ui/screens/RefreshUI.h"
#include "user/UserBase.h"

namespace {

constexpr uint8_t kNothingToGrant = 2;

/// A check could not be sent because another was under way.
bool isCheckOwed = false;

/// What the server says of a payment that it has checked.
struct Grant {
  // The whole body is read whatever the result is. The order of the reads is the order in the
  // packet, which differs from that of the fields below.
  explicit Grant(PacketRead& in) {
    in.Into(result, goodsID, itemUID, playerID, playStyle);
    // These 13 bytes (1 + 3 * 4), like the byte and the string dropped further down, are read only
    // to reach the fields behind them.
    in.ReadBytes(1 + 3 * 4);
    in.Into(monthlyPassID, serviceID, remainSeconds, cash);
    in.ReadByte();
    itemID = in.ReadStringA();
    in.ReadStringA();
    in.Into(motionUID);
  }

  uint8_t result;
  int goodsID, itemUID, playerID, playStyle, monthlyPassID, serviceID, remainSeconds, motionUID;
  int64_t cash;
  std::string itemID;
};

void Tell(int text) { MessageBoxUI::Open({.msg = StringId{text}}); }

void ShowBoughtGoods(GoodsData& goods, int itemUID) {
  // This is not part of the chain of branches below: chain goods move on to the next step and then
  // also take the last branch, with its toast and refresh.
  if (goods.category == GoodsCategory::Chain) GoodsManager::Inst().NextChainGoods();
  if (goods.category == GoodsCategory::Special && MainUI::IsActiveUI(UI::SpecialItemBoxUI)) {
    DataGlobalProtocol::Inst().OnSend_R_SHOP_SPECIAL_LIST();
    Tell(936481);
  } else if (goods.category == GoodsCategory::BigSale) {
    RefreshUI::Action(RefreshType::Shop_Buy);
    Tell(936525);
  } else {
    // An item that the table does not know gets no toast, but the refresh below still runs.
    if (const ItemTBLData* item = ItemTBL::GetData(itemUID))
      MessageUI::Active(Format("{0}\n{1}", item->GetItemName(), Text(StringId{936384}).str()),
                        {.activeTime = kBriefly});
    RefreshUI::Action(RefreshType::PlayerRecruit_ShopBuy);
  }
}

void OnGoodsGranted(const Grant& grant) {
  MainUI::InactiveUI(UI::ShopProductUI);
  MainUI::InactiveUI(UI::MegaCardDraft);
  // If `CloseBox` returns true, the purchase is finished here: no goods, banners or messages are
  // touched.
  if (ConditionalShopBoxUI::CloseBox(grant.itemUID)) return;
  GoodsManager::Inst().Adjust_EventGoodsState(grant.goodsID, nullptr);
  BannerManager::Inst().CountPurchase(grant.goodsID);
  if (Ptr<GoodsData> goods = GoodsManager::Inst().GetGoodsData(grant.goodsID)) {
    ShowBoughtGoods(*goods, grant.itemUID);
  } else {
    // A purchase that is restored after a login arrives before any shop list.
    Tell(936384);
  }
  // These two checks also run when the goods were not found above.
  ShopPopUp::Check_EventGoods(grant.goodsID);
  ShopPopUp::Check_ChainGoods(grant.goodsID);
}

void ShowGrant(ChargeType type, const Grant& grant) {
  switch (type) {
    case ChargeType::Cash:
      return Tell(936382);
    case ChargeType::MontylyPass:
      return Tell(936383);
    case ChargeType::DirectIAP:
      return OnGoodsGranted(grant);
    case ChargeType::MissionPackage:
      Tell(936412);
      // A payment can be settled while the login is still going on. The player then gets the
      // message, but no list is requested.
      if (AppScene::sceneType() <= SceneType::LoginScene) return;
      MainUI::InactiveUI(UI::MissionPackagePurchaseBoxUI);
      if (GameCommonTBL::GetData(GameCommonData::SHOPDIRECT_ON_OFF) == 1)
        DataGlobalProtocol::Inst().OnSend_R_SHOP_MISSION_LIST();
      return;
    case ChargeType::PremiumService:
      Tell(936506);
      return SpecialItemBoxUI::Refresh_PremiumServiceUI(
          GoodsManager::Inst().IsExistGoodsList(GoodsCategory::PremiumService));
    case ChargeType::TodayPlayer:
      // Without the open box there is nothing to refresh with the player and play style, so a
      // plain message stands in.
      if (!MainUI::IsActiveUI(UI::TodayPlayerBoxUI)) return Tell(936384);
      return TodayPlayerBoxUI::RefreshPurchase(grant.playerID, static_cast<uint8_t>(grant.playStyle));
    case ChargeType::MyplayerSpecialForm:
      MyPlayerManager::Inst().SetHaveMotion(grant.motionUID);
      return RefreshUI::Action(RefreshType::MyPlayerMotionBuy);
    case ChargeType::UserPackage:
      MainUI::InactiveUI(UI::UserPackageListInfoBox);
      MainUI::InactiveUI(UI::UserPackageListUI);
      Tell(902024);
      if (AppScene::sceneType() > SceneType::LoginScene) DataGlobalProtocol::Inst().OnSend_R_SHOP_USER_PACKAGE_LIST();
  }
}

}  // namespace

bool DataGlobalProtocol::OnSend_R_Init(std::string_view playerID, std::string_view productID, std::string_view itemID,
                                       std::string_view phoneNumber) {
  return Net::Request(PROTOCOL_TYPE::R_IAP_INIT, Ascii{playerID}, Ascii{productID}, Ascii{itemID}, Ascii{phoneNumber})
      .isOK();
}

bool DataGlobalProtocol::OnRecv_A_Init(PacketRead& in) {
  // Any result but 0 is a refusal. Results 1 and 2 have their own texts, 936386 and 936387; the
  // others share 936389. The code itself is passed to `Format` for the text.
  if (int refusal = Net::Answer(PROTOCOL_TYPE::R_IAP_INIT, in).server()) {
    MainUI::InactiveUI(UI::MegaCardDraft);
    Text reason = StringId{refusal == 1 ? 936386 : refusal == 2 ? 936387 : 936389};
    MessageBoxUI::Open({.msg = Format(reason.str(), refusal)});
    return false;
  }
  // The number and the first string are skipped to reach the second string, which the store needs.
  in.ReadInt32();
  in.ReadStringA();
  // The callback keeps `this`, so the object must still exist when the store answers.
  VaspManager::iap->PurchaseServer(in.ReadStringA(), [this](const Brackwood::Result& result) { OnPurchase(result); });
  return true;
}

void DataGlobalProtocol::OnPurchase(const Brackwood::Result& result) {
  if (result.IsSuccess()) {
    // The returned value can be ignored, because a check that was not sent is remembered in
    // `isCheckOwed`.
    OnSend_R_Verify(ServiceModule::GetPID(), "0", false, "");
  } else if (result.errorCode != ToInt(Sdk::ErrorCode::Canceled) && !MainUI::IsActiveUI(UI::MessageBox)) {
    // Never in place of the store's own explanation.
    MessageBoxUI::Open({.msg = result.toString()});
  }
}

bool DataGlobalProtocol::OnSend_R_Verify(std::string_view playerID, std::string_view purchases, bool isRemain,
                                         std::string_view phoneNumber) {
  // The store may answer at any time, also while a new login is under way.
  isCheckOwed = !Net::GServer::isLogin || !Net::Request(PROTOCOL_TYPE::R_IAP_VERIFY, Ascii{playerID}, Ascii{purchases},
                                                        Ascii{phoneNumber}, isRemain)
                                               .isOK();
  return !isCheckOwed;
}

void DataGlobalProtocol::OnRecv_A_Verify(PacketRead& in) { Recv_A_Verify(in); }

// The flag is cleared whatever the result is, and the store is asked before the early returns. So
// an owed check is followed up even if this answer grants nothing or is a failure. Result 0
// grants, 2 ends quietly as OK, 1 shows text 936487, and the others show 936385.
Net::Result DataGlobalProtocol::Recv_A_Verify(PacketRead& in) {
  Net::Answered(PROTOCOL_TYPE::R_IAP_VERIFY);
  Grant grant(in);
  // One check settles one payment; the store knows whether more are waiting.
  if (std::exchange(isCheckOwed, false) || grant.result == 0) VaspManager::RestorePurchases();
  if (grant.result == kNothingToGrant) return Net::Result::OK;
  if (grant.result != 0) {
    Tell(grant.result == 1 ? 936487 : 936385);
    return Net::Result::Failed;
  }

  UserBase& user = UserBase::Inst();
  user.InitPrevExchange();
  user.Cash_Change(grant.cash);
  // If both IDs are above 0, only the monthly data is set.
  if (grant.monthlyPassID > 0) {
    user.SetMonthlyData(grant.monthlyPassID, grant.remainSeconds);
  } else if (grant.serviceID > 0) {
    user.SetPremiumServiceData(grant.serviceID, grant.remainSeconds);
  }
  MainTopUI::RefreshMyMoney();
  // The user's data has already changed here. An item ID without a charge row therefore only goes
  // without its message, and the result is still OK.
  if (const NewChargeData* charge = ChargeTBL::GetData(grant.itemID)) ShowGrant(charge->chargeType, grant);
  return Net::Result::OK;
}
