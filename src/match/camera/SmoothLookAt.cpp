#include "match/camera/SmoothLookAt.h"

#include "engine/scene/FieldList.h"

COMPONENT(SmoothLookAt)

void SmoothLookAt::Describe(Fields& f) { FIELDS(target, offset, smooth, damping); }

void SmoothLookAt::OnLateUpdate() {
  if (!target) return;
  Quat wanted = LookRotation(target->position() + offset - object().position());
  object().SetRotation(smooth ? glm::slerp(object().rotation(), wanted, std::min(Time::delta * damping, 1.f)) : wanted);
}
