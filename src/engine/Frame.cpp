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
    // The order matters: first whole figures; then their limbs, which start from there; then things that leave a hand
    // or meet a bat; and last what the camera leaves out of the picture.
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
  // An error in a layout would come again in every frame; caught here, it does not prevent a change of the scene.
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
  // The user reacts to the last picture. On average they have seen it for half a frame, and it showed objects on their
  // way to where the last fixed step put them.
  return Time::delta / 2 + (1 - World::Inst().stepProgress()) * Time::fixedDelta;
}
