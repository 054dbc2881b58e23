#include "engine/draw/GroundMark.h"

#include "engine/draw/SceneList.h"

COMPONENT(GroundMark)

namespace {

/// In metres: how far above the ground the mark is drawn, because at the same height the two would flicker.
constexpr float kLift = 0.015f;

}  // namespace

void GroundMark::Describe(Fields& f) { FIELD(material), FIELD(radius), FIELD(leastSize), FIELD(color); }

void GroundMark::Draw(SceneList& list) {
  if (!material) return;
  Vec3 at = Flat(object().position()) + kAxisUp * kLift;
  float half = std::max(radius * std::abs(object().scale().x), leastSize / list.SizeInView({at, 1}));
  Vec3 x = kAxisRight * half, z = kAxisForward * half;
  if (!mesh_) mesh_ = MakePtr<Mesh>();
  mesh_->Clear();
  mesh_->AddQuad({at - x + z, at + x + z, at + x - z, at - x - z}, color, color);
  mesh_->ClosePart();
  list.AddInWorld(*mesh_, *material);
}
