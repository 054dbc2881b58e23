/*
 * Lists the fields of a touch area and works out whether it takes touches now.
 */
#include "engine/ui/TouchArea.h"

#include "engine/scene/FieldList.h"

COMPONENT(TouchArea)

void TouchArea::Describe(Fields& f) {
  FIELDS(onClick, onPress, onRelease, onLongPress, onLongPressEnd, onDragStart, onDrag, onDragEnd, onHoverStart,
         onHoverEnd, reach, keepsDrag);
}

bool TouchArea::isListening() const {
  return isActiveAndEnabled() && std::ranges::all_of(object().components(), [](const auto& component) {
           // Components that aren't `TouchListener`s have no say; a single listener that refuses
           // is enough for false.
           auto* listener = dynamic_cast<const TouchListener*>(component.get());
           return !listener || listener->AcceptsTouches();
         });
}
