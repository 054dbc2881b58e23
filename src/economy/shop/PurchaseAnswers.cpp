#include "app/tables/constants/GameCommonTBL.h"
#include "app/text/TextUtility.h"
#include "economy/MoneyUtility.h"
#include "economy/packs/Openings.h"
#include "economy/shop/GoodsListMessages.h"
#include "economy/shop/GoodsManager.h"
#include "economy/shop/IClubPurse.h"
#include "economy/shop/MoreRoom.h"
#include "economy/shop/PurchaseMessages.h"
#include "economy/shop/ShopPopUp.h"
#include "economy/shop/missionpackages/MissionPackageManager.h"
#include "economy/shop/special/SpecialItemBoxUI.h"
#include "gamelog/LogSystem.h"
#include "net/NetworkManager.h"
#include "net/Refuse.h"
#include "net/SceneAnswer.h"
#include "ui/boxes/MessageBoxUI.h"
#include "ui/boxes/MessageUI.h"
#include "ui/screens/MainUI.h"
#include "ui/screens/RefreshUI.h"
#include "user/items/ItemTBL.h"

using namespace Net;

namespace {

/// Shows the toast that belongs to a result, if there is one.
void TellResult(Result result) {
  using enum GProtocol::BuyResult;
  struct Toast {
    GProtocol::BuyResult code;
    StringId text;
    float seconds = MessageUI::StandardTime();
    bool blocks = true;
  };
  constexpr float kAWhile = 2;
  const Toast toasts[] = {{NotOnSale, {936344}, kBriefly, /*blocks*/ false},
                          {CannotAfford, {936345}, kBriefly, /*blocks*/ false},
                          {ItemMailed, {936346}, kBriefly, /*blocks*/ false},
                          {PlayersMailed, {936552}, kBriefly, /*blocks*/ false},
                          {LimitReached, {936347}, kAWhile},
                          {SaleHasEnded, {936348}, kAWhile},
                          {NotYet, {936583}},
                          {ClubLevelTooLow, {970055}},
                          {ClubRankTooLow, {970208}},
                          {NotNow, {936457}},
                          {TermsNotMet, {936591}}};
  const Toast* toast = FindIf(toasts, [&](const Toast& row) { return result == row.code; });
  if (toast) MessageUI::Active(toast->text, {toast->seconds, toast->blocks});
}

/// Whether a toast tells the user that they have bought the item.
bool IsMessageDisplay(int nItemUID, int nItemInvenUID) {
  using enum ITEM_EFFECT_CATEGORY;
  const ItemTBLData* item = ItemTBL::Find(nItemUID);
  if (!item) return false;
  ITEM_EFFECT_CATEGORY category = item->effectCategory();
  return nItemInvenUID != 0 || category == HomerunTicket || category == VersusTicket || category == CapsuleCoin;
}

void AnnounceItem(const GoodsBuyData& data, const ItemTBLData& item) {
  constexpr StringId kBought{936332}, kSaleItemMailed{936525}, kSpecialItemMailed{936481};
  using enum ITEM_EFFECT_CATEGORY;
  bool isMoney =
      item.effectCategory() == GameMoney || item.effectCategory() == Cash || item.effectCategory() == Mileage;
  if (isMoney || IsMessageDisplay(data.itemUID, data.itemInvenUID)) {
    MessageUI::ActiveBriefly(Manage::Utility::GetStringFormat(kBought, item.GetItemName()));
  }
  Ptr<GoodsData> goods = GoodsManager::Inst().GetGoodsData(data.goodsID);
  if (goods && goods->category == GoodsCategory::BigSale) MessageBoxUI::Open({.msg = kSaleItemMailed});
  if (goods && goods->category == GoodsCategory::Special) MessageBoxUI::Open({.msg = kSpecialItemMailed});
}

void ShowPurchase(const GoodsBuyData& data) {
  constexpr StringId kPackageIsYours{936412};
  if (MissionPackageManager::Inst().GetMissionPackageDataByUID(data.itemUID)) {
    constexpr int kMissionPackage = 997;
    MessageBoxUI::Open({.msg = kPackageIsYours});
    MainUI::InactiveUI(UI::MissionPackagePurchaseBoxUI);
    Log::LogSystem::OnSend_ItemBuy_Log(kMissionPackage, std::to_string(data.itemUID), 1, /*bFree*/ false);
    if (GameCommonTBL::GetData(GameCommonData::SHOPDIRECT_ON_OFF) == 1) GProtocol::OnSend_R_SHOP_MISSION_LIST();
  } else {
    Log::LogSystem::OnSendShopBuyLog(data.goodsID, data.itemCount);
    const ItemTBLData* item = ItemTBL::Find(data.itemUID);
    if (!item) return;
    AnnounceItem(data, *item);
  }
  RefreshUI::Action(RefreshType::PlayerRecruit_ShopBuy);
}

/// Waits until the user has seen the opened cards, which the message would hide.
void SayOnceOpeningIsSeen(StringId text) {
  Openings::WhenFree([text] {
    MessageUI::ActiveBriefly(text);
    Openings::ShowNext();
  });
}

void MessagePlayerDelay() {
  constexpr StringId kPlayersMailed{936349};
  SayOnceOpeningIsSeen(kPlayersMailed);
}
void MessageStaffDelay() {
  constexpr StringId kStaffMailed{936488};
  SayOnceOpeningIsSeen(kStaffMailed);
}

}  // namespace

ANSWER_ANYWHERE(A_SHOP_BUY) {
  using enum GProtocol::BuyResult;
  GoodsBuyData data;
  bool isRefreshMoney = false;
  Result result = GProtocol::OnRecv_A_SHOP_BUY(in, data, isRefreshMoney);
  if (isRefreshMoney) {
    MainUI::InactiveUI(UI::ShopOptionProductBoxUI);
    MainUI::InactiveUI(UI::MegaCardDraft);
    Manage::App::Utility::RefreshMoney(data.remainCash, data.remainPoint, data.remainMileage, -1);
    ShopPopUp::Check_EventGoods(data.goodsID);
    ShopPopUp::Check_ChainGoods(data.goodsID);
    SpecialItemBoxUI::Refresh_SpecialOffersUI();
    Ptr<GoodsData> goods = GoodsManager::Inst().GetGoodsData(data.goodsID);
    if (goods && goods->category == GoodsCategory::BigSale) RefreshUI::Action(RefreshType::Shop_Buy);
  }

  if (GProtocol::IsForClub(data.goodsID)) return IClubPurse::main->ShowPurchase(result);
  switch (GProtocol::BuyResult(result.server())) {
    case Bought:
      return ShowPurchase(data);
    // The opened cards come in a message after this one, so the text has to wait for them.
    case PlayersOverflowed:
      return NetworkManager::Inst().SendMessage(&MessagePlayerDelay, 2);
    case StaffOverflowed:
      return NetworkManager::Inst().SendMessage(&MessageStaffDelay, 2);
    case NoRoomForPlayers:
      return OfferMoreCardRoom();
    default:
      TellResult(result);
  }
  // The user has bought it on another device, or its time is up: the shop's list is out of date.
  if (result == LimitReached || result == SaleHasEnded || result == NotYet) RefreshUI::Action(RefreshType::Shop_Buy);
}
