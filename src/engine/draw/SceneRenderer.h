#pragma once

#include "engine/draw/SceneList.h"

class GpuTextures;

/// Paints scene lists with OpenGL ES 3, in the context that is current when it is made.
class SceneRenderer {
 public:
  explicit SceneRenderer(GpuTextures& textures);
  SceneRenderer(const SceneRenderer&) = delete;

  /// Clears and fills the bound framebuffer.
  void Draw(const SceneList& list, const SceneCamera& camera);
  void FreeUnused();
  bool isInSoftware() const { return isInSoftware_; }

 private:
  struct GpuMesh {
    unsigned vertexArray = 0;
    std::array<unsigned, 2> buffers{};
    int revision = -1;
  };
  /// A uniform that a material fills.
  struct Property {
    std::string name;
    int location;
    unsigned type;
    /// For a texture: the uniform that gets its scale and offset.
    int placement;
  };
  struct Program {
    /// 0 when the shader is missing or damaged.
    unsigned name = 0;
    std::vector<Property> properties;
    /// The number of the last drawing in which it was given the camera and the light.
    int drawing = 0;
  };

  /// One of the lights by which everything casts a shadow.
  struct ShadowLight {
    Vec3 from;
    float strength;
  };

  void UploadMatrices(const SceneList& list);
  static std::vector<ShadowLight> ShadowLights(const SceneList& list);
  void Draw(const SceneBatch& batch, const SceneList& list);
  void CastShadows(const Program& program, const std::function<void()>& draw) const;
  Program& ProgramFor(const SceneBatch& batch);
  static Program Compile(const std::string& shader, const std::string& options);
  static void SetScene(unsigned program, const SceneList& list);
  void SetMaterial(const Program& program, const Material& material);
  void Bind(const Mesh& mesh);

  GpuTextures& textures_;
  const bool isInSoftware_, hasAnisotropy_;
  std::map<std::weak_ptr<const Mesh>, GpuMesh, std::owner_less<>> meshes_;
  /// Keyed by the shader's name, whether bones bend the mesh, and whether its material is a cutout.
  std::map<std::tuple<std::string, bool, bool>, Program> programs_;
  unsigned matrices_ = 0, instances_ = 0, white_ = 0;
  std::vector<ShadowLight> shadowLights_;
  /// One for clamped textures, and one for tiled ones.
  std::array<unsigned, 2> samplers_{};
  int drawing_ = 0;
  /// False while it draws into a camera's own texture, whose alpha says what is see-through.
  bool isOnScreen_ = true;
};
