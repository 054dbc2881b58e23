/*
 * Draws the padlock of a list row in colours that the layout can set.
 */
#include "cards/lists/ListRowLook.h"

#include "engine/scene/FieldList.h"
#include "ui/screens/UIUtil.h"

void ListRowLook::Describe(Fields& f) { FIELDS(offColor, unlockedAlpha); }

void ListRowLook::ShowLock(const Ref<Sprite>& icon, bool isLocked) const {
  UIUtil::SetSprite(icon, isLocked ? "ICON_008" : "ICON_011");
  UIUtil::SetColor(icon, ColorOf(isLocked));
  // Comes last, since the colour set above carries an alpha too.
  if (!isLocked) UIUtil::SetAlpha(icon, unlockedAlpha);
}
