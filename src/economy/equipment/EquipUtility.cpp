/*
 * Draws a grade icon, first giving the sprite an atlas if it has none; an atlas already set is
 * kept.
 */
#include "economy/equipment/EquipUtility.h"

#include "engine/ui/Sprite.h"
#include "ui/look/AppAtlas.h"
#include "ui/screens/UIUtil.h"

Ref<Sprite> Equip::Utility::SetEquipGrade(const Ref<Sprite>& ui, std::string_view name, bool refreshPixel) {
  if (ui && !ui->atlas) ui->atlas = AppAtlas::Utility::GetUIAtlas("A_EQUIP");
  return UIUtil::SetSprite(ui, name, refreshPixel);
}
