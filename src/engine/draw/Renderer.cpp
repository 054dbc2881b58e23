/*
 * Puts a frame together in layers. Cameras with a target are filmed first and copied into their
 * textures, then the main camera is filmed into the framebuffer that was bound at the start, and
 * the widgets are painted on top. With no camera running, `DrawMenu` paints the widgets alone and
 * may skip the frame. `widgets_` and `sceneList_` are refilled for one picture after another, so
 * each has to be used up before its next `Build`.
 */
#include "engine/draw/Renderer.h"

#include <epoxy/gl.h>

#include "engine/draw/GlyphCache.h"
#include "engine/draw/SceneCamera.h"
#include "engine/draw/ShaderProgram.h"
#include "engine/ui/Screen.h"
#include "engine/ui/WorldPanel.h"

namespace {

// Vertices 0 to 3 become the corners (0,0), (1,0), (0,1) and (1,1). An edge that isn't soft gets
// the constant 1, so it never fades; a soft one gets its distance in pixels. For the mipmap, 400
// by 100 texels on 100 by 50 pixels have densities 4 and 2, so the level is log2(2) - 0.3 = 0.7,
// and samples stay 1 texel inside the border.
constexpr const char* kVertexShader = R"(#version 300 es
uniform vec2 screen;
layout(location = 0) in vec2 origin;
layout(location = 1) in vec4 sides;
layout(location = 2) in vec4 source;
layout(location = 3) in vec4 topColor;
layout(location = 4) in vec4 bottomColor;
layout(location = 5) in vec2 alphaAndKind;
layout(location = 6) in vec4 softEdges;
out vec2 corner, texel;
out vec4 tint, fromEdges;
flat out vec4 limits;
flat out float level, isGlyph;

void main() {
  corner = vec2(gl_VertexID & 1, gl_VertexID >> 1);
  gl_Position = vec4((origin + sides.xy * corner.x + sides.zw * corner.y) / screen * 2.0 - 1.0, 0, 1);
  texel = mix(source.xy, source.zw, corner);
  tint = mix(bottomColor, topColor, corner.y);
  tint = vec4(tint.rgb, 1) * tint.a * alphaAndKind.x;
  isGlyph = alphaAndKind.y;
  vec2 size = vec2(length(sides.xy), length(sides.zw));
  fromEdges = mix(vec4(1), vec4(corner, 1.0 - corner) * size.xyxy, softEdges);

  // The axis on which the picture is shrunk less decides on the mipmap. Samples keep away from the picture's border, so
  // that its neighbours in the atlas don't show.
  vec2 span = abs(source.zw - source.xy);
  vec2 density = span / max(size, 0.001);
  level = max(log2(max(min(density.x, density.y), 0.001)) - 0.3, 0.0);
  vec2 inset = min(vec2(0.5 * exp2(ceil(level))), span * 0.5);
  limits = vec4(min(source.xy, source.zw) + inset, max(source.xy, source.zw) - inset);
})";

constexpr const char* kFragmentShader = R"(#version 300 es
precision highp float;
uniform sampler2D picture, glyphs;
uniform mat3 channels;
uniform float covers, sweep;
in vec2 corner, texel;
in vec4 tint, fromEdges;
flat in vec4 limits;
flat in float level, isGlyph;
out vec4 color;

void main() {
  if (isGlyph > 0.5) {
    color = tint * textureLod(glyphs, texel / vec2(textureSize(glyphs, 0)), 0.0).r;
    return;
  }
  vec4 found = textureLod(picture, min(max(texel, limits.xy), limits.zw) / vec2(textureSize(picture, 0)), level);
  color = tint * vec4(channels * found.rgb, found.a * covers);
  vec2 inside = min(min(fromEdges.xy, fromEdges.zw), 1.0);
  color *= inside.x * inside.y;
  if (sweep < 1.0) {
    float turn = fract(atan((corner.x - 0.5) * sign(sweep), corner.y - 0.5) / 6.2831853);
    color *= step(turn, abs(sweep));
  }
})";

// An entry's place in the array is its location in the vertex shader, so both must keep the same
// order. Some entries read neighbouring fields of `Quad` as one attribute, so the order of its
// fields matters, too. Bytes arrive as 0 to 1.
void DescribeQuads() {
  struct Attribute {
    int count;
    GLenum type;
    size_t offset;
  };
  constexpr Attribute attributes[] = {
      {2, GL_FLOAT, offsetof(Quad, origin)},
      {4, GL_FLOAT, offsetof(Quad, right)},
      {4, GL_FLOAT, offsetof(Quad, source)},
      {4, GL_UNSIGNED_BYTE, offsetof(Quad, topColor)},
      {4, GL_UNSIGNED_BYTE, offsetof(Quad, bottomColor)},
      {2, GL_FLOAT, offsetof(Quad, alpha)},
      {4, GL_UNSIGNED_BYTE, offsetof(Quad, softEdges)},
  };
  GLuint location = 0;
  for (auto [count, type, offset] : attributes) {
    glEnableVertexAttribArray(location);
    glVertexAttribPointer(location, count, type, type != GL_FLOAT, sizeof(Quad), reinterpret_cast<void*>(offset));
    // Moves on once for each instance, so the four corners share one `Quad`.
    glVertexAttribDivisor(location++, 1);
  }
}

/// How far the strongest blur reaches, as a part of the picture's height.
constexpr float kMostBlur = 0.007f;
/// Given to `Surfaces::Bind` in place of a number of samples: asks for a second surface of the same size, for the
/// finished picture of the scene.
constexpr int kPrint = 0;

void Cut(const Rect& part) { glScissor(part.min.x, part.min.y, part.size().x, part.size().y); }

// The scissor, where enabled, limits this as well. `DrawMenu` uses that to clear only a part;
// elsewhere it has to be off.
void Clear(const Color& color) {
  glClearColor(color.r, color.g, color.b, color.a);
  glClear(GL_COLOR_BUFFER_BIT);
}

}  // namespace

Renderer::Renderer() : program_(LinkShaders(kVertexShader, kFragmentShader)) {
  glUseProgram(program_);
  glUniform1i(glGetUniformLocation(program_, "glyphs"), 1);
  glGenVertexArrays(1, &vertexArray_);
  glBindVertexArray(vertexArray_);
  glGenBuffers(1, &buffer_);
  // The attribute pointers refer to the buffer that is bound when they are set, so it must be
  // bound before `DescribeQuads`.
  glBindBuffer(GL_ARRAY_BUFFER, buffer_);
  DescribeQuads();
}

bool Renderer::Draw(bool isBlank) {
  textures_.FreeUnused();
  surfaces_.FreeUnused();
  scene_.FreeUnused();
  panels_.FreeUnused();
  if (SceneCamera::Running().empty()) return DrawMenu(isBlank);
  menu_.reset();
  GLint screen = 0;
  // Filming binds other framebuffers, so the caller's is noted here. In `Capture` it is an
  // offscreen one.
  glGetIntegerv(GL_DRAW_FRAMEBUFFER_BINDING, &screen);
  for (SceneCamera* camera : SceneCamera::Running()) {
    if (!camera->target) continue;
    // The finished picture needs a surface of its own, because the printer reads the one that the
    // scene was drawn into while it writes this one.
    Film(*camera, surfaces_.Bind(camera->pixelSize(), kPrint).frame);
    textures_.CopyInto(*camera->target);
  }
  Ref<SceneCamera> camera = SceneCamera::Main();
  if (camera) Film(*camera, screen);

  // Has to come after all filming, because `Film` fills the same list with the widgets of panels.
  widgets_.Build();
  glBindFramebuffer(GL_FRAMEBUFFER, screen);
  if (!camera) Clear(widgets_.background().WithAlpha(1));
  PaintWidgets({Vec2(0), widgets_.pixelSize()});
  return true;
}

bool Renderer::DrawMenu(bool isBlank) {
  widgets_.Build();
  glm::ivec2 size = widgets_.pixelSize();
  Color background = widgets_.background().WithAlpha(1);
  bool isNew = isBlank || !menu_ || menu_->size != size || menu_->background != background;
  if (isNew) menu_ = {size, background, {}};
  // `Replace` must run even if everything is painted anyway, since it also notes the widgets for
  // the next comparison. A change that lies wholly off the screen doesn't count.
  Rect changed = menu_->widgets.Replace(widgets_.batches()), all{Vec2(0), size};
  if (!isNew && changed.Intersection(all).isEmpty()) return false;
  // Only a driver that draws in software keeps the last frame in the window's framebuffer.
  Rect part = isNew || !scene_.isInSoftware() ? all : changed.Intersection(all);
  glEnable(GL_SCISSOR_TEST);
  Cut(part);
  Clear(background);
  PaintWidgets(part);
  return true;
}

void Renderer::Film(const SceneCamera& camera, unsigned frame) {
  sceneList_.Build(camera);
  // Panels come before the scene, which shows their pictures. One whose widgets are the same as
  // before keeps its picture.
  for (WorldPanel* panel : sceneList_.panels) {
    widgets_.Build(panel->object(), panel->pixelsPerUnit);
    if (!panels_.Replace(*panel->picture(), widgets_.batches())) continue;
    surfaces_.Bind(widgets_.pixelSize());
    Clear({0, 0, 0, 0});
    PaintWidgets({Vec2(0), widgets_.pixelSize()});
    textures_.CopyInto(*panel->picture());
  }

  glm::ivec2 size = camera.pixelSize();
  // In software, one sample for each pixel is drawn instead of several, and the printer smooths
  // the edges afterwards.
  bool isSmoothedAfter = camera.samples > 1 && scene_.isInSoftware();
  Surfaces::Bound drawn = surfaces_.Bind(size, isSmoothedAfter ? 1 : camera.samples);
  scene_.Draw(sceneList_, camera);
  // A surface with several samples has no picture to read from, so it is first resolved into a
  // plain one. OpenGL ES wants both rectangles equal for that.
  if (!drawn.picture) {
    GLuint sampled = drawn.frame;
    drawn = surfaces_.Bind(size);
    glBindFramebuffer(GL_READ_FRAMEBUFFER, sampled);
    glBlitFramebuffer(0, 0, size.x, size.y, 0, 0, size.x, size.y, GL_COLOR_BUFFER_BIT, GL_NEAREST);
  }
  glBindFramebuffer(GL_FRAMEBUFFER, frame);
  PrintStyle style{.hasSmoothEdges = isSmoothedAfter, .isOpaque = !camera.target, .contrast = camera.contrast};
  // The blur grows up to a focus blur of one third. At 0.2 it is 0.6 * 0.007 = 0.0042 of the
  // height, about 4.5 pixels of 1080.
  if (!camera.target && camera.samples > 1) style.blur = kMostBlur * std::min(3 * sceneList_.focus.blur(), 1.f);
  printer_.Print(drawn.picture, size, style);
}

void Renderer::PaintWidgets(const Rect& part) {
  Vec2 size = widgets_.pixelSize();
  glViewport(0, 0, size.x, size.y);
  glUseProgram(program_);
  glBindVertexArray(vertexArray_);
  glBindBuffer(GL_ARRAY_BUFFER, buffer_);
  glUniform2f(glGetUniformLocation(program_, "screen"), size.x, size.y);
  glEnable(GL_BLEND);
  // Fits colours that are already multiplied by alpha.
  glBlendFunc(GL_ONE, GL_ONE_MINUS_SRC_ALPHA);

  glEnable(GL_SCISSOR_TEST);
  // Starts at null, so the first batch painted sets the uniforms; later ones do so only where the
  // shading changes.
  const Shading* shading = nullptr;
  for (const Batch& batch : widgets_.batches()) {
    if (batch.bounds.Intersection(part).isEmpty()) continue;
    glActiveTexture(GL_TEXTURE0);
    if (batch.paint.texture) textures_.Bind(*batch.paint.texture);
    if (batch.paint.glyphs) Bind(*batch.paint.glyphs);
    if (!shading || *shading != batch.paint.shading) Apply(*(shading = &batch.paint.shading));
    Cut(batch.clip.Intersection(part));
    glBufferData(GL_ARRAY_BUFFER, batch.quads.size() * sizeof(Quad), batch.quads.data(), GL_STREAM_DRAW);
    glDrawArraysInstanced(GL_TRIANGLE_STRIP, 0, 4, batch.quads.size());
  }
  // Left on, it would also cut the clears and blits of the next picture.
  glDisable(GL_SCISSOR_TEST);
}

Pixels Renderer::Capture() {
  glm::ivec2 size = Screen::pixelSize();
  GLuint frame = 0, surface = 0;
  glGenRenderbuffers(1, &surface);
  glBindRenderbuffer(GL_RENDERBUFFER, surface);
  glRenderbufferStorage(GL_RENDERBUFFER, GL_RGBA8, size.x, size.y);
  glGenFramebuffers(1, &frame);
  glBindFramebuffer(GL_FRAMEBUFFER, frame);
  glFramebufferRenderbuffer(GL_FRAMEBUFFER, GL_COLOR_ATTACHMENT0, GL_RENDERBUFFER, surface);
  Draw(true);

  size_t rowLength = static_cast<size_t>(size.x) * 4;
  Pixels pixels{size, std::vector<uint8_t>(rowLength * size.y)};
  for (int y = 0; y < size.y; ++y) {
    // OpenGL counts rows from the bottom, and `Pixels` gets the top one first: for a height of
    // 1080, y = 0 reads row 1079.
    glReadPixels(0, size.y - 1 - y, size.x, 1, GL_RGBA, GL_UNSIGNED_BYTE, &pixels.bytes[y * rowLength]);
  }
  glDeleteFramebuffers(1, &frame);
  glDeleteRenderbuffers(1, &surface);
  return pixels;
}

void Renderer::Bind(const GlyphPage& page) {
  glActiveTexture(GL_TEXTURE1);
  UploadedPage& uploaded = pages_[&page];
  if (!uploaded.name) glGenTextures(1, &uploaded.name);
  glBindTexture(GL_TEXTURE_2D, uploaded.name);
  // Stores the new revision and compares the old one, so an unchanged page is only bound, not
  // uploaded again.
  if (std::exchange(uploaded.revision, page.revision) == page.revision) return;
  // The default filter wants mipmaps, which this texture lacks; without this line it would be
  // incomplete and sample as black.
  glTexParameteri(GL_TEXTURE_2D, GL_TEXTURE_MIN_FILTER, GL_LINEAR);
  glTexParameteri(GL_TEXTURE_2D, GL_TEXTURE_WRAP_S, GL_CLAMP_TO_EDGE);
  glTexParameteri(GL_TEXTURE_2D, GL_TEXTURE_WRAP_T, GL_CLAMP_TO_EDGE);
  glTexImage2D(GL_TEXTURE_2D, 0, GL_R8, page.kSide, page.kSide, 0, GL_RED, GL_UNSIGNED_BYTE, page.coverage.data());
}

// Sets uniforms of the current program, so `PaintWidgets` selects it first. Column i is the colour
// that stands for the picture's channel i: a texel (0.5, 0, 1) becomes half the first colour plus
// the third. Without such colours, the identity leaves the texel as it is.
void Renderer::Apply(const Shading& shading) {
  glm::mat3 channels(1);
  for (int i = 0; shading.channelColors && i < 3; ++i) {
    const Color& color = (*shading.channelColors)[i];
    channels[i] = {color.r, color.g, color.b};
  }
  glUniformMatrix3fv(glGetUniformLocation(program_, "channels"), 1, GL_FALSE, &channels[0].x);
  glUniform1f(glGetUniformLocation(program_, "covers"), shading.glows ? 0 : 1);
  glUniform1f(glGetUniformLocation(program_, "sweep"), shading.sweep);
}
