#include "app/tables/constants/GameCommonTBL.h"
#include "app/text/TextUtility.h"
#include "cards/inventory/MoreRoom.h"
#include "economy/gacha/Openings.h"
#include "economy/items/ItemTBL.h"
#include "economy/shop/GoodsListMessages.h"
#include "economy/shop/GoodsManager.h"
#include "economy/shop/PurchaseMessages.h"
#include "economy/shop/ShopPopUp.h"
#include "economy/shop/special/SpecialItemBoxUI.h"
#include "gamelog/LogSystem.h"
#include "net/NetworkManager.h"
#include "net/SceneAnswer.h"
#include "social/club/ClubManager.h"
#include "social/club/buffs/BuffPurchase.h"
#include "social/missions/packages/MissionPackageManager.h"
#include "ui/boxes/MessageBoxUI.h"
#include "ui/boxes/MessageUI.h"
#include "ui/screens/MainUI.h"
#include "ui/screens/RefreshUI.h"
#include "user/MoneyUtility.h"

using namespace Net;

namespace {

enum Refusal {
  kNotOnSale = 1,
  kCannotAfford = 2,
  kLimitReached = 5,
  kSaleHasEnded = 6,
  kNotYet = 7,
  kClubLevelTooLow = 8,
  kClubRankTooLow = 9,
  kNotNow = 13,
  kTermsNotMet = 16
};

/// Shows the toast that belongs to a result, if there is one.
void TellResult(Result result) {
  struct Toast {
    int code;
    StringId text;
    float seconds = MessageUI::StandardTime();
    bool blocks = true;
  };
  constexpr float kAWhile = 2;
  const Toast toasts[] = {{kNotOnSale, {936344}, kBriefly, /*blocks*/ false},
                          {kCannotAfford, {936345}, kBriefly, /*blocks*/ false},
                          {GProtocol::kItemMailed, {936346}, kBriefly, /*blocks*/ false},
                          {GProtocol::kPlayersMailed, {936552}, kBriefly, /*blocks*/ false},
                          {kLimitReached, {936347}, kAWhile},
                          {kSaleHasEnded, {936348}, kAWhile},
                          {kNotYet, {936583}},
                          {kClubLevelTooLow, {970055}},
                          {kClubRankTooLow, {970208}},
                          {kNotNow, {936457}},
                          {kTermsNotMet, {936591}}};
  const Toast* toast = FindIf(toasts, [&](const Toast& row) { return row.code == result.server(); });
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
  }

  if (GProtocol::IsForClub(data.goodsID)) return Club::ShowBuffPurchase(result);
  switch (result.server()) {
    case GProtocol::kBought:
      return ShowPurchase(data);
    // The opened cards come in a message after this one, so the text has to wait for them.
    case GProtocol::kPlayersOverflowed:
      return NetworkManager::Inst().SendMessage(&MessagePlayerDelay, 2);
    case GProtocol::kStaffOverflowed:
      return NetworkManager::Inst().SendMessage(&MessageStaffDelay, 2);
    case GProtocol::kNoRoomForPlayers:
      return OfferMoreCardRoom();
  }
  TellResult(result);
  // The user has bought it on another device, or its time is up: the shop's list is out of date.
  if (result.server() >= kLimitReached && result.server() <= kNotYet) RefreshUI::Action(RefreshType::Shop_Buy);
}
