#pragma once

class Texture;

/// The textures that are on the graphics card, for as long as anybody holds them.
class GpuTextures {
 public:
  /// Binds the texture to the active unit, uploading it if need be, and returns the number by which OpenGL knows it.
  unsigned Bind(const Texture& texture);
  /// Copies the framebuffer that is bound for reading into a blank texture of its size.
  void CopyInto(const Texture& texture);
  void FreeUnused();

 private:
  std::map<std::weak_ptr<const Texture>, unsigned, std::owner_less<>> names_;
};
