#include "economy/shop/options/ShopOptionProductBoxUI.h"

#include "app/sound/AppSound.h"
#include "app/text/TextUtility.h"
#include "cards/utility/ItemUtility.h"
#include "economy/items/widgets/ItemUnitUI.h"
#include "economy/shop/GoodsData.h"
#include "economy/shop/GoodsTexts.h"
#include "economy/shop/ShopUtility.h"
#include "economy/shop/options/OptionPrice.h"
#include "economy/shop/options/SelectOptionProductItemUI.h"
#include "economy/shop/tables/RulePlayerOptionListTBL.h"
#include "economy/shop/tables/RulePlayerOptionTBL.h"
#include "economy/store/PurchaseManager.h"
#include "engine/scene/FieldList.h"
#include "ui/boxes/MessageUI.h"
#include "ui/screens/MainUI.h"
#include "ui/screens/UIUtil.h"
#include "user/items/ItemTBL.h"

TEMPLATE("Shop/ShopOptionProductBoxUI", ShopOptionProductBoxUI)

using namespace Manage::Utility;

void ShopOptionProductBoxUI::Open(const Ptr<GoodsData>& data) {
  auto box = MainUI::ActiveUI<ShopOptionProductBoxUI>(UI::ShopOptionProductBoxUI, "Shop/ShopOptionProductBoxUI");
  if (box) box->Apply(data);
}

void ShopOptionProductBoxUI::Close() { MainUI::InactiveUI(UI::ShopOptionProductBoxUI); }

void ShopOptionProductBoxUI::Describe(Fields& f) {
  FIELDS(label_ItemName, label_Desc, label_Bonus, label_Quetion, label_OptionItemName, label_FinalCost, label_RealCost,
         itemUI, sprite_CostIcon, go_RealCost, rows);
  METHOD(OnClick_Buy);
  METHOD(OnClick_Close);
}

void ShopOptionProductBoxUI::Init() {
  for (const auto& row : rows) row->onSelectOption = {this, &ShopOptionProductBoxUI::OnClick_SelectOption};
}

void ShopOptionProductBoxUI::Apply(const Ptr<GoodsData>& goods) {
  constexpr StringId kWantToBuy{936330};
  m_goodsData = goods;
  goods->selSlotIndex = 0;
  goods->selOption = GoodsData().selOption;
  const ItemTBLData* item = GetItemData(goods->itemUID);
  if (!item) return Log::Error("Find Error Item UID : {0}", goods->itemUID);
  std::string name = GetItemName(item->uID, 0, {.isLineBreak = true});
  UIUtil::SetLabel(label_ItemName, name);
  UIUtil::SetLabel(label_Desc, item->itemDesc);
  UIUtil::SetLabel(label_Quetion, Format("{0} {1}", name, GetString(kWantToBuy)));
  itemUI->Apply({item->uID, 0}, true);
  UIUtil::SetSprite(sprite_CostIcon, BuyIconOf(*goods));
  SetBonusInfo();
  for (int filter = 0; filter < Count(rows); ++filter) rows[filter]->Apply(*goods, ShopOptionFilterType(filter));
  ShowChoice();
}

void ShopOptionProductBoxUI::SetBonusInfo() {
  constexpr StringId kBonusFor{936432};
  const GoodsSlotData* slot = FindIf(m_goodsData->slotData, std::mem_fn(&GoodsSlotData::hasBonusItem));
  UIUtil::SetLabel(
      label_Bonus,
      slot ? GetStringFormat(kBonusFor, slot->saleCount, GetItemName(slot->bonusItemUID, slot->bonusCount)) : "");
}

void ShopOptionProductBoxUI::OnClick_SelectOption(ShopOptionFilterType filter, int index) {
  if (filter == ShopOptionFilterType::Count) {
    m_goodsData->selSlotIndex = index;
  } else {
    m_goodsData->selOption[ToInt(filter) - 1] = uint8_t(index);
  }
  for (const auto& row : rows) row->SetCostInfo(*m_goodsData);
  ShowChoice();
}

void ShopOptionProductBoxUI::ShowChoice() {
  UIUtil::SetLabel(label_OptionItemName, ChosenOptions());
  OptionPrice price(*m_goodsData);
  UIUtil::SetLabel(label_FinalCost, GetMoneyText(price.now));
  UIUtil::SetLabel(label_RealCost, GetMoneyText(price.before));
  UIUtil::SetActive(go_RealCost, price.isReduced());
}

std::string ShopOptionProductBoxUI::ChosenOptions() const {
  using enum ShopOptionFilterType;
  constexpr int kChosen = 936449, kAny = 936446, kNamed[] = {936450, 936451, 936452};
  const RulePlayerOptionData* rule = GetShopPackageOptionData(m_goodsData->itemUID);
  if (!rule) return {};
  auto nameOf = [&](ShopOptionFilterType filter) {
    int chosen = m_goodsData->selOption[ToInt(filter) - 1];
    std::string name = chosen == 0 ? GetString(kAny) : GetShopPackageOptionText(rule->optionType, filter, chosen);
    return filter == Overall ? name : GetStringFormat(kNamed[ToInt(filter) - 1], name);
  };
  return GetStringFormat(kChosen, nameOf(League), nameOf(Division), nameOf(Position), nameOf(Overall));
}

void ShopOptionProductBoxUI::OnClick_Buy() {
  constexpr StringId kLimitReached{936350};
  AppSound::PlayUISound(UIEffectSound::Ok);
  if (m_goodsData->isLimitReached()) return MessageUI::Active(kLimitReached, {.activeTime = 2});
  PurchaseManager::Purchase(m_goodsData);
}

bool ShopOptionProductBoxUI::Shuts() {
  AppSound::PlayUISound(UIEffectSound::Cancel);
  Close();
  return true;
}
