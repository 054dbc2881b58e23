/*
 * Keeps a pool of framebuffers, each for one size and number of samples. Bind reuses one that
 * matches or allocates it, and marks it as used. FreeUnused deletes those without a mark and
 * clears the other marks, so a surface lasts only while it is bound between one such call and the
 * next.
 */
#include "engine/draw/Surfaces.h"

#include <epoxy/gl.h>

namespace {

unsigned NewPicture(glm::ivec2 size) {
  GLuint name = 0;
  glGenTextures(1, &name);
  glBindTexture(GL_TEXTURE_2D, name);
  for (GLenum filter : {GL_TEXTURE_MIN_FILTER, GL_TEXTURE_MAG_FILTER}) {
    glTexParameteri(GL_TEXTURE_2D, filter, GL_LINEAR);
  }
  for (GLenum axis : {GL_TEXTURE_WRAP_S, GL_TEXTURE_WRAP_T}) glTexParameteri(GL_TEXTURE_2D, axis, GL_CLAMP_TO_EDGE);
  glTexImage2D(GL_TEXTURE_2D, 0, GL_RGBA8, size.x, size.y, 0, GL_RGBA, GL_UNSIGNED_BYTE, nullptr);
  return name;
}

}  // namespace

Surfaces::Bound Surfaces::Bind(glm::ivec2 size, int samples) {
  Surface* surface = FindIf(surfaces_, [&](const Surface& one) { return one.size == size && one.samples == samples; });
  if (!surface) Allocate(*(surface = &surfaces_.emplace_back(Surface{size, samples})));
  surface->isUsed = true;
  glBindFramebuffer(GL_FRAMEBUFFER, surface->frame);
  glViewport(0, 0, size.x, size.y);
  return {surface->frame, surface->picture};
}

void Surfaces::Allocate(Surface& surface) {
  GLint most = 0;
  glGetIntegerv(GL_MAX_SAMPLES, &most);
  // Zero samples means plain storage. If 8 are asked for and the driver allows 4, this gives 4,
  // but the surface stays listed under 8, so that the same request finds it again.
  int samples = surface.samples > 1 ? std::min(surface.samples, most) : 0;
  glGenFramebuffers(1, &surface.frame);
  glBindFramebuffer(GL_FRAMEBUFFER, surface.frame);
  glGenRenderbuffers(2, surface.buffers.data());
  auto attach = [&](GLuint buffer, GLenum format, GLenum place) {
    glBindRenderbuffer(GL_RENDERBUFFER, buffer);
    glRenderbufferStorageMultisample(GL_RENDERBUFFER, samples, format, surface.size.x, surface.size.y);
    glFramebufferRenderbuffer(GL_FRAMEBUFFER, place, GL_RENDERBUFFER, buffer);
  };
  if (samples > 0) {
    attach(surface.buffers[0], GL_RGBA8, GL_COLOR_ATTACHMENT0);
  } else {
    surface.picture = NewPicture(surface.size);
    glFramebufferTexture2D(GL_FRAMEBUFFER, GL_COLOR_ATTACHMENT0, GL_TEXTURE_2D, surface.picture, 0);
  }
  attach(surface.buffers[1], GL_DEPTH24_STENCIL8, GL_DEPTH_STENCIL_ATTACHMENT);
}

void Surfaces::FreeUnused() {
  std::erase_if(surfaces_, [](const Surface& surface) {
    if (surface.isUsed) return false;
    glDeleteFramebuffers(1, &surface.frame);
    glDeleteRenderbuffers(2, surface.buffers.data());
    // With several samples there is no picture, and OpenGL ignores the name 0.
    glDeleteTextures(1, &surface.picture);
    return true;
  });
  for (Surface& surface : surfaces_) surface.isUsed = false;
}
