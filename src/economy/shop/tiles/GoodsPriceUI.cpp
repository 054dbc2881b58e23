/*
 * Fills the price area of a product with either a notice or a price, never both. Apply tries the
 * notice first, and only without one does it show the price of the chosen slot. The mileage group
 * starts hidden, and ShowPrice brings it back if the slot gives a bonus.
 */
#include "economy/shop/tiles/GoodsPriceUI.h"

#include "app/text/TextUtility.h"
#include "economy/shop/GoodsData.h"
#include "economy/shop/GoodsTexts.h"
#include "engine/scene/FieldList.h"
#include "ui/look/CustomColor.h"
#include "ui/screens/UIUtil.h"

COMPONENT(GoodsPriceUI)

namespace {

constexpr StringId kSoldOut{936328}, kFreeAgainLater{936255}, kMileage{936505};

struct Notice {
  StringId text;
  UIColor color;
};

// The order of the checks decides which notice wins: a free product whose limit is reached reads
// as sold out, not as free. No notice means that the price can be shown.
std::optional<Notice> NoticeOf(const GoodsData& goods) {
  if (goods.isLimitReached() || goods.isSaleOver()) return Notice{kSoldOut, CustomColor::Color_14};
  if (goods.IsFree() && goods.GetFreeState()) return Notice{kFree, CustomColor::Color_16};
  if (goods.eventType == GoodsEventType::Free_Hot) return Notice{kFreeAgainLater, CustomColor::Color_15};
  return std::nullopt;
}

}  // namespace

void GoodsPriceUI::Describe(Fields& f) {
  FIELDS(priceGroup, noticeGroup, mileageGroup, beforeGroup, sprite_BuyIcon, sprite_NoticeLabel, label_BeforePrice,
         label_AfterPrice, label_Notice, label_Mileage);
}

void GoodsPriceUI::Apply(const Ptr<GoodsData>& goods, int slotIndex) {
  // With null `goods` both flags are false and nothing is dereferenced, so all three groups below
  // end up hidden.
  bool hasSlot = goods && HasIndex(goods->slotData, slotIndex), hasNotice = goods && ShowNotice(*goods);
  UIUtil::SetActive(noticeGroup, hasNotice);
  UIUtil::SetActive(priceGroup, hasSlot && !hasNotice);
  UIUtil::SetActive(mileageGroup, false);
  if (hasSlot && !hasNotice) ShowPrice(*goods, At(goods->slotData, slotIndex));
}

bool GoodsPriceUI::ShowNotice(const GoodsData& goods) {
  std::optional<Notice> notice = NoticeOf(goods);
  if (!notice) return false;
  UIUtil::SetLabel(label_Notice, notice->text);
  UIUtil::SetColor(sprite_NoticeLabel, notice->color);
  return true;
}

void GoodsPriceUI::ShowPrice(const GoodsData& goods, const GoodsSlotData& slot) {
  std::string_view icon = BuyIconOf(goods);
  // A name of "-" means that the product has no icon.
  UIUtil::SetActive(sprite_BuyIcon, icon != "-");
  UIUtil::SetSprite(sprite_BuyIcon, icon);
  PriceTexts price(goods, slot);
  // An empty earlier price means no reduction, which hides its group and gives the current price
  // its normal colour.
  bool isReduced = !price.before.empty();
  UIUtil::SetActive(beforeGroup, isReduced);
  UIUtil::SetLabel(label_BeforePrice, price.before);
  UIUtil::SetLabel(label_AfterPrice, price.now, isReduced ? CustomColor::Color_12 : CustomColor::Color_05);
  UIUtil::SetActive(mileageGroup, slot.bonusMileage > 0);
  UIUtil::SetLabel(label_Mileage,
                   Manage::Utility::GetStringFormat(kMileage, Manage::Utility::GetMoneyText(slot.bonusMileage)));
}
