/*
 * Copies a finished scene into the bound framebuffer and, on the way, smooths edges, blurs what is
 * out of focus and adds contrast. The constructor links two variants of one shader, so that a
 * picture without blur does not pay for it. `Print` picks the variant by the style, hands the
 * style over as uniforms and draws a single triangle; the rest happens for each pixel in the
 * shader.
 */
#include "engine/draw/ScenePrinter.h"

#include <epoxy/gl.h>

#include "engine/draw/ShaderProgram.h"

namespace {

// The samples lie between about 0.31 and 0.96 of the blur's radius, whatever its size, so a wider
// blur costs no more but has larger gaps.
constexpr int kBlurSamples = 6;

/// Draws one triangle that covers the whole picture.
constexpr const char* kWholeScreenShader = R"(#version 300 es
void main() { gl_Position = vec4(gl_VertexID == 1 ? 3 : -1, gl_VertexID == 2 ? 3 : -1, 0, 1); })";

// An alpha of 1 is sharp, 0.95 is half out of focus, and 0.9 or less is fully so. The blur weighs
// each sample by this softness; the pixel itself weighs 1, so the division by `sum.a` is never by
// zero. The contrast step multiplies all three channels by one factor: at contrast 1, a brightness
// of 0.75 gives 1.225 in the middle and 0.625 in a corner.
constexpr const char* kPrintShader = R"(
precision highp float;
uniform sampler2D picture;
uniform vec2 pixel;
out vec4 color;

// The least contrast that is an edge, and the length of the longest blur along an edge, in pixels.
const float kEdge = .06, kReach = 3.;
// How often each loop runs. As uniforms they keep the compiler from unrolling the loops, which can then end early.
uniform int passes, samples;
// In pixels.
uniform float blur;
uniform float contrast, leastAlpha;

vec4 At(vec2 offset) { return textureLod(picture, (gl_FragCoord.xy + offset) * pixel, 0.); }
// Grass and dirt are equally bright, but not equally green.
float Tone(vec4 c) { return dot(c.rgb, vec3(0, 1, .4)); }

// How far a pixel is out of focus, from 0 to 1. Its alpha says so.
float Softness(vec4 c) { return clamp(10. - 10. * c.a, 0., 1.); }

void main() {
  color = At(vec2(0));
#ifdef BLURRED
  float soft = Softness(color) * blur;
#endif
  float low = Tone(color), high = low;
  // The first pass looks for an edge at the pixel's corners, each the mean of the four pixels that meet there. If there
  // is one, the second pass blurs along it.
  vec2 one = vec2(.5, -.5), two = vec2(.5);
  for (int pass = 0; pass < passes; ++pass) {
    vec4 before = At(-one), after = At(one), farBefore = At(-two), farAfter = At(two);
    if (pass == 0) {
#ifdef BLURRED
      // A pixel that is out of focus is blurred below, unless it lies at the edge of something sharper.
      if (soft > 0. && max(max(before.a, after.a), max(farBefore.a, farAfter.a)) < color.a + .02) break;
      soft = 0.;
#endif
      float a = Tone(farBefore), b = Tone(after), c = Tone(before), d = Tone(farAfter);
      low = min(low, min(min(a, b), min(c, d))), high = max(high, max(max(a, b), max(c, d)));
      if (high - low < kEdge) break;
      vec2 along = vec2(a + b - c - d, b + d - a - c);
      // An edge that is almost level or upright looks like stairs with long steps, so the blur along it is longer.
      along *= min(kReach / max(length(along), .0001), 1. / max(4. * min(abs(along.x), abs(along.y)), .0001));
      one = along * .17, two = along * .5;
    } else {
      vec4 near = .5 * (before + after), far = .5 * near + .25 * (farBefore + farAfter);
      float found = Tone(far);
      // If the wider sample has reached something beyond the edge, the nearer one counts.
      color = found < low || found > high ? near : far;
    }
  }

#ifdef BLURRED
  // Only pixels that are out of focus count, so that what is sharp does not smear into the background.
  vec4 sum = vec4(color.rgb, 1);
  vec2 way = vec2(.7);
  for (int i = 0; i < samples; ++i) {
    if (soft <= 0.) break;
    // The samples lie on a spiral: each is turned by a golden angle from the one before.
    way = vec2(-.7374 * way.x - .6755 * way.y, .6755 * way.x - .7374 * way.y);
    vec4 found = At(way * soft * sqrt((float(i) + .6) / float(samples)));
    sum += vec4(found.rgb, 1) * Softness(found);
  }
  color.rgb = sum.rgb / sum.a;
#endif

  // Adds contrast and darkens the corners, but keeps the hue.
  float light = dot(color.rgb, vec3(.3, .6, .1));
  vec2 off = gl_FragCoord.xy * pixel - .5;
  color.rgb *= 1. + contrast * (light * (3. - 2. * light) - .9 - 1.2 * dot(off, off));
  color.a = max(color.a, leastAlpha);
})";

}  // namespace

ScenePrinter::ScenePrinter() {
  for (bool isBlurred : {false, true}) {
    // The version must be the first line of a shader, so the define goes after it and
    // `kPrintShader` has no version of its own.
    std::string options = std::string("#version 300 es\n") + (isBlurred ? "#define BLURRED\n" : "");
    programs_[isBlurred] = LinkShaders(kWholeScreenShader, options + kPrintShader);
  }
}

void ScenePrinter::Print(unsigned picture, glm::ivec2 size, const PrintStyle& style) {
  unsigned program = programs_[style.blur > 0];
  auto uniform = [&](const char* name) { return glGetUniformLocation(program, name); };
  glActiveTexture(GL_TEXTURE0);
  // `picture` keeps its default of 0, which means this unit. The shader reads between pixels to
  // average them, so the texture needs linear filtering. A sampler object left on the unit would
  // override that; `SceneRenderer::Draw` unbinds its own when it ends.
  glBindTexture(GL_TEXTURE_2D, picture);
  glUseProgram(program);
  glUniform2f(uniform("pixel"), 1.f / size.x, 1.f / size.y);
  glUniform1i(uniform("passes"), style.hasSmoothEdges ? 2 : 0);
  glUniform1i(uniform("samples"), kBlurSamples);
  // From a part of the height to pixels: 0.01 of 1080 rows is 10.8.
  glUniform1f(uniform("blur"), style.blur * size.y);
  // True becomes 1, which lifts every alpha to opaque; false becomes 0 and leaves it alone.
  glUniform1f(uniform("leastAlpha"), style.isOpaque);
  glUniform1f(uniform("contrast"), style.contrast);
  // The copy replaces what was there, so alpha must not mix it in.
  glDisable(GL_BLEND);
  glBindVertexArray(0);
  // The shader makes the corners (-1, -1), (3, -1) and (-1, 3) from the vertex number, so no
  // buffer is needed. The depth and stencil tests stay as the caller left them.
  glDrawArrays(GL_TRIANGLES, 0, 3);
}
