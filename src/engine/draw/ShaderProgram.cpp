/*
 * Builds a program from two sources and checks only whether it links, since a shader that didn't
 * compile makes linking fail as well.
 */
#include "engine/draw/ShaderProgram.h"

#include <epoxy/gl.h>

unsigned LinkShaders(const std::string& vertex, const std::string& fragment) {
  GLuint program = glCreateProgram();
  std::array<char, 512> reason{};
  for (auto [kind, source] : {std::pair(GL_VERTEX_SHADER, vertex.c_str()), {GL_FRAGMENT_SHADER, fragment.c_str()}}) {
    GLuint shader = glCreateShader(kind);
    glShaderSource(shader, 1, &source, nullptr);
    glCompileShader(shader);
    // The first log with any text is kept, so a compiler's message comes before the linker's.
    if (!reason[0]) glGetShaderInfoLog(shader, reason.size(), nullptr, reason.data());
    glAttachShader(program, shader);
    // The shader lives on while it is attached, and goes with the program.
    glDeleteShader(shader);
  }
  glLinkProgram(program);
  GLint isLinked = 0;
  glGetProgramiv(program, GL_LINK_STATUS, &isLinked);
  if (isLinked) return program;
  if (!reason[0]) glGetProgramInfoLog(program, reason.size(), nullptr, reason.data());
  glDeleteProgram(program);
  throw GameError(Format("the graphics driver refuses the shaders: {0}", reason.data()));
}
