#include "economy/ads/ADRewardBoxUI.h"

#include "app/helpers/GameObjectPool.h"
#include "economy/items/ItemToolTip.h"
#include "economy/shop/tables/RuleItemTBL.h"
#include "economy/shop/tables/RulePackageTBL.h"
#include "engine/scene/FieldList.h"
#include "engine/ui/ScrollView.h"
#include "ui/screens/MainUI.h"
#include "ui/screens/UIUtil.h"
#include "user/items/ItemTBL.h"

COMPONENT(ADRewardItem)
TEMPLATE("BoxUI/Advertisement/ADRewardBoxUI", ADRewardBoxUI)

namespace {

std::vector<ItemUnit> ContentsOf(int itemUID) {
  const ItemTBLData* item = ItemTBL::GetData(itemUID);
  if (!item) return {};
  auto list = [](const auto* rule) {
    std::vector<ItemUnit> units;
    if (!rule) return units;
    for (const auto& entry : rule->lstDetailsItem) units.push_back({entry.uID, entry.itemCount});
    return units;
  };
  if (item->effectCategory() == ITEM_EFFECT_CATEGORY::Package)
    return list(RulePackageTBL::GetData(item->itemEffectValue));
  if (item->effectCategory() == ITEM_EFFECT_CATEGORY::SkillPack)
    return list(RuleItemTBL::GetData(item->itemEffectValue));
  return {{itemUID, 1}};
}

}  // namespace

void ADRewardItem::Describe(Fields& f) { FIELDS(itemUnitUI, label_Name, label_Count); }

void ADRewardItem::Apply(const ItemUnit& item) {
  itemUnitUI->SetToolTip(&ItemToolTip::Inst(), true);
  itemUnitUI->Apply(item, false);
  const ItemTBLData* data = ItemTBL::GetData(item.itemID);
  UIUtil::SetLabel(label_Name, data ? data->GetItemName() : "");
  UIUtil::SetLabel(label_Count, Format("x{0:n0}", item.itemCount));
}

Ref<ADRewardBoxUI> ADRewardBoxUI::Open(int itemUID, Callback<> onClickAD) {
  auto box = MainUI::ActiveUI<ADRewardBoxUI>(UI::ADRewardBoxUI, "BoxUI/Advertisement/ADRewardBoxUI");
  if (!box) return {};
  box->onOk = std::move(onClickAD);
  box->pool->Remove(box->grid);
  for (const ItemUnit& item : ContentsOf(itemUID)) box->pool->AddChild(box->grid)->Get<ADRewardItem>()->Apply(item);
  box->scrollView->ResetPosition();
  return box;
}

void ADRewardBoxUI::Describe(Fields& f) {
  PopupUI::Describe(f);
  FIELDS(scrollView, grid, row);
  METHOD(OnOk);
}

void ADRewardBoxUI::Init() {
  if (!pool) pool = GameObjectPool::MakeComponent(object(), row, 4, 1);
}
