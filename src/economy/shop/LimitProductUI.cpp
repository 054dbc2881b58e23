#include "economy/shop/LimitProductUI.h"

#include "app/sound/AppSound.h"
#include "app/text/TextUtility.h"
#include "cards/utility/ItemUtility.h"
#include "economy/items/widgets/ItemUnitUI.h"
#include "economy/packs/players/PackagePlayerListBoxUI.h"
#include "economy/shop/GoodsManager.h"
#include "economy/shop/GoodsTexts.h"
#include "economy/shop/ShopUtility.h"
#include "economy/shop/contents/PackageInfoUI.h"
#include "economy/shop/tables/PopupImageTBL.h"
#include "economy/shop/tables/RulePackageTBL.h"
#include "economy/shop/tiles/GoodsPriceUI.h"
#include "economy/shop/withdrawal/WithdrawalButton.h"
#include "economy/store/PurchaseManager.h"
#include "engine/scene/FieldList.h"
#include "ui/bars/MainBottomUI.h"
#include "ui/look/Backgrounds.h"
#include "ui/screens/MainUI.h"
#include "ui/screens/RefreshUI.h"
#include "ui/screens/UIUtil.h"
#include "user/items/ItemTBL.h"

TEMPLATE("Shop/LimitProductUI", LimitProductUI)

using namespace Manage::Utility;

namespace {

constexpr StringId kBigSale{936570}, kReducedBy{936587}, kBoughtOf{936522}, kTimesEach{936571};
constexpr StringId kShowContents{936573}, kShowItem{936574};
constexpr const char* kListKey = "LimitShop";

}  // namespace

void LimitProductUI::Open() { OpenIn(UI::LimitProductUI, "Shop/LimitProductUI"); }

void LimitProductUI::OpenIn(UI slot, const char* path) {
  GoodsManager::Inst().ShopOpen([=] {
    Ptr<GoodsData> goods = AtOrEmpty(GoodsManager::Inst().GetGoodsList(GoodsCategory::BigSale), 0);
    auto popup = goods ? MainUI::ActiveUI<LimitProductUI>(slot, path) : nullptr;
    if (popup) popup->Apply(goods);
  });
}

void LimitProductUI::Describe(Fields& f) {
  FIELDS(texture_ItemBG, label_Title, label_ItemName, label_Desc, label_BonusItemInfo, label_PurchaseLimit,
         label_Price_Desc, label_TimeLimit_Time, label_PackageList, uiItem, priceUI, goPackageGroup, goItemGroup,
         btn_PlayerList, btn_PackageList, group_Withdrawal);
  METHOD(OnClick_Buy);
  METHOD(OnClick_Close);
  METHOD(OnClick_PlayerList);
  METHOD(OnClick_PackageList);
}

void LimitProductUI::Apply(const Ptr<GoodsData>& goods) {
  m_goodsData = goods;
  goods->selSlotIndex = 0;
  UIUtil::SetLabel(label_Title,
                   goods->chargeTag > 0 ? GetStringFormat(kReducedBy, goods->chargeTag) : GetString(kBigSale));
  priceUI->Apply(goods);
  group_Withdrawal->Show(goods->buyMethod == GoodsBuyMethod::Directly);
  ShowItem();
  ShowLimit();
  RefreshUI::Remove(kListKey);
  RefreshUI::Register(kListKey, RefreshType::Shop_Buy, {this, &LimitProductUI::Refresh});
}

void LimitProductUI::ShowItem() {
  const ItemTBLData *item = GetItemData(m_goodsData->itemUID), *shown = GoodsForUserTeam(m_goodsData->itemUID);
  if (!item || !shown) return Log::Error("Find Error Item UID : {0}", m_goodsData->itemUID);
  const PopupImageData* picture = PopupImageTBL::GetData(item->uID);
  UIUtil::SetTexture(texture_ItemBG, GetPopupBGTextrue(picture ? picture->popupImage : "E_SHOP_BG_001"));

  GoodsSlotData slot = AtOrEmpty(m_goodsData->slotData, 0);
  UIUtil::SetLabel(label_ItemName, GoodsName(shown->uID, slot));
  UIUtil::SetLabel(label_Desc, item->itemDesc);
  uiItem->Apply({shown->uID, 0}, true);
  UIUtil::SetLabel(label_BonusItemInfo, BonusItemText(*m_goodsData, slot) + "  " + BonusMileageText(slot));

  const RulePackageData* package = PackageForUserTeam(item->uID);
  goPackageGroup->Apply(package);
  UIUtil::SetActive(btn_PackageList, package && package->packageCount >= 2);
  UIUtil::SetActive(btn_PlayerList, PackagePlayerListBoxUI::HasList(shown->uID));
  ShowContents(false);
}

void LimitProductUI::ShowContents(bool isShown) {
  UIUtil::SetActive(goPackageGroup, isShown);
  UIUtil::SetActive(goItemGroup, !isShown);
  UIUtil::SetLabel(label_PackageList, isShown ? kShowItem : kShowContents);
}

void LimitProductUI::ShowLimit() {
  bool isLimited = m_goodsData->eventType == GoodsEventType::PersonalCount && m_goodsData->limitCount > 0;
  UIUtil::SetActive(label_PurchaseLimit, isLimited);
  UIUtil::SetLabel(label_PurchaseLimit,
                   GetStringFormat(kBoughtOf, m_goodsData->limitNowCount, m_goodsData->limitCount));
  UIUtil::SetLabel(label_Price_Desc, GetStringFormat(kTimesEach, m_goodsData->limitCount));
}

void LimitProductUI::Refresh() {
  constexpr int kInTheShop = 1;
  ShowLimit();
  if (m_goodsData->eventType != GoodsEventType::PersonalCount || !m_goodsData->isLimitReached()) return;
  Hide();
  if (m_goodsData->subCategory == kInTheShop) return RefreshUI::Action(RefreshType::SpacialBanner_Close);
  MainBottomUI::ApplySpacialShop(nullptr);
}

void LimitProductUI::Hide() {
  RefreshUI::Remove(kListKey);
  SetActive(false);
}

void LimitProductUI::OnUpdate() {
  if (!m_goodsData) return;
  if (m_goodsData->expireTimer.isExpire()) return Hide();
  UIUtil::SetLabel(label_TimeLimit_Time, GetSaleTimeText(m_goodsData->expireTimer.remainTime()));
}

void LimitProductUI::OnClick_Buy() {
  AppSound::PlayUISound(UIEffectSound::Ok);
  PurchaseManager::Purchase(m_goodsData);
}

void LimitProductUI::OnClick_PlayerList() {
  AppSound::PlayUISound(UIEffectSound::Ok);
  PackagePlayerListBoxUI::Open(ExchangeTeamCheckGoodsItemUID(m_goodsData->itemUID), 0);
}

void LimitProductUI::OnClick_PackageList() {
  AppSound::PlayUISound(UIEffectSound::Ok);
  ShowContents(!goPackageGroup->isActive());
}

bool LimitProductUI::Shuts() {
  AppSound::PlayUISound(UIEffectSound::Cancel);
  Hide();
  return true;
}
