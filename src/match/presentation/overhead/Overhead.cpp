#include "match/presentation/overhead/Overhead.h"

#include "engine/draw/SceneCamera.h"
#include "match/core/GameUtil.h"

bool Match::PlaceOver(Object& widget, const Ref<Object>& anchor) {
  Ref<SceneCamera> camera = SceneCamera::Main();
  if (!camera || !anchor || !anchor->activeInHierarchy()) return false;
  Vec3 place = anchor->position();
  if (camera->WorldToViewport(place).z <= 0) return false;
  widget.SetPosition(GameUtil::WorldToUIWorld(place));
  return true;
}
