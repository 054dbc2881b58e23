#include "economy/shop/contents/PackageInfoUI.h"

#include "economy/shop/contents/DirectlyChargePackageItem.h"
#include "economy/shop/tables/RulePackageTBL.h"
#include "engine/scene/FieldList.h"
#include "engine/scene/World.h"
#include "engine/ui/Grid.h"
#include "ui/screens/UIUtil.h"

TEMPLATE("Shop/Item/PackageInfo", PackageInfoUI)

void PackageInfoUI::Describe(Fields& f) { FIELDS(grid, largeCell, smallCell); }

void PackageInfoUI::Apply(const RulePackageData* data, const ItemUnit& bonus) {
  constexpr int kMostLargeCells = 4, kMostInARow = 6;
  for (const Ref<Object>& former : grid->object().childList()) Destroy(*former);
  if (!data) return;
  int count = Count(data->lstDetailsItem) + bonus.isValid();
  grid->lanes = std::clamp(count, 1, kMostInARow);
  const Ref<Object>& cell = count <= kMostLargeCells ? largeCell : smallCell;
  auto add = [&](bool isBonus, const ItemUnit& item) {
    UIUtil::GetFromTemplate<DirectlyChargePackageItem>(grid->object(), cell, true)->Apply(isBonus, item);
  };
  for (const PackageDetailsItem& item : data->lstDetailsItem) add(false, {item.uID, item.itemCount});
  if (bonus.isValid()) add(true, bonus);
}
