#include "engine/draw/GpuTextures.h"

#include <epoxy/gl.h>

#include "engine/draw/Texture.h"

unsigned GpuTextures::Bind(const Texture& texture) {
  GLuint& name = names_[texture.weak_from_this()];
  bool isNew = !name;
  if (isNew) glGenTextures(1, &name);
  glBindTexture(GL_TEXTURE_2D, name);
  if (!isNew) return name;

  // A damaged picture is logged once, and stays invisible.
  Pixels pixels{{1, 1}, {0, 0, 0, 0}};
  Guarded(texture.name(), [&] { pixels = texture.Unpack(); });
  glTexParameteri(GL_TEXTURE_2D, GL_TEXTURE_MIN_FILTER, GL_LINEAR_MIPMAP_LINEAR);
  glTexParameteri(GL_TEXTURE_2D, GL_TEXTURE_WRAP_S, GL_CLAMP_TO_EDGE);
  glTexParameteri(GL_TEXTURE_2D, GL_TEXTURE_WRAP_T, GL_CLAMP_TO_EDGE);
  glTexImage2D(GL_TEXTURE_2D, 0, GL_RGBA8, pixels.size.x, pixels.size.y, 0, GL_RGBA, GL_UNSIGNED_BYTE,
               pixels.bytes.data());
  glGenerateMipmap(GL_TEXTURE_2D);
  return name;
}

void GpuTextures::CopyInto(const Texture& texture) {
  GLuint frame = 0;
  glGenFramebuffers(1, &frame);
  glBindFramebuffer(GL_DRAW_FRAMEBUFFER, frame);
  glActiveTexture(GL_TEXTURE0);
  glFramebufferTexture2D(GL_DRAW_FRAMEBUFFER, GL_COLOR_ATTACHMENT0, GL_TEXTURE_2D, Bind(texture), 0);
  // A framebuffer's rows count from the bottom, a texture's from the top.
  glm::ivec2 size = texture.size();
  glBlitFramebuffer(0, 0, size.x, size.y, 0, size.y, size.x, 0, GL_COLOR_BUFFER_BIT, GL_NEAREST);
  glDeleteFramebuffers(1, &frame);
  glGenerateMipmap(GL_TEXTURE_2D);
}

void GpuTextures::FreeUnused() {
  std::erase_if(names_, [](const auto& entry) {
    if (entry.first.expired()) glDeleteTextures(1, &entry.second);
    return entry.first.expired();
  });
}
