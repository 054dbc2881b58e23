/*
 * Turns what the running drawables offer into sorted draw calls. `Build` sets the eye, the matrix
 * and the side planes first, because `Add` and `Sees` need them while the drawables call back into
 * the list. Items refer to their matrices by index; `Gather` sorts the items and joins equal
 * shapes into batches with several instances. Items and batches hold plain pointers, so meshes and
 * materials must outlive the list's use.
 */
#include "engine/draw/SceneList.h"

#include "engine/draw/Material.h"
#include "engine/draw/SceneCamera.h"

namespace {

// Flat is tested first, so a see-through stain on the ground stays in the ground's pass, where
// `OrderOf` places it.
ScenePass PassOf(const Material& material) {
  if (material.flat) return ScenePass::Flat;
  if (material.isSeeThrough()) return ScenePass::SeeThrough;
  return material.order > 0 ? ScenePass::Distant : ScenePass::Solid;
}

/// The ground is painted in layers. The top one comes first, so that what it hides need not be painted. See-through
/// layers, such as stains, come last.
int OrderOf(const Material& material) {
  // Painted layers 1 and 3 get -1 and -3, so 3 comes first; a stain of order 4 follows both.
  return material.flat && !material.isSeeThrough() ? -material.order : material.order;
}

}  // namespace

void SceneList::Build(const SceneCamera& camera) {
  items_.clear();
  matrices_.clear();
  worldMatrices_.clear();
  panels.clear();
  viewProjection = camera.viewProjection();
  eye = camera.object().position();
  right = camera.object().right();
  up = camera.object().up();
  toSun = Normalized(up * 1.5f - camera.object().forward() - right * 0.6f);
  lighting = {};
  focus = {};
  viewHeight_ = 2 * std::tan(glm::radians(camera.fieldOfView) / 2);
  Mat4 rows = glm::transpose(viewProjection);
  // A visible point has x between -w and w, so row 3 plus row 0 gives the left plane. The division
  // by the normal's length below turns the dot product in `Sees` into a distance that can be
  // compared with a radius.
  sides_ = {rows[3] + rows[0], rows[3] - rows[0], rows[3] + rows[1], rows[3] - rows[1]};
  for (Vec4& side : sides_) side /= Magnitude(Vec3(side));

  for (Drawable* drawable : Drawable::Running()) {
    if (camera.cullingMask >> (drawable->object().layer & 31) & 1) Guarded("Drawing", [&] { drawable->Draw(*this); });
  }
  Gather();
}

void SceneList::Gather() {
  // A see-through item's nearness is its negative distance, so the farthest comes first. Elsewhere
  // it is 0, and equal meshes end up side by side, as the batching below needs.
  std::ranges::stable_sort(items_, {}, [](const Item& item) {
    return std::tuple(item.pass, item.order, item.nearness, item.nearness == 0 ? item.mesh : nullptr,
                      item.nearness == 0 ? item.firstIndex : 0);
  });
  batches_.clear();
  for (const Item& item : items_) {
    auto isSameShape = [&](const SceneBatch& batch) {
      return batch.pass == item.pass && batch.mesh == item.mesh && batch.firstIndex == item.firstIndex &&
             batch.indexCount == item.indexCount;
    };
    auto batch = batches_.rbegin();
    // Goes back over batches of the same shape until a material looks alike: looks A, B, A make
    // two batches. A shadow has no material and stops at once. The pass is part of the shape, so
    // `batch->material` is not null where it is read.
    while (batch != batches_.rend() && isSameShape(*batch) && item.material &&
           !item.material->LooksLike(*batch->material)) {
      ++batch;
    }
    if (batch != batches_.rend() && isSameShape(*batch)) {
      batch->instances.push_back(item.firstMatrix);
    } else {
      batches_.push_back({item.pass, item.mesh, item.firstIndex, item.indexCount, item.material, {item.firstMatrix}});
    }
  }
}

int SceneList::triangleCount() const {
  int count = 0;
  for (const SceneBatch& batch : batches_) count += batch.indexCount / 3 * Count(batch.instances);
  return count;
}

bool SceneList::Sees(const Sphere& sphere) const {
  Vec4 center(sphere.center, 1);
  return std::ranges::all_of(sides_, [&](const Vec4& side) { return glm::dot(side, center) > -sphere.radius; });
}

float SceneList::SizeInView(const Sphere& sphere) const {
  return 2 * sphere.radius / (std::max(Distance(eye, sphere.center), 0.01f) * viewHeight_);
}

void SceneList::FocusOn(Vec3 figure) {
  constexpr float kMiddle = 0.6f, kEdge = 1.1f;
  Vec4 seen = viewProjection * Vec4(figure, 1);
  if (seen.w <= 0) return;
  float off = std::max(std::abs(seen.x), std::abs(seen.y)) / seen.w;
  // A sphere of radius 0.5 is one metre across. With `off` at 0.85 the figure counts half, from
  // 1.1 on not at all.
  float metre = SizeInView({figure, 0.5f}) * (1 - glm::smoothstep(kMiddle, kEdge, off));
  if (metre > focus.metreInView) focus = {metre, Distance(eye, figure)};
}

const Mat4& SceneList::WorldMatrix(const Object& object) {
  if (auto known = worldMatrices_.find(&object); known != worldMatrices_.end()) return known->second;
  const Object* parent = object.parent().get();
  Mat4 matrix = parent ? WorldMatrix(*parent) : Mat4(1);
  matrix *= object.localMatrix();
  object.PoseBones();
  return worldMatrices_.emplace(&object, matrix).first->second;
}

int SceneList::AddMatrix(const Mat4& matrix) {
  matrices_.emplace_back(glm::transpose(matrix));
  return Count(matrices_) - 1;
}

void SceneList::Add(const Mesh& mesh, int part, const Material& material, int firstMatrix, Vec3 center) {
  ScenePass pass = PassOf(material);
  float nearness = pass == ScenePass::SeeThrough ? -Distance(eye, center) : 0;
  // A distance that is not a number would break the ordering that the sort needs.
  if (std::isnan(nearness)) return;
  std::vector<Mesh::Part> stretches{{0, Count(mesh.indices)}};
  if (part != kWholeMesh) stretches = InView(mesh, At(mesh.parts, part), firstMatrix);
  for (const Mesh::Part& seen : stretches) {
    if (seen.count == 0) continue;
    items_.push_back({pass, OrderOf(material), nearness, &mesh, seen.first, seen.count, &material, firstMatrix});
  }
}

std::vector<Mesh::Part> SceneList::InView(const Mesh& mesh, const Mesh::Part& part, int firstMatrix) const {
  if (mesh.sections.empty()) return {part};
  const glm::mat3x4& matrix = matrices_[firstMatrix];
  glm::mat3 axes = glm::transpose(glm::mat3(matrix));
  // The largest of the three scales, so that the sphere still encloses a section that is stretched
  // unevenly.
  float scale = std::max({Magnitude(axes[0]), Magnitude(axes[1]), Magnitude(axes[2])});
  bool isDivided = false;
  std::vector<Mesh::Part> seen;
  for (const auto& [first, count, bounds] : mesh.sections) {
    if (first < part.first || first >= part.first + part.count) continue;
    isDivided = true;
    // The stored matrix is transposed, so the vector stands on its left.
    if (!Sees({Vec4(bounds.center, 1) * matrix, bounds.radius * scale})) continue;
    bool goesOn = !seen.empty() && seen.back().first + seen.back().count == first;
    goesOn ? void(seen.back().count += count) : seen.push_back({first, count, bounds});
  }
  // If the part has sections but none is in view, the result is empty and nothing is drawn. A part
  // without sections is kept whole.
  return isDivided ? seen : std::vector{part};
}

void SceneList::AddInWorld(const Mesh& mesh, const Material& material) {
  if (Sees(mesh.bounds())) Add(mesh, kWholeMesh, material, AddMatrix(Mat4(1)), mesh.bounds().center);
}

void SceneList::AddShadow(const Mesh& mesh, int firstPart, int lastPart, int firstMatrix) {
  const Mesh::Part &first = At(mesh.parts, firstPart), &last = At(mesh.parts, lastPart);
  // One stretch covers everything from the first part to the end of the last. If they begin at 300
  // and 420 and the last has 30 indices, it is 150 long.
  items_.push_back(
      {ScenePass::Shadow, 0, 0, &mesh, first.first, last.first + last.count - first.first, nullptr, firstMatrix});
}
