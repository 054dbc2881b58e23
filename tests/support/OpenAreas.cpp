#include "tests/support/OpenAreas.h"

#include "engine/ui/Arrange.h"
#include "engine/ui/DrawOrder.h"
#include "engine/ui/TouchArea.h"

std::vector<std::pair<Object*, Vec2>> OpenAreas() {
  ArrangeAll();
  std::vector<std::pair<Object*, Vec2>> open;
  for (const Placed& placed : DrawOrder()) {
    if (auto area = placed.object->Get<TouchArea>(); !area || !area->enabled()) continue;
    Rect box = Bounds(placed.toScreen, placed.object->box.rect());
    std::erase_if(open, [&](auto& one) { return box.Contains(one.second) && placed.clip.Contains(one.second); });
    if (placed.clip.Contains(box.center())) open.emplace_back(placed.object, box.center());
  }
  return open;
}
