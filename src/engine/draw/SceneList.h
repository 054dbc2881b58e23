#pragma once

#include "engine/draw/DirectionalLight.h"
#include "engine/draw/Mesh.h"

class Material;
class SceneCamera;
class WorldPanel;

/// What a thing is drawn as, in the order of drawing. Solid things come first, because they hide much of the rest;
/// `Flat` is the ground.
enum class ScenePass { Solid, Flat, Distant, Shadow, SeeThrough };

/// One draw call: a stretch of a mesh's indices, once for each instance.
struct SceneBatch {
  ScenePass pass;
  const Mesh* mesh;
  int firstIndex, indexCount;
  /// Null for a shadow.
  const Material* material;
  /// For each instance, where its matrices begin.
  std::vector<int> instances;
};

/// What the camera has in focus: the figure that fills most of the view.
struct Focus {
  /// The part of the view's height that a metre fills at the figure's distance.
  float metreInView = 0;
  float distance = 0;

  /// From 0 to 1: how blurred the far background is. It is most blurred when a long lens shows somebody from close up.
  float blur() const { return glm::smoothstep(0.12f, 0.3f, metreInView); }
};

/// All that a camera sees, gathered into few draw calls without touching the graphics card.
class SceneList {
 public:
  static constexpr int kWholeMesh = -1;

  void Build(const SceneCamera& camera);
  const std::vector<SceneBatch>& batches() const { return batches_; }
  /// The top three rows of each matrix.
  const std::vector<glm::mat3x4>& matrices() const { return matrices_; }
  int triangleCount() const;

  // The component that is drawing calls these.

  bool Sees(const Sphere& sphere) const;
  /// The part of the view's height that the sphere fills.
  float SizeInView(const Sphere& sphere) const;
  /// Each matrix is worked out once a frame.
  const Mat4& WorldMatrix(const Object& object);
  /// Returns the matrix's index; those of a mesh's bones must follow each other.
  int AddMatrix(const Mat4& matrix);
  void Add(const Mesh& mesh, int part, const Material& material, int firstMatrix, Vec3 center);
  /// Adds a mesh whose vertices are points of the world.
  void AddInWorld(const Mesh& mesh, const Material& material);
  void AddShadow(const Mesh& mesh, int firstPart, int lastPart, int firstMatrix);
  /// Offers a figure for the focus: the farther it is from the middle of the view, the larger it must be to win.
  void FocusOn(Vec3 figure);

  Mat4 viewProjection{1};
  Vec3 eye{0}, right{0}, up{0}, toSun{0};
  Lighting lighting;
  Focus focus;
  /// The panels in view, whose pictures must be painted first.
  std::vector<WorldPanel*> panels;

 private:
  struct Item {
    ScenePass pass;
    int order;
    float nearness;
    const Mesh* mesh;
    int firstIndex, indexCount;
    const Material* material;
    int firstMatrix;
  };

  /// The stretches of a large part that the camera may see, as few as possible.
  std::vector<Mesh::Part> InView(const Mesh& mesh, const Mesh::Part& part, int firstMatrix) const;
  void Gather();

  std::vector<Item> items_;
  std::vector<SceneBatch> batches_;
  std::vector<glm::mat3x4> matrices_;
  std::unordered_map<const Object*, Mat4> worldMatrices_;
  /// The planes that bound the view on the left, on the right, below and above; they face inwards.
  std::array<Vec4, 4> sides_;
  float viewHeight_ = 1;
};
