#include "engine/Frame.h"

#include "engine/draw/Elbowroom.h"
#include "engine/draw/Footing.h"
#include "engine/draw/SteadyMotion.h"
#include "engine/scene/World.h"
#include "engine/ui/Arrange.h"
#include "engine/ui/Input.h"

void RunFrame(float seconds, const std::function<void()>& draw) {
  Input::Dispatch();
  World::Inst().Advance(seconds);
  // A fault here comes again in every frame; it must not keep the scene from ever changing.
  Guarded("the layout", ArrangeAll);
  if (draw) {
    SteadyMotion::WhileBetweenSteps(World::Inst().stepProgress(),
                                    [&] { Elbowroom::WhileApart([&] { Footing::WhilePlanted(draw); }); });
  }
  World::Inst().EndFrame();
}
