#include "engine/draw/CameraCut.h"

#include "engine/draw/SceneCamera.h"

bool CameraCut::HasJustBeen() {
  // If the camera moves by more metres or turns by more degrees than this in one frame, the view was cut. The game may
  // move the figures that belong to the new view up to kMoment seconds later.
  constexpr float kLongestGlide = 1.5f, kWidestPan = 8, kMoment = 0.06f;
  static Ref<SceneCamera> last;
  static Vec3 place{0}, ahead{0};
  static float momentLeft = 0;
  Ref<SceneCamera> camera = SceneCamera::Main();
  bool isSame = camera == std::exchange(last, camera);
  if (!camera) return true;
  Vec3 placeBefore = std::exchange(place, camera->object().position());
  Vec3 aheadBefore = std::exchange(ahead, camera->object().forward());
  bool cuts = !isSame || Distance(placeBefore, place) > kLongestGlide || Angle(aheadBefore, ahead) > kWidestPan;
  momentLeft = cuts ? kMoment : momentLeft - Time::delta;
  return momentLeft > 0;
}
