#include "match/presentation/relay/FieldOverlay.h"

#include "engine/draw/SceneCamera.h"
#include "engine/layout/Template.h"
#include "match/core/Bases.h"

COMPONENT(FieldOverlay)
COMPONENT(DottedTrail)

void FieldOverlay::OnLateUpdate() {
  Ref<SceneCamera> camera = SceneCamera::Main();
  if (!camera) return;
  auto seen = [&](Match::BaseType base) { return Vec2(camera->WorldToUnits(Match::Utility::GetBasePos(base))); };
  Vec2 home = seen(Match::BaseType::Base_H);
  float scale = (seen(Match::BaseType::Base_2).y - home.y) / secondBase;
  object().localPosition = {home, 0};
  object().localScale = {scale, scale, 1};
}

void DottedTrail::OnLateUpdate() {
  Vec3 place = leader->position();
  // The trail moves with its parent, but its dots have to stay behind.
  object().SetPosition(start);
  while (Distance(lastPlace, place) >= spacing) {
    lastPlace = MoveTowards(lastPlace, place, spacing);
    Ref<Object> copy = Instantiate(dot, object());
    copy->SetActive(true);
    copy->SetPosition(lastPlace);
  }
}

void DottedTrail::OnEnable() { start = lastPlace = leader->position(); }
