#pragma once

/// A ball around something.
struct Sphere {
  Vec3 center{0};
  float radius = 0;
};

/// Triangles in parts, one for each material. Both sides of a triangle are drawn.
class Mesh : public std::enable_shared_from_this<Mesh> {
 public:
  struct Vertex {
    Vec3 position{0}, normal{0, 1, 0};
    /// Counted from the texture's top left corner.
    Vec2 uv{0};
    /// As `PackColor` gives it.
    uint32_t color = 0xFFFFFFFF;
    std::array<uint8_t, 4> bones{};
    Vec4 weights{1, 0, 0, 0};
  };
  /// A stretch of `indices`.
  struct Part {
    int first = 0, count = 0;
    Sphere bounds;
  };

  /// Empties the mesh, but keeps its memory, because some are rebuilt in every frame.
  void Clear();
  /// Adds a rectangle that shows a texture, or only the part `across` of its width. The corners go round, from the one
  /// at the texture's top left to the one at its bottom left.
  void AddQuad(const std::array<Vec3, 4>& corners, const Color& left, const Color& right, Vec2 across = {0, 1});
  /// Puts the indices that belong to no part yet into a new part. Call this at the end of every change.
  void ClosePart();
  /// The corners of all triangles, three for each.
  std::vector<Vec3> Triangles() const;

  const Sphere& bounds() const { return bounds_; }
  /// Counts the changes.
  int revision() const { return revision_; }

  std::vector<Vertex> vertices;
  std::vector<uint32_t> indices;
  std::vector<Part> parts;
  /// The large parts of a rigid mesh, divided into stretches whose triangles lie close together, so that those out of
  /// view can be left out; see Sections.h.
  std::vector<Part> sections;
  /// For each bone, the matrix from the mesh's space to the bone's, in the pose in which the figure was modelled. Empty
  /// for a rigid mesh.
  std::vector<Mat4> bindPoses;
  /// The same parts in fewer triangles, for a figure that is far away. It may have a coarser copy itself; null for most
  /// meshes.
  Ptr<Mesh> coarse;

 private:
  Sphere Around(int firstIndex) const;

  Sphere bounds_;
  int revision_ = 0;
};

/// Lets components have a mesh as a field. It always throws, because no layout can write a mesh as text.
void ReadValue(std::string_view text, Ptr<Mesh>& value);
