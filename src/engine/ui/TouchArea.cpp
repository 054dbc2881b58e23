#include "engine/ui/TouchArea.h"

COMPONENT(TouchArea)

void TouchArea::Describe(Fields& f) {
  FIELD(onClick);
  FIELD(onPress);
  FIELD(onRelease);
  FIELD(onLongPress);
  FIELD(onLongPressEnd);
  FIELD(onDragStart);
  FIELD(onDrag);
  FIELD(onDragEnd);
  FIELD(onHoverStart);
  FIELD(onHoverEnd);
  FIELD(reach);
  FIELD(keepsDrag);
}

bool TouchArea::isListening() const {
  return isActiveAndEnabled() && std::ranges::all_of(object().components(), [](const auto& component) {
           auto* listener = dynamic_cast<const TouchListener*>(component.get());
           return !listener || listener->AcceptsTouches();
         });
}
