#include "engine/draw/Surfaces.h"

#include <epoxy/gl.h>

unsigned Surfaces::Bind(glm::ivec2 size, int samples) {
  Surface* surface = FindIf(surfaces_, [&](const Surface& one) { return one.size == size && one.samples == samples; });
  if (!surface) Allocate(*(surface = &surfaces_.emplace_back(Surface{size, samples})));
  surface->isUsed = true;
  glBindFramebuffer(GL_FRAMEBUFFER, surface->frame);
  glViewport(0, 0, size.x, size.y);
  return surface->frame;
}

void Surfaces::Allocate(Surface& surface) {
  GLint most = 0;
  glGetIntegerv(GL_MAX_SAMPLES, &most);
  int samples = surface.samples > 1 ? std::min(surface.samples, most) : 0;
  glGenFramebuffers(1, &surface.frame);
  glBindFramebuffer(GL_FRAMEBUFFER, surface.frame);
  glGenRenderbuffers(2, surface.buffers.data());
  auto attach = [&](GLuint buffer, GLenum format, GLenum place) {
    glBindRenderbuffer(GL_RENDERBUFFER, buffer);
    glRenderbufferStorageMultisample(GL_RENDERBUFFER, samples, format, surface.size.x, surface.size.y);
    glFramebufferRenderbuffer(GL_FRAMEBUFFER, place, GL_RENDERBUFFER, buffer);
  };
  attach(surface.buffers[0], GL_RGBA8, GL_COLOR_ATTACHMENT0);
  attach(surface.buffers[1], GL_DEPTH24_STENCIL8, GL_DEPTH_STENCIL_ATTACHMENT);
}

void Surfaces::FreeUnused() {
  std::erase_if(surfaces_, [](const Surface& surface) {
    if (surface.isUsed) return false;
    glDeleteFramebuffers(1, &surface.frame);
    glDeleteRenderbuffers(2, surface.buffers.data());
    return true;
  });
  for (Surface& surface : surfaces_) surface.isUsed = false;
}
