#include "engine/draw/SceneRenderer.h"

#include <epoxy/gl.h>
#include <malloc.h>

#include "engine/draw/GpuTextures.h"
#include "engine/draw/Material.h"
#include "engine/draw/SceneCamera.h"
#include "engine/draw/ShaderProgram.h"
#include "engine/services/Resources.h"

namespace {

// Shader/Vertex.glsl uses the same numbers.
constexpr int kMatricesInRow = 256, kInstanceAttribute = 6;
/// The texture unit for the matrices; a material's textures take the units below it.
constexpr int kMatrixUnit = 4;
/// The directions towards the floodlights. The shadow from each of them is `kFloodlightShadow` times as dark as the
/// sun's.
constexpr Vec3 kFloodlights[] = {{0.66f, 1, 0.42f}, {-0.42f, 1, 0.66f}, {-0.66f, 1, -0.42f}, {0.42f, 1, -0.66f}};
constexpr float kFloodlightShadow = 0.45f;
/// The highest `order` of the flat materials on the ground. Everything that stands on the ground hides even this layer.
constexpr int kTopLayer = 5;
/// After this many triangles, a driver that draws in software is told to paint them. It does so on other threads, while
/// this one prepares the next triangles.
constexpr int kTrianglesAtOnce = 15000;

std::string ShaderText(const std::string& name) {
  std::optional<std::string> text = Resources::BuiltIn().Read("Shader/" + name + ".glsl");
  if (!text) throw GameError(Format("the shader \"{0}\" is missing", name));
  return *text;
}

GLuint NewPlainTexture() {
  GLuint name = 0;
  glGenTextures(1, &name);
  glBindTexture(GL_TEXTURE_2D, name);
  glTexParameteri(GL_TEXTURE_2D, GL_TEXTURE_MIN_FILTER, GL_NEAREST);
  glTexParameteri(GL_TEXTURE_2D, GL_TEXTURE_MAG_FILTER, GL_NEAREST);
  return name;
}

void DescribeVertices() {
  using Vertex = Mesh::Vertex;
  GLuint location = 0;
  auto describe = [&](int count, GLenum type, bool isFraction, size_t offset) {
    glEnableVertexAttribArray(location);
    glVertexAttribPointer(location++, count, type, isFraction, sizeof(Vertex), reinterpret_cast<void*>(offset));
  };
  describe(3, GL_FLOAT, false, offsetof(Vertex, position));
  describe(3, GL_FLOAT, false, offsetof(Vertex, normal));
  describe(2, GL_FLOAT, false, offsetof(Vertex, uv));
  describe(4, GL_UNSIGNED_BYTE, true, offsetof(Vertex, color));
  describe(4, GL_UNSIGNED_BYTE, false, offsetof(Vertex, bones));
  describe(4, GL_FLOAT, false, offsetof(Vertex, weights));
}

bool IsInSoftware() {
  std::string_view driver = reinterpret_cast<const char*>(glGetString(GL_RENDERER));
  return driver.find("llvmpipe") != driver.npos;
}

/// A driver that draws in software takes and frees many megabytes for each frame. If they went back to the system, the
/// next frame would take five times as long.
void KeepFreedMemory() {
#ifdef __GLIBC__
  constexpr int kLargestBlock = 32 << 20, kKept = 1 << 30;
  mallopt(M_MMAP_THRESHOLD, kLargestBlock);
  mallopt(M_TRIM_THRESHOLD, kKept);
#endif
}

void Enable(GLenum feature, bool isOn) { isOn ? glEnable(feature) : glDisable(feature); }

void SetState(const SceneBatch& batch, bool isOnScreen) {
  bool isShadow = batch.pass == ScenePass::Shadow, isClear = isShadow || batch.material->isSeeThrough();
  Enable(GL_BLEND, isClear);
  GLenum kept = !isShadow && batch.material->blend == Blend::Add ? GL_ONE : GL_ONE_MINUS_SRC_ALPHA;
  // The alpha of the finished picture says how far each point is out of focus. So something see-through on the ball
  // park, such as a stain, keeps the value of the surface behind it.
  bool isPaint = isOnScreen && !isShadow && (batch.material->shader == "Park" || batch.material->shader == "Sky");
  glBlendFuncSeparate(GL_ONE, kept, isPaint ? GL_ZERO : GL_ONE, isPaint ? GL_ONE : kept);
  Enable(GL_SAMPLE_ALPHA_TO_COVERAGE, !isShadow && batch.material->blend == Blend::Cutout);
  glDepthMask(!isClear);
  // Something see-through often lies on a surface, such as lettering on a shirt. It is moved a little towards the
  // camera, so that the surface does not hide it.
  int depth = batch.pass == ScenePass::Flat ? kTopLayer + 1 - batch.material->order : -isClear;
  Enable(GL_POLYGON_OFFSET_FILL, depth != 0);
  glPolygonOffset(depth, 4 * depth);
  Enable(GL_STENCIL_TEST, isShadow);
}

GLint Uniform(GLuint program, const char* name) { return glGetUniformLocation(program, name); }

}  // namespace

SceneRenderer::SceneRenderer(GpuTextures& textures)
    : textures_(textures),
      isInSoftware_(IsInSoftware()),
      // A driver that draws in software offers anisotropic filtering, too, but then a frame takes twenty times as long.
      hasAnisotropy_(!isInSoftware_ && epoxy_has_gl_extension("GL_EXT_texture_filter_anisotropic")) {
  if (isInSoftware_) KeepFreedMemory();
  matrices_ = NewPlainTexture();
  white_ = NewPlainTexture();
  const uint32_t white = 0xFFFFFFFF;
  glTexImage2D(GL_TEXTURE_2D, 0, GL_RGBA8, 1, 1, 0, GL_RGBA, GL_UNSIGNED_BYTE, &white);
  glGenBuffers(1, &instances_);
  glGenSamplers(2, samplers_.data());
  for (bool isTiled : {false, true}) {
    // In software a second lookup for each pixel of the ground takes a tenth of the frame.
    bool isSimple = isInSoftware_ && isTiled;
    glSamplerParameteri(samplers_[isTiled], GL_TEXTURE_MIN_FILTER,
                        isSimple ? GL_LINEAR_MIPMAP_NEAREST : GL_LINEAR_MIPMAP_LINEAR);
    for (GLenum axis : {GL_TEXTURE_WRAP_S, GL_TEXTURE_WRAP_T}) {
      glSamplerParameteri(samplers_[isTiled], axis, isTiled ? GL_REPEAT : GL_CLAMP_TO_EDGE);
    }
  }
}

void SceneRenderer::Draw(const SceneList& list, const SceneCamera& camera) {
  ++drawing_;
  isOnScreen_ = !camera.target;
  if (hasAnisotropy_) glSamplerParameterf(samplers_[1], GL_TEXTURE_MAX_ANISOTROPY_EXT, std::max(camera.anisotropy, 1));
  const Color& back = camera.background;
  glClearColor(back.r * back.a, back.g * back.a, back.b * back.a, back.a);
  glClear(GL_COLOR_BUFFER_BIT | GL_DEPTH_BUFFER_BIT | GL_STENCIL_BUFFER_BIT);
  glEnable(GL_DEPTH_TEST);
  glDepthFunc(GL_LEQUAL);
  glStencilOp(GL_KEEP, GL_KEEP, GL_REPLACE);
  UploadMatrices(list);
  shadowLights_ = ShadowLights(list);

  int waiting = 0;
  for (const SceneBatch& batch : list.batches()) {
    Draw(batch, list);
    waiting += batch.indexCount / 3 * Count(batch.instances);
    if (isInSoftware_ && waiting > kTrianglesAtOnce) glFlush(), waiting = 0;
  }

  glDepthMask(GL_TRUE);
  for (GLenum feature : {GL_DEPTH_TEST, GL_STENCIL_TEST, GL_POLYGON_OFFSET_FILL, GL_SAMPLE_ALPHA_TO_COVERAGE}) {
    glDisable(feature);
  }
  glStencilMask(0xFF);
  for (int unit = 0; unit < kMatrixUnit; ++unit) glBindSampler(unit, 0);
}

void SceneRenderer::UploadMatrices(const SceneList& list) {
  std::vector<glm::mat3x4> matrices = list.matrices();
  int rows = Count(matrices) / kMatricesInRow + 1;
  matrices.resize(rows * kMatricesInRow);
  glActiveTexture(GL_TEXTURE0 + kMatrixUnit);
  glBindTexture(GL_TEXTURE_2D, matrices_);
  glTexImage2D(GL_TEXTURE_2D, 0, GL_RGBA32F, kMatricesInRow * 3, rows, 0, GL_RGBA, GL_FLOAT, matrices.data());
}

std::vector<SceneRenderer::ShadowLight> SceneRenderer::ShadowLights(const SceneList& list) {
  float strength = list.lighting.shadowStrength, floodlights = list.lighting.floodlights;
  std::vector<ShadowLight> lights;
  if (floodlights < 1) lights.push_back({list.toSun, strength * (1 - floodlights)});
  if (floodlights > 0) {
    for (Vec3 from : kFloodlights) lights.push_back({Normalized(from), strength * floodlights * kFloodlightShadow});
  }
  return lights;
}

void SceneRenderer::CastShadows(const Program& program, const std::function<void()>& draw) const {
  for (int i = 0; i < Count(shadowLights_); ++i) {
    const auto& [from, strength] = shadowLights_[i];
    // Each light's shadows darken a pixel once, however many overlap.
    glStencilMask(1 << i);
    glStencilFunc(GL_NOTEQUAL, 1 << i, 1 << i);
    glUniform3f(Uniform(program.name, "shadowLight"), from.x, from.y, from.z);
    glUniform1f(Uniform(program.name, "shadowStrength"), strength);
    draw();
  }
}

void SceneRenderer::Draw(const SceneBatch& batch, const SceneList& list) {
  Program& program = ProgramFor(batch);
  if (!program.name) return;
  glUseProgram(program.name);
  if (std::exchange(program.drawing, drawing_) != drawing_) SetScene(program.name, list);
  if (batch.material) SetMaterial(program, *batch.material);
  SetState(batch, isOnScreen_);
  glUniform1f(Uniform(program.name, "isSolid"), batch.material && !batch.material->isSeeThrough());
  Bind(*batch.mesh);
  glBindBuffer(GL_ARRAY_BUFFER, instances_);
  glBufferData(GL_ARRAY_BUFFER, batch.instances.size() * sizeof(int), batch.instances.data(), GL_STREAM_DRAW);
  auto draw = [&] {
    glDrawElementsInstanced(GL_TRIANGLES, batch.indexCount, GL_UNSIGNED_INT,
                            reinterpret_cast<void*>(batch.firstIndex * sizeof(uint32_t)), batch.instances.size());
  };
  batch.pass == ScenePass::Shadow ? CastShadows(program, draw) : draw();
}

SceneRenderer::Program& SceneRenderer::ProgramFor(const SceneBatch& batch) {
  std::string shader = batch.material ? batch.material->shader : "Shadow";
  bool isSkinned = !batch.mesh->bindPoses.empty(), isCutout = batch.material && batch.material->blend == Blend::Cutout;
  auto [place, isNew] = programs_.try_emplace({shader, isSkinned, isCutout});
  if (isNew) {
    std::string options = std::string("#version 300 es\n") + (isSkinned ? "#define SKINNED\n" : "") +
                          (isCutout ? "#define CUTOUT\n" : "") + (isInSoftware_ ? "" : "#define MULTISAMPLED\n") +
                          (batch.material ? "" : "#define SHADOW\n");
    Guarded("Shader/" + shader, [&, &program = place->second] { program = Compile(shader, options); });
  }
  return place->second;
}

SceneRenderer::Program SceneRenderer::Compile(const std::string& shader, const std::string& options) {
  std::string shape = Resources::BuiltIn().Read("Shader/" + shader + ".shape.glsl").value_or("void Shape() {}");
  std::string common = options + ShaderText("Light");
  Program program{
      LinkShaders(common + ShaderText("Vertex") + shape, common + ShaderText("Fragment") + ShaderText(shader))};
  glUseProgram(program.name);
  glUniform1i(Uniform(program.name, "matrices"), kMatrixUnit);
  GLint count = 0;
  glGetProgramiv(program.name, GL_ACTIVE_UNIFORMS, &count);
  for (int i = 0, unit = 0; i < count; ++i) {
    std::array<char, 64> letters{};
    GLint size = 0;
    GLenum type = 0;
    glGetActiveUniform(program.name, i, letters.size(), nullptr, &size, &type, letters.data());
    std::string name = letters.data();
    if (!name.starts_with('_') || name.ends_with("_ST")) continue;
    GLint location = Uniform(program.name, name.c_str());
    program.properties.push_back({name, location, type, Uniform(program.name, (name + "_ST").c_str())});
    if (type == GL_SAMPLER_2D) glUniform1i(location, unit++);
  }
  return program;
}

void SceneRenderer::SetScene(unsigned program, const SceneList& list) {
  auto set = [&](const char* name, Vec3 v) { glUniform3f(Uniform(program, name), v.x, v.y, v.z); };
  // The shaders add up light in squared colour values, and take the root of the sum.
  auto light = [](const Color& c) { return Vec3(c.r * c.r, c.g * c.g, c.b * c.b); };
  const Lighting& lighting = list.lighting;
  glUniformMatrix4fv(Uniform(program, "viewProjection"), 1, GL_FALSE, &list.viewProjection[0].x);
  set("eye", list.eye);
  set("toSun", list.toSun);
  set("sunLight", light(lighting.color) * lighting.intensity);
  set("skyLight", light(lighting.skyColor));
  set("equatorLight", light(lighting.equatorColor));
  set("groundLight", light(lighting.groundColor));
  set("hillTop", lighting.hillTop);
  glUniform2fv(Uniform(program, "hillRadii"), 1, &lighting.hillRadii.x);
  glUniform1f(Uniform(program, "roofHeight"), lighting.roofHeight);
  glUniform2f(Uniform(program, "lens"), list.focus.blur(), list.focus.distance);
  glUniform1f(Uniform(program, "floodlights"), lighting.floodlights);
}

void SceneRenderer::SetMaterial(const Program& program, const Material& material) {
  int unit = 0;
  for (const auto& [name, location, type, placement] : program.properties) {
    if (type != GL_SAMPLER_2D) {
      Vec4 value = material.GetVector(name);
      type == GL_FLOAT ? glUniform1f(location, value.x) : glUniform4fv(location, 1, &value.x);
      continue;
    }
    glActiveTexture(GL_TEXTURE0 + unit);
    glBindSampler(unit++, samplers_[material.tiled]);
    if (Ptr<Texture> texture = material.GetTexture(name)) {
      textures_.Bind(*texture);
    } else {
      glBindTexture(GL_TEXTURE_2D, white_);
    }
    // The offset in a material is measured from the bottom of the texture, the coordinates in a mesh from its top.
    Vec2 scale = material.GetTextureScale(name), offset = material.GetTextureOffset(name);
    glUniform4f(placement, scale.x, scale.y, offset.x, 1 - scale.y - offset.y);
  }
}

void SceneRenderer::Bind(const Mesh& mesh) {
  GpuMesh& uploaded = meshes_[mesh.weak_from_this()];
  bool isNew = !uploaded.vertexArray;
  if (isNew) {
    glGenVertexArrays(1, &uploaded.vertexArray);
    glGenBuffers(2, uploaded.buffers.data());
  }
  glBindVertexArray(uploaded.vertexArray);
  if (std::exchange(uploaded.revision, mesh.revision()) == mesh.revision()) return;

  GLenum use = isNew ? GL_STATIC_DRAW : GL_STREAM_DRAW;
  glBindBuffer(GL_ELEMENT_ARRAY_BUFFER, uploaded.buffers[0]);
  glBufferData(GL_ELEMENT_ARRAY_BUFFER, mesh.indices.size() * sizeof(uint32_t), mesh.indices.data(), use);
  glBindBuffer(GL_ARRAY_BUFFER, uploaded.buffers[1]);
  glBufferData(GL_ARRAY_BUFFER, mesh.vertices.size() * sizeof(Mesh::Vertex), mesh.vertices.data(), use);
  if (!isNew) return;
  DescribeVertices();
  glBindBuffer(GL_ARRAY_BUFFER, instances_);
  glEnableVertexAttribArray(kInstanceAttribute);
  glVertexAttribIPointer(kInstanceAttribute, 1, GL_INT, 0, nullptr);
  glVertexAttribDivisor(kInstanceAttribute, 1);
}

void SceneRenderer::FreeUnused() {
  std::erase_if(meshes_, [](const auto& entry) {
    if (!entry.first.expired()) return false;
    glDeleteVertexArrays(1, &entry.second.vertexArray);
    glDeleteBuffers(2, entry.second.buffers.data());
    return true;
  });
}
