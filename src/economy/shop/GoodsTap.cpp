/*
 * Decides what a tap on a product does. `TapGoods` first shows a message if the product can't be
 * had, then lets the event type pick out agents, adverts and the offerwall. What remains leads to
 * a free claim, the options box or the product box. Purchases are requested here only from
 * callbacks, once the user has confirmed a claim or earned an advert's reward.
 */
#include "economy/shop/GoodsTap.h"

#include "economy/ads/AdMessages.h"
#include "economy/ads/RewardedVideoPlugin.h"
#include "economy/items/boxes/MessageItemBoxExUI.h"
#include "economy/packs/agent/AgentMessages.h"
#include "economy/shop/GoodsData.h"
#include "economy/shop/GoodsTexts.h"
#include "economy/shop/PurchaseMessages.h"
#include "economy/shop/ShopPopUp.h"
#include "economy/shop/ShopUtility.h"
#include "economy/shop/options/ShopOptionProductBoxUI.h"
#include "economy/shop/product/ShopProductUI.h"
#include "platform/ServiceModule.h"
#include "ui/boxes/IfOk.h"
#include "ui/boxes/MessageBoxUI.h"
#include "ui/boxes/MessageUI.h"
#include "user/items/ItemTBL.h"

namespace {

constexpr StringId kAllBought{936350}, kSaleOver{936348}, kNotFreeYet{936256};
constexpr StringId kWantToClaim{936358};

std::optional<StringId> WhyNot(const GoodsData& goods) {
  if (goods.isLimitReached()) return kAllBought;
  if (goods.isSaleOver()) return kSaleOver;
  // Only `Free_Hot` is refused while it waits. A `Free_Player` product in the same state passes,
  // and the tap goes on to the options or product box.
  if (goods.eventType == GoodsEventType::Free_Hot && !goods.GetFreeState()) return kNotFreeYet;
  return std::nullopt;
}

void CallAgent(const GoodsData& goods) {
  if (goods.goodsState == GoodsState::Ing) return void(Net::GProtocol::OnSend_R_AGENT_INFO(goods.goodsID));
  const ItemTBLData* item = ItemTBL::GetData(goods.itemUID);
  // An agent in `CoolTime`, as `GoodsManager::DismissAgent` leaves it, ends here without a
  // message. The check for slots protects the access to the first one below.
  if (goods.goodsState != GoodsState::None || !item || goods.slotData.empty()) return;
  MessageItemBoxExUI::OpenDialog(goods.itemUID, goods.slotData[0].saleCount,
                                 {.msgType = MsgType::OkCancel,
                                  .msg = item->itemDesc,
                                  .onMsg = IfOk([id = goods.goodsID] { Net::GProtocol::OnSend_R_AGENT_START(id); })});
}

void PlayAdvert(const Ptr<GoodsData>& goods) {
  ADCategory category = RewardedVideoPlugin::ConvertGoodsType(goods->category);
  // Holds the product by its pointer, so that it outlives a new list arriving during the advert.
  // The slot and options are those selected when the reward comes. The server is told of the
  // finished advert before the claim.
  auto onReward = [=] {
    Net::GProtocol::OnSend_N_COMMERCIAL_INFO(ADAction::Complete, category, goods->goodsID);
    Net::GProtocol::OnSend_R_SHOP_BUY(goods->goodsID, goods->selSlotIndex, goods->selOption,
                                      /*isADReward*/ 1);
  };
  RewardedVideoPlugin::ShowRV(onReward, {}, category, goods->goodsID);
}

void OfferClaim(const GoodsData& goods) {
  // The user answers later, when the product may have been replaced, so the callback keeps its id
  // and not the reference.
  auto claim = [id = goods.goodsID] { Net::GProtocol::OnSend_R_SHOP_BUY(id, 0); };
  MessageBoxUI::Ask({.title = kFree, .msg = kWantToClaim}, claim);
}

}  // namespace

void TapGoods(const Ptr<GoodsData>& goods) {
  if (!goods) return;
  if (std::optional<StringId> refusal = WhyNot(*goods)) return MessageUI::Active(*refusal);
  switch (goods->eventType) {
    case GoodsEventType::Agent:
      return CallAgent(*goods);
    case GoodsEventType::Free_AD:
      // Until the next advert, the tile shows a countdown and a tap does nothing.
      if (goods->expireTimer.isExpire()) PlayAdvert(goods);
      return;
    case GoodsEventType::FreeForce:
      ServiceModule::ShowOfferwall();
      return ShopPopUp::CloseBox();
    default:
      break;
  }
  // `GetFreeState` alone isn't enough: it is also true for a priced product with 2 of 5 bought and
  // an expired timer.
  if (goods->IsFree() && goods->GetFreeState()) return OfferClaim(*goods);
  if (Manage::Utility::IsShopPackageOptionProduct(goods->itemUID)) return ShopOptionProductBoxUI::Open(goods);
  ShopProductUI::Open(goods);
}
