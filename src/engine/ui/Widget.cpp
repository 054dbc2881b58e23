/*
 * Reads and sets the size of a widget's box. Reading arranges the layout first, while setting only
 * records a wish, with width on axis 0 and height on axis 1.
 */
#include "engine/ui/Widget.h"

#include "engine/scene/FieldList.h"
#include "engine/ui/Arrange.h"

COMPONENT(Widget)

void Widget::Describe(Fields& f) { FIELDS(color, depth); }

float Widget::width() const {
  Arrange(object());
  return object().box.size.x;
}

float Widget::height() const {
  Arrange(object());
  return object().box.size.y;
}

void Widget::SetWidth(float units) { object().box.wish[0] = Extent::Units(std::max(units, 0.f)); }

void Widget::SetHeight(float units) { object().box.wish[1] = Extent::Units(std::max(units, 0.f)); }

void Widget::SetSize(Vec2 units) {
  SetWidth(units.x);
  SetHeight(units.y);
}

void Widget::MakePixelPerfect() {
  Vec2 size = NaturalSize(std::numeric_limits<float>::infinity());
  // A size of zero, which the base class returns, leaves the box as it was.
  if (size != Vec2(0)) SetSize(size);
}
