#include "economy/shop/tiles/ElementShop.h"

#include "app/sound/AppSound.h"
#include "app/text/TextUtility.h"
#include "economy/items/widgets/ItemUnitUI.h"
#include "economy/packs/players/PackagePlayerListBoxUI.h"
#include "economy/shop/GoodsManager.h"
#include "economy/shop/GoodsTap.h"
#include "economy/shop/GoodsTexts.h"
#include "economy/shop/tables/CommonShopColorTBL.h"
#include "economy/shop/tiles/FreeEventUI.h"
#include "economy/shop/tiles/GoodsEventUI.h"
#include "economy/shop/tiles/GoodsPriceUI.h"
#include "economy/shop/tiles/GoodsStateUI.h"
#include "engine/scene/FieldList.h"
#include "ui/screens/UIUtil.h"

using namespace Manage::Utility;

TEMPLATE("Shop/Item/ElementShop", ElementShop)

namespace {

constexpr StringId kAgentReturnsIn{936565}, kAgentStaysFor{936566};

void MoveAgentOn(GoodsData& goods) {
  if (goods.goodsState == GoodsState::Ing) return GoodsManager::DismissAgent(goods);
  goods.goodsState = GoodsState::None;
}

}  // namespace

void ElementShop::Describe(Fields& f) {
  FIELDS(sprite_Edge, sprite_Border, sprite_Effect_x, label_Effect, label_EffDesc, label_Bonus, label_Name, label_Desc,
         agentUI, btn_PlayerList, eventUI, itemUI, priceUI, freeEventUI, stateUI);
  METHOD(OnClick_ShopElement);
  METHOD(OnClick_PlayerList);
}

void ElementShop::ApplyElementShop(const Ptr<GoodsData>& goods, bool tall) {
  constexpr float kLargeIcon = 1.6f;
  goodsData = goods;
  isTall = tall;
  goods->selSlotIndex = 0;
  GoodsSlotData slot = AtOrEmpty(goods->slotData, 0);
  bool isAdvert = goods->eventType == GoodsEventType::Free_AD;

  itemUI->Apply({goods->itemUID, 0}, true);
  itemUI->object().localScale = Vec3(isTall ? kLargeIcon : 1);
  ShowLine(label_Desc, isTall ? GoodsDesc(goods->itemUID) : "");
  UIUtil::SetLabel(label_Name, GoodsName(goods->itemUID, slot));
  eventUI->Apply(*goods);
  UIUtil::SetActive(priceUI, !isAdvert);
  UIUtil::SetActive(freeEventUI, isAdvert);
  isAdvert ? freeEventUI->Apply(goods) : priceUI->Apply(goods);
  ShowLine(label_Bonus, BonusItemText(*goods, slot));
  stateUI->Apply(goods);
  stateUI->onTimeOver = {this, [this] { ApplyElementShop(goodsData, isTall); }};

  std::optional<UIColor> edge = CommonShopColorTBL::GetColor(goods->backGroundType);
  UIUtil::SetActive(sprite_Edge, goods->isBackground && edge);
  if (edge) UIUtil::SetColor(sprite_Edge, *edge);
  UIUtil::SetActive(sprite_Border, goods->order == 0);
  UIUtil::SetActive(btn_PlayerList, PackagePlayerListBoxUI::HasList(goods->itemUID));
  ShowAgent();
}

void ElementShop::ShowAgent() {
  UIUtil::SetActive(agentUI, goodsData->goodsState != GoodsState::None);
  UIUtil::SetActive(label_EffDesc, goodsData->IsAgent());
  if (!goodsData->IsAgent()) return;
  if (goodsData->goodsState != GoodsState::None && goodsData->expireTimer.isExpire()) MoveAgentOn(*goodsData);
  bool isWaiting = goodsData->goodsState == GoodsState::CoolTime;
  UIUtil::SetActive(sprite_Effect_x, isWaiting);
  ShowLine(label_Effect,
           goodsData->goodsState == GoodsState::None
               ? ""
               : GetStringFormat(isWaiting ? kAgentReturnsIn : kAgentStaysFor, goodsData->expireTimer.ToString()));
}

int ElementShop::goodsID() const { return goodsData ? goodsData->goodsID : 0; }

void ElementShop::OnUpdate() {
  if (goodsData) ShowAgent();
}

void ElementShop::OnClick_ShopElement() {
  AppSound::PlayUISound(UIEffectSound::MenuSelect);
  onClick_ShopElement ? onClick_ShopElement(goodsData) : TapGoods(goodsData);
}

void ElementShop::OnClick_PlayerList() {
  AppSound::PlayUISound(UIEffectSound::Ok);
  PackagePlayerListBoxUI::Open(goodsData->itemUID, 0);
}
