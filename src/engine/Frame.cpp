#include "engine/Frame.h"

#include "engine/scene/World.h"
#include "engine/ui/Arrange.h"
#include "engine/ui/Input.h"

void RunFrame(float seconds, const std::function<void()>& draw) {
  Input::Dispatch();
  World::Inst().Advance(seconds);
  ArrangeAll();
  if (draw) draw();
  World::Inst().EndFrame();
}
