#include "engine/draw/Sections.h"

#include "engine/draw/Mesh.h"

namespace {

/// A part of a mesh with more than kLargePart triangles is divided into sections of up to kSection triangles, so that
/// those out of view can be left out. Smaller sections would cost more draw calls than they save.
constexpr int kLargePart = 400, kSection = 250;

struct Triangle {
  std::array<uint32_t, 3> corners;
  Vec3 middle;
};

/// Halves the list of triangles by their place, again and again, until each part is small enough.
void Arrange(std::span<Triangle> triangles, std::vector<size_t>& sizes) {
  if (triangles.size() <= kSection) return sizes.push_back(triangles.size());
  Vec3 low = triangles[0].middle, high = low;
  for (const Triangle& one : triangles) low = glm::min(low, one.middle), high = glm::max(high, one.middle);
  Vec3 size = high - low;
  int axis = size.x >= size.y && size.x >= size.z ? 0 : size.z >= size.y ? 2 : 1;
  std::ranges::stable_sort(triangles, {}, [axis](const Triangle& one) { return one.middle[axis]; });
  Arrange(triangles.first(triangles.size() / 2), sizes);
  Arrange(triangles.subspan(triangles.size() / 2), sizes);
}

Sphere Around(const Mesh& mesh, std::span<const Triangle> triangles, float room) {
  Vec3 low = mesh.vertices[triangles[0].corners[0]].position, high = low;
  for (const Triangle& triangle : triangles) {
    for (uint32_t corner : triangle.corners) {
      const Vec3& point = mesh.vertices[corner].position;
      low = glm::min(low, point), high = glm::max(high, point);
    }
  }
  return {(low + high) / 2.f, Distance(low, high) / 2 + room};
}

void Divide(Mesh& mesh, const Mesh::Part& part, float room) {
  std::vector<Triangle> triangles;
  for (int i = part.first; i < part.first + part.count; i += 3) {
    std::array corners{mesh.indices[i], mesh.indices[i + 1], mesh.indices[i + 2]};
    Vec3 sum(0);
    for (uint32_t corner : corners) sum += mesh.vertices[corner].position;
    triangles.push_back({corners, sum / 3.f});
  }
  std::vector<size_t> sizes;
  Arrange(triangles, sizes);
  int next = part.first;
  for (std::span left(triangles); size_t size : sizes) {
    mesh.sections.push_back({next, static_cast<int>(size) * 3, Around(mesh, left.first(size), room)});
    for (const Triangle& triangle : left.first(size)) {
      for (uint32_t corner : triangle.corners) mesh.indices[next++] = corner;
    }
    left = left.subspan(size);
  }
}

/// Puts the vertices in the order in which the triangles first use them, because the graphics card reads them in that
/// order.
void ArrangeVertices(Mesh& mesh) {
  std::vector<Mesh::Vertex> arranged;
  std::vector<int> places(mesh.vertices.size(), -1);
  for (uint32_t& index : mesh.indices) {
    int& place = places[index];
    if (place < 0) {
      place = Count(arranged);
      arranged.push_back(mesh.vertices[index]);
    }
    index = place;
  }
  mesh.vertices = std::move(arranged);
}

}  // namespace

void DivideIntoSections(Mesh& mesh, float room) {
  for (const Mesh::Part& part : mesh.parts) {
    if (part.count / 3 > kLargePart) Divide(mesh, part, room);
  }
  if (!mesh.sections.empty()) ArrangeVertices(mesh);
}
