#pragma once

#include "engine/draw/Drawable.h"
#include "engine/draw/Material.h"
#include "engine/draw/Mesh.h"

/// Shows a mesh: at its object, or, when the mesh is skinned, wherever its bones are.
class MeshRenderer : public Drawable {
 public:
  void Describe(Fields& f) override;
  void Draw(SceneList& list) override;

  /// The object's own material in this slot. The first call replaces the shared material by a copy, so that changing it
  /// changes no other object. Null for an empty or missing slot.
  Ptr<Material> OwnMaterial(int slot = 0);

  Ptr<Mesh> mesh;
  /// One for each part of the mesh; a part whose material is empty isn't drawn. Any additional material draws the whole
  /// mesh once more.
  std::vector<Ptr<Material>> materials;
  /// One for each bind pose of the mesh. Where one is empty, its part of the mesh stays with this object.
  std::vector<Ref<Object>> bones;
  bool castsShadow = false;
  /// A coarse part that is never seen, and casts the shadow in place of the others; -1 for none.
  int shadowPart = -1;
  /// Enlarges a rigid mesh, so that it never fills less of the view's height than this share; 0 for none.
  float leastSize = 0;

 private:
  void DrawRigid(SceneList& list);
  void DrawSkinned(SceneList& list);
  Mat4 BoneMatrix(SceneList& list, int bone) const;
  const Mesh& MeshFor(float metreInView) const;
  void AddParts(SceneList& list, int firstMatrix, const Sphere& bounds, bool isSeen) const;

  /// The copies that `OwnMaterial` has made.
  std::vector<std::weak_ptr<Material>> own_;
};
