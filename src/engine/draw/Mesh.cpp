#include "engine/draw/Mesh.h"

#include "engine/draw/DrawList.h"

void Mesh::Clear() {
  vertices.clear();
  indices.clear();
  parts.clear();
  sections.clear();
}

void Mesh::AddQuad(const std::array<Vec3, 4>& corners, const Color& left, const Color& right, Vec2 across) {
  for (int corner : {0, 1, 2, 0, 2, 3}) indices.push_back(vertices.size() + corner);
  vertices.push_back({.position = corners[0], .uv = {across[0], 0}, .color = PackColor(left)});
  vertices.push_back({.position = corners[1], .uv = {across[1], 0}, .color = PackColor(right)});
  vertices.push_back({.position = corners[2], .uv = {across[1], 1}, .color = PackColor(right)});
  vertices.push_back({.position = corners[3], .uv = {across[0], 1}, .color = PackColor(left)});
}

void Mesh::ClosePart() {
  int first = parts.empty() ? 0 : parts.back().first + parts.back().count;
  parts.push_back({first, Count(indices) - first, Around(first)});
  bounds_ = first == 0 ? parts.back().bounds : Around(0);
  ++revision_;
}

std::vector<Vec3> Mesh::Triangles() const {
  std::vector<Vec3> corners;
  for (uint32_t index : indices) corners.push_back(vertices[index].position);
  return corners;
}

Sphere Mesh::Around(int firstIndex) const {
  if (firstIndex >= Count(indices)) return {};
  Vec3 low = vertices[indices[firstIndex]].position, high = low;
  for (uint32_t index : std::span(indices).subspan(firstIndex)) {
    const Vec3& point = vertices[index].position;
    low = {std::min(low.x, point.x), std::min(low.y, point.y), std::min(low.z, point.z)};
    high = {std::max(high.x, point.x), std::max(high.y, point.y), std::max(high.z, point.z)};
  }
  return {(low + high) / 2.f, Distance(low, high) / 2};
}

void ReadValue(std::string_view, Ptr<Mesh>&) { throw GameError("a mesh comes with its model; place that with <Use>"); }
