#include "economy/shop/special/SpecialProductUI.h"

#include "economy/shop/GoodsData.h"
#include "economy/shop/ShopUtility.h"
#include "engine/scene/FieldList.h"
#include "ui/screens/UIUtil.h"

TEMPLATE("Shop/SpecialProductUI", SpecialProductUI)

void SpecialProductUI::Open() { OpenIn(UI::SpecialProductUI, "Shop/SpecialProductUI"); }

void SpecialProductUI::Describe(Fields& f) {
  LimitProductUI::Describe(f);
  FIELDS(SaleGroup, label_SalePercent);
}

void SpecialProductUI::Apply(const Ptr<GoodsData>& goods) {
  constexpr StringId kBigSale{936518};
  LimitProductUI::Apply(goods);
  UIUtil::SetLabel(label_Title, kBigSale);
  UIUtil::SetActive(SaleGroup, goods->chargeTag > 0);
  UIUtil::SetLabel(label_SalePercent, Format("{0}%", goods->chargeTag));
  std::string contents = Manage::Utility::PackageListText(goods->itemUID);
  if (!contents.empty()) UIUtil::SetLabel(label_Desc, contents);
}
