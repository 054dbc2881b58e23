#include "engine/Frame.h"

#include "engine/draw/CameraCut.h"
#include "engine/draw/CloseUp.h"
#include "engine/draw/Elbowroom.h"
#include "engine/draw/Footing.h"
#include "engine/draw/Handover.h"
#include "engine/draw/Reaching.h"
#include "engine/draw/SteadyMotion.h"
#include "engine/draw/Stroll.h"
#include "engine/draw/Struck.h"
#include "engine/scene/World.h"
#include "engine/ui/Arrange.h"
#include "engine/ui/Input.h"

void ShowInMotion(const std::function<void()>& draw) {
  OnePicture picture;
  Guarded("the way there", [&] {
    // The order matters: first come whole figures, then their limbs, then the things that leave a hand or meet a bat.
    // Last, a close-up leaves out the figures that are in its way.
    bool isCut = CameraCut::HasJustBeen();
    SteadyMotion::MoveBetweenSteps(World::Inst().stepProgress(), picture);
    Stroll::MoveOnTheWay(isCut, picture);
    Elbowroom::MoveApart(picture);
    Footing::PlantFeet(picture);
    Reaching::BendArms(picture);
    Handover::MoveOnTheWay(isCut, picture);
    Struck::MeetBlows(picture);
    CloseUp::ClearTheView(picture);
  });
  Guarded("drawing", draw);
}

static void RunOneFrame(float seconds, const std::function<void()>& draw) {
  Input::Dispatch();
  World::Inst().Advance(seconds);
  // A faulty layout throws an error in every frame. It is caught here, so that the scene can still change.
  Guarded("the layout", ArrangeAll);
  if (draw) ShowInMotion(draw);
  World::Inst().EndFrame();
}

void RunFrame(float seconds, const std::function<void()>& draw) {
  for (int missed = World::Inst().FramesMissedIn(seconds); missed > 0; --missed, seconds -= World::kLongestFrame) {
    RunOneFrame(World::kLongestFrame, {});
  }
  RunOneFrame(std::max(seconds, 0.f), draw);
}

float SecondsSinceSeen() {
  // The user reacts to the last picture, which they have seen for half a frame on average. It showed the objects on
  // their way to where the last fixed step had put them.
  return Time::delta / 2 + (1 - World::Inst().stepProgress()) * Time::fixedDelta;
}
