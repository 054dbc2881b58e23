/*
 * Makes a widget cover the screen in the proportions of `spriteSize`, and calculates again only
 * when the pixel size changes.
 */
#include "ui/controls/UIWidgetRateResize.h"

#include "engine/scene/FieldList.h"
#include "engine/ui/Screen.h"

COMPONENT(UIWidgetRateResize)

void UIWidgetRateResize::Describe(Fields& f) { FIELDS(widget, spriteSize); }

void UIWidgetRateResize::OnStart() {
  if (!widget) widget = object().Get<Widget>();
  widget ? OnLateUpdate() : SetEnabled(false);
}

void UIWidgetRateResize::OnLateUpdate() {
  if (!widget || screenSize == Vec2(Screen::pixelSize()) || spriteSize.x <= 0 || spriteSize.y <= 0) return;
  screenSize = Screen::pixelSize();
  // Used as an index: 1 fits the height, 0 the width. A square screen and a 2000 x 1000 picture
  // give 1 < 2, so the height is fitted and the width overhangs.
  int fitted = screenSize.x / screenSize.y < spriteSize.x / spriteSize.y;
  // One unit beyond each edge, so that no seam shows.
  widget->SetSize(spriteSize * ((Screen::size()[fitted] + 2) / spriteSize[fitted]));
}
