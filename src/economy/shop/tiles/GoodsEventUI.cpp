/*
 * Shows a product's tag with the text and the colour that belong to its tag type, and hides the
 * whole object if there is no tag.
 */
#include "economy/shop/tiles/GoodsEventUI.h"

#include "economy/shop/GoodsData.h"
#include "engine/scene/FieldList.h"
#include "ui/look/CustomColor.h"
#include "ui/screens/UIUtil.h"

COMPONENT(GoodsEventUI)

void GoodsEventUI::Describe(Fields& f) { FIELDS(sprite_event, label_event); }

void GoodsEventUI::Apply(const GoodsData& goods) {
  using namespace CustomColor;
  // Indexed by the tag type, so the colours must stay in the order of that enum.
  const std::array byTag{Color_36, Color_36, Color_37, Color_38, Color_39, Color_40};
  object().SetActive(goods.tagType != GoodsTagType::None);
  UIUtil::SetColor(sprite_event, AtOrEmpty(byTag, goods.tagType));
  UIUtil::SetLabel(label_event, goods.tagText);
}
