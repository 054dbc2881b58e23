#include "engine/draw/EdgeSmoother.h"

#include <epoxy/gl.h>

#include "engine/draw/ShaderProgram.h"

namespace {

/// One triangle that covers all.
constexpr const char* kVertexShader = R"(#version 300 es
void main() { gl_Position = vec4(gl_VertexID == 1 ? 3 : -1, gl_VertexID == 2 ? 3 : -1, 0, 1); })";

constexpr const char* kFragmentShader = R"(#version 300 es
precision highp float;
uniform sampler2D picture;
uniform vec2 pixel;
out vec4 color;

// The least contrast that is an edge, and how many pixels along it are blurred at most, to either side.
const float kEdge = .06, kReach = 3.;
// 0 or 2. The compiler must not know it: a loop that it unrolls has no way out.
uniform int passes;
uniform float leastAlpha;

vec4 At(vec2 offset) { return textureLod(picture, (gl_FragCoord.xy + offset) * pixel, 0.); }
// Grass and dirt are equally bright, but not equally green.
float Tone(vec4 c) { return dot(c.rgb, vec3(0, 1, .4)); }

void main() {
  color = At(vec2(0));
  float low = Tone(color), high = low;
  // First it looks at the corners, each the mean of the four pixels that meet there, and then along the edge, if any.
  vec2 one = vec2(.5, -.5), two = vec2(.5);
  for (int pass = 0; pass < passes; ++pass) {
    vec4 before = At(-one), after = At(one), farBefore = At(-two), farAfter = At(two);
    if (pass == 0) {
      float a = Tone(farBefore), b = Tone(after), c = Tone(before), d = Tone(farAfter);
      low = min(low, min(min(a, b), min(c, d))), high = max(high, max(max(a, b), max(c, d)));
      if (high - low < kEdge) break;
      vec2 along = vec2(a + b - c - d, b + d - a - c);
      // The flatter an edge lies, the longer are its steps.
      along *= min(kReach / max(length(along), .0001), 1. / max(4. * min(abs(along.x), abs(along.y)), .0001));
      one = along * .17, two = along * .5;
    } else {
      vec4 near = .5 * (before + after), far = .5 * near + .25 * (farBefore + farAfter);
      float found = Tone(far);
      // Further out there was something else.
      color = found < low || found > high ? near : far;
    }
  }
  color.a = max(color.a, leastAlpha);
})";

}  // namespace

EdgeSmoother::EdgeSmoother() : program_(LinkShaders(kVertexShader, kFragmentShader)) {}

void EdgeSmoother::Print(unsigned picture, glm::ivec2 size, bool isSmooth, float leastAlpha) {
  glActiveTexture(GL_TEXTURE0);
  glBindTexture(GL_TEXTURE_2D, picture);
  glUseProgram(program_);
  glUniform2f(glGetUniformLocation(program_, "pixel"), 1.f / size.x, 1.f / size.y);
  glUniform1i(glGetUniformLocation(program_, "passes"), isSmooth ? 2 : 0);
  glUniform1f(glGetUniformLocation(program_, "leastAlpha"), leastAlpha);
  glDisable(GL_BLEND);
  glBindVertexArray(0);
  glDrawArrays(GL_TRIANGLES, 0, 3);
}
