#include "engine/draw/MeshRenderer.h"

#include "engine/draw/SceneList.h"
#include "engine/draw/Shadows.h"
#include "engine/scene/FieldList.h"

COMPONENT(MeshRenderer)

namespace {

/// A part of a figure that fills less of the view's height than this can't be made out, and is left off.
constexpr float kSmallestPart = 0.005f, kSmallestLettering = 0.02f;
/// In metres. The see-through parts of a figure are mostly lettering. `kSmallestLettering` is applied to them as if
/// none were larger than this.
constexpr float kLargestLettering = 0.25f;
/// The share of the view's height that a metre fills: below this a coarser mesh is drawn, and below half of it the next
/// coarser one.
constexpr float kFarMetre = 0.055f;
/// How far a limb may swing, and a shadow may fall, beyond the bounds of a mesh; in metres.
constexpr float kLimbReach = 1, kShadowReach = 4;

}  // namespace

void MeshRenderer::Describe(Fields& f) { FIELDS(mesh, materials, bones, castsShadow, shadowPart, leastSize); }

Ptr<Material> MeshRenderer::OwnMaterial(int slot) {
  if (!HasIndex(materials, slot) || !materials[slot]) return {};
  own_.resize(materials.size());
  if (own_[slot].lock() != materials[slot].shared()) {
    materials[slot] = MakePtr<Material>(*materials[slot]);
    own_[slot] = materials[slot].shared();
  }
  return materials[slot];
}

void MeshRenderer::Draw(SceneList& list) {
  if (!mesh) return;
  mesh->bindPoses.empty() ? DrawRigid(list) : DrawSkinned(list);
}

void MeshRenderer::DrawRigid(SceneList& list) {
  Mat4 matrix = list.WorldMatrix(object());
  float scale = std::max({Magnitude(Vec3(matrix[0])), Magnitude(Vec3(matrix[1])), Magnitude(Vec3(matrix[2]))});
  Sphere bounds{matrix * Vec4(mesh->bounds().center, 1), mesh->bounds().radius * scale};
  if (float size = list.SizeInView(bounds); size > 0 && leastSize > 0) {
    // The mesh is drawn no smaller than `leastSize`, but still grows as it comes nearer.
    for (int axis = 0; axis < 3; ++axis) matrix[axis] *= std::hypot(1.f, leastSize / size);
  }
  bool isSeen = list.Sees(bounds);
  if (isSeen || castsShadow) AddParts(list, list.AddMatrix(matrix), bounds, isSeen);
}

void MeshRenderer::DrawSkinned(SceneList& list) {
  Mat4 leading = BoneMatrix(list, 0);
  Vec3 center = leading * Vec4(mesh->bounds().center, 1);
  float reach = 2 * mesh->bounds().radius + kLimbReach;
  if (!list.Sees({center, castsShadow || Shadows::areRealTime ? reach + kShadowReach : reach})) return;
  int first = list.AddMatrix(leading);
  for (int bone = 1; bone < Count(mesh->bindPoses); ++bone) list.AddMatrix(BoneMatrix(list, bone));
  AddParts(list, first, {center, mesh->bounds().radius}, list.Sees({center, reach}));
}

Mat4 MeshRenderer::BoneMatrix(SceneList& list, int bone) const {
  const Object* bound = HasIndex(bones, bone) ? bones[bone].get() : nullptr;
  return bound ? list.WorldMatrix(*bound) * mesh->bindPoses[bone] : list.WorldMatrix(object());
}

const Mesh& MeshRenderer::MeshFor(float metreInView) const {
  const Mesh* found = mesh.get();
  for (float enough = kFarMetre; found->coarse && metreInView < enough; enough /= 2) found = found->coarse.get();
  return *found;
}

void MeshRenderer::AddParts(SceneList& list, int firstMatrix, const Sphere& bounds, bool isSeen) const {
  const Mesh& shown = MeshFor(list.SizeInView({bounds.center, 0.5f}));
  int solidParts = 0;
  for (int slot = 0; slot < Count(materials); ++slot) {
    const Material* material = materials[slot].get();
    if (!material || slot == shadowPart) continue;
    bool isPart = slot < Count(mesh->parts);
    if (isPart && !material->isSeeThrough()) solidParts = slot + 1;
    if (isPart && !mesh->bindPoses.empty()) {
      bool isLettering = material->isSeeThrough();
      float radius = mesh->parts[slot].bounds.radius;
      float size = list.SizeInView({bounds.center, isLettering ? std::min(radius, kLargestLettering) : radius});
      if (size < (isLettering ? kSmallestLettering : kSmallestPart)) continue;
    }
    if (isSeen) list.Add(shown, isPart ? slot : SceneList::kWholeMesh, *material, firstMatrix, bounds.center);
  }
  bool castsInFull = Shadows::areRealTime && !mesh->bindPoses.empty();
  if (!(castsShadow || castsInFull) || solidParts == 0) return;
  // Only one mesh of a figure has a part that casts the whole figure's shadow. That one offers the figure to `FocusOn`,
  // which chooses what the camera shows sharply.
  if (isSeen && !mesh->bindPoses.empty() && shadowPart >= 0) list.FocusOn(bounds.center);
  bool hasStandIn = !castsInFull && HasIndex(mesh->parts, shadowPart);
  const Mesh& caster = hasStandIn && shown.coarse ? *shown.coarse : shown;
  list.AddShadow(caster, hasStandIn ? shadowPart : 0, hasStandIn ? shadowPart : solidParts - 1, firstMatrix);
}
