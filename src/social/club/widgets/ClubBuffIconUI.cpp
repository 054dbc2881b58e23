/*
 * Shows a club buff as an icon and a percentage, and keeps hold of the buff's table entry for
 * others to read.
 */
#include "social/club/widgets/ClubBuffIconUI.h"

#include "app/assets/AssetLoader.h"
#include "engine/draw/Texture.h"
#include "engine/scene/FieldList.h"
#include "ui/screens/UIUtil.h"
#include "user/items/ClubBuffTBL.h"
#include "user/items/ItemTBL.h"

namespace Unit {

COMPONENT(ClubBuffIconUI)
COMPONENT(ClubBuffUI)

void ClubBuffIconUI::Describe(Fields& f) { FIELDS(texture_Icon, label_Desc); }

void ClubBuffIconUI::Apply(const ClubBuffData& data) {
  clubBuffdata = ClubBuffTBL::Keep(&data);
  // The icon comes from the buff's item. Without such an item the picture stays as it was, but the
  // percentage is still shown.
  if (const ItemTBLData* item = ItemTBL::GetData(data.itemUID)) {
    UIUtil::SetTexture(texture_Icon, AssetLoader::LoadAsset<Texture>("Texture/Club/Emblem", item->itemIcon));
  }
  UIUtil::SetLabel(label_Desc, Format("{0}%", data.buffValue));
}

}  // namespace Unit
