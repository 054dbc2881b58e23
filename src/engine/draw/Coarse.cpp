#include "engine/draw/Coarse.h"

#include "engine/draw/Mesh.h"

namespace {

constexpr float kCells[] = {0.07f, 0.14f};
/// Points of a mesh that lie close together are joined, but only if they belong to the same patch of the texture. This
/// is how wide a patch is, as a part of the texture's width.
constexpr float kPatch = 0.125f;

using Cell = std::array<int, 5>;

Cell CellOf(const Mesh::Vertex& vertex, float size) {
  Vec3 place = glm::floor(vertex.position / size);
  Vec2 patch = glm::floor(vertex.uv / kPatch);
  return {TruncToInt(place.x), TruncToInt(place.y), TruncToInt(place.z), TruncToInt(patch.x), TruncToInt(patch.y)};
}

/// Joins the points of each cell into one, at their mean place; colour and bones are those of the first.
class Cells {
 public:
  Cells(Mesh& mesh, float size) : mesh_(mesh), size_(size) {}

  uint32_t Add(const Mesh::Vertex& vertex) {
    auto [place, isNew] = places_.try_emplace(CellOf(vertex, size_), Count(mesh_.vertices));
    if (isNew) {
      mesh_.vertices.push_back(vertex);
      return place->second;
    }
    Mesh::Vertex& mean = mesh_.vertices[place->second];
    float share = 1.f / (1 + ++more_[place->second]);
    mean.position += (vertex.position - mean.position) * share;
    mean.normal += (vertex.normal - mean.normal) * share;
    mean.uv += (vertex.uv - mean.uv) * share;
    return place->second;
  }

 private:
  Mesh& mesh_;
  float size_;
  std::map<Cell, uint32_t> places_;
  /// How many points a cell has beside the first.
  std::map<uint32_t, int> more_;
};

}  // namespace

Ptr<Mesh> Coarse(const Mesh& mesh, float cell) {
  auto coarse = MakePtr<Mesh>();
  coarse->bindPoses = mesh.bindPoses;
  for (const Mesh::Part& part : mesh.parts) {
    Cells cells(*coarse, cell);
    std::map<uint32_t, uint32_t> moved;
    for (uint32_t index : std::span(mesh.indices).subspan(part.first, part.count)) {
      if (!moved.contains(index)) moved[index] = cells.Add(mesh.vertices[index]);
    }
    std::set<std::array<uint32_t, 3>> known;
    for (int i = part.first; i < part.first + part.count; i += 3) {
      std::array<uint32_t, 3> corners;
      for (int corner = 0; corner < 3; ++corner) corners[corner] = moved[mesh.indices[i + corner]];
      std::array<uint32_t, 3> sorted = corners;
      std::ranges::sort(sorted);
      bool isFlat = sorted[0] == sorted[1] || sorted[1] == sorted[2];
      if (!isFlat && known.insert(sorted).second) std::ranges::copy(corners, std::back_inserter(coarse->indices));
    }
    coarse->ClosePart();
  }
  return coarse;
}

void AddCoarse(Mesh& mesh) {
  Mesh* finer = &mesh;
  for (float cell : kCells) finer = (finer->coarse = Coarse(mesh, cell)).get();
}
