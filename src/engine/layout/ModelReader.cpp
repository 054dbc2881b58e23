/*
 * Turns a binary glTF file into a tree of objects. The constructor parses the bytes and reads the
 * materials; Read then makes the objects and, when all of them exist, adds meshes, colliders and
 * components. This order matters because a skin may name any node of the tree as a bone. Numbers
 * in the file's buffers pass through Values, which checks their range and turns them into floats.
 * Points, normals, rotations and bind poses are mirrored on the way, so a new kind of spatial data
 * needs the same treatment.
 */
#include "engine/layout/ModelReader.h"

#include <tiny_gltf.h>

#include "engine/draw/Coarse.h"
#include "engine/draw/DrawList.h"
#include "engine/draw/MeshRenderer.h"
#include "engine/draw/Sections.h"
#include "engine/draw/Texture.h"
#include "engine/layout/Template.h"
#include "engine/physics/Collider.h"

namespace {

// The file's space is right-handed and the game's is not: x is negated, and triangles are turned round.
Vec3 Mirrored(Vec3 point) { return {-point.x, point.y, point.z}; }

// Mirrors both the input and the output of the matrix, which negates the first row and the first
// column. The corner [0][0] would be negated twice, so the loop starts at 1.
Mat4 Mirrored(Mat4 matrix) {
  for (int i = 1; i < 4; ++i) matrix[0][i] *= -1, matrix[i][0] *= -1;
  return matrix;
}

// The given value supplies what the file leaves out: an empty list returns it unchanged, and
// numbers past the fourth are ignored.
Vec4 Numbers(const std::vector<double>& numbers, Vec4 value) {
  for (int i = 0; i < std::min(Count(numbers), 4); ++i) value[i] = numbers[i];
  return value;
}

// Writes a value as it would stand in a layout, so that the same text readers serve both formats.
std::string TextOf(const tinygltf::Value& value) {
  if (value.IsBool()) return value.Get<bool>() ? "true" : "false";
  return value.IsNumber() ? Format("{0}", value.GetNumberAsDouble()) : value.Get<std::string>();
}

/// Pictures stay packed until they are drawn.
bool KeepPacked(tinygltf::Image*, int, std::string*, std::string*, int, int, const unsigned char*, int, void*) {
  // True tells the parser that the picture is dealt with. ReadTexture fetches the packed bytes
  // later.
  return true;
}

class GltfReader {
 public:
  explicit GltfReader(const AssetFile& file) : file_(file) {
    tinygltf::TinyGLTF parser;
    parser.SetImageLoader(KeepPacked, nullptr);
    // A picture that isn't inside the file is loaded as a resource, so the parser must not look for it on the disk.
    parser.SetFsCallbacks({[](const std::string&, void*) { return false; },
                           [](const std::string& path, void*) { return path; }, tinygltf::ReadWholeFile});
    std::string error, warning;
    auto* bytes = reinterpret_cast<const unsigned char*>(file.bytes.data());
    if (!parser.LoadBinaryFromMemory(&model_, &error, &warning, bytes, file.bytes.size())) {
      // Keeps the first line of the parser's message. Without a line break, find returns npos and
      // the whole message stays.
      throw GameError(
          Format("the model is damaged: {0}", TrimView(std::string_view(error).substr(0, error.find('\n')))));
    }
    // One place for each node, under the node's index. A place stays null if Build doesn't reach
    // its node.
    objects_.resize(model_.nodes.size());
    textures_.resize(model_.images.size());
    for (const tinygltf::Material& material : model_.materials) materials_.push_back(ReadMaterial(material));
  }

  Ref<Object> Read(const Ref<Object>& holder) {
    // A file that names no default scene has -1 here and gets scene 0. Only the first root node of
    // the scene is read.
    Ref<Object> root = Build(At(At(model_.scenes, std::max(model_.defaultScene, 0)).nodes, 0), holder);
    // A second pass, because Bind looks up bones in `objects_` and a bone may come later in the
    // tree than the mesh it moves.
    for (size_t i = 0; i < objects_.size(); ++i) {
      if (objects_[i]) Equip(*objects_[i], model_.nodes[i]);
    }
    return root;
  }

 private:
  Ref<Object> Build(int index, const Ref<Object>& parent) {
    const tinygltf::Node& node = At(model_.nodes, index);
    // Also stops the recursion when the nodes' child lists form a loop.
    if (objects_[index]) throw GameError(Format("the node '{0}' has two parents", node.name));
    Ref<Object> object = objects_[index] = Object::Create(node.name, parent);
    Vec4 turn = Numbers(node.rotation, {0, 0, 0, 1});
    object->localPosition = Mirrored(Vec3(Numbers(node.translation, Vec4(0))));
    // glTF stores x, y, z, w, while this constructor takes w first. Mirroring x turns the rotation
    // round in the y and z parts and leaves x and w as they are.
    object->localRotation = Quat(turn.w, turn.x, -turn.y, -turn.z);
    object->localScale = Numbers(node.scale, Vec4(1));
    for (int child : node.children) Build(child, object);
    return object;
  }

  void Equip(Object& object, const tinygltf::Node& node) {
    if (node.extras.Has("layer")) object.layer = node.extras.Get("layer").GetNumberAsInt();
    if (node.extras.Has("active")) object.SetActive(node.extras.Get("active").Get<bool>());
    // The key alone makes the mesh a collider, whatever its value, and the node then gets no
    // renderer.
    if (node.mesh >= 0 && node.extras.Has("collider")) {
      object.Add<Collider>()->SetTriangles(ReadMesh(At(model_.meshes, node.mesh))->Triangles());
    } else if (node.mesh >= 0) {
      AddRenderer(object, node);
    }
    if (!node.extras.Has("components")) return;
    const tinygltf::Value& components = node.extras.Get("components");
    for (const std::string& name : components.Keys()) AddComponent(object, name, components.Get(name));
  }

  // The keys of `values` are field names. Fields set before an error keep their values, but
  // ReadModel discards the whole tree then.
  static void AddComponent(Object& object, const std::string& name, const tinygltf::Value& values) {
    const Registration* known = Registration::Find(Registration::Kind::Class, name);
    if (!known) throw GameError(Format("no component class is registered as '{0}'", name));
    Fields described;
    object.GetOrAdd(known->maker)->Describe(described);
    for (const std::string& key : values.Keys()) {
      // Only a field whose type can be read from text counts as found, so one without a reader
      // gives the same error as an unknown name.
      auto* field = FindIf(described.fields, [&](auto& one) { return one.name == key && one.type->read; });
      if (!field) throw GameError(Format("{0} has no field '{1}'", name, key));
      field->type->read(field->address, TextOf(values.Get(key)));
    }
  }

  void AddRenderer(Object& object, const tinygltf::Node& node) {
    const tinygltf::Mesh& mesh = At(model_.meshes, node.mesh);
    Ref<MeshRenderer> renderer = object.Add<MeshRenderer>();
    renderer->mesh = ReadMesh(mesh);
    // ReadMesh closes one part for each primitive in the same order, so the material at an index
    // belongs to the part at that index.
    for (const tinygltf::Primitive& primitive : mesh.primitives) {
      renderer->materials.push_back(primitive.material < 0 ? MakePtr<Material>() : At(materials_, primitive.material));
    }
    node.skin >= 0 ? Bind(*renderer, At(model_.skins, node.skin)) : DivideIntoSections(*renderer->mesh);
    // Skinned meshes cast shadows and others don't, unless the extra value below says otherwise.
    renderer->castsShadow = node.skin >= 0;
    if (node.extras.Has("castsShadow")) ReadValue(TextOf(node.extras.Get("castsShadow")), renderer->castsShadow);
    if (node.extras.Has("shadowPart")) renderer->shadowPart = node.extras.Get("shadowPart").GetNumberAsInt();
  }

  /// Keeps only the bones that move a vertex. A cap, for example, then needs one bone's matrix in each frame instead of
  /// the matrices of the whole skeleton.
  void Bind(MeshRenderer& renderer, const tinygltf::Skin& skin) {
    std::vector<float> poses = Values(skin.inverseBindMatrices, 16, skin.joints.size());
    // Maps a joint of the skin to its place in `renderer.bones`; -1 means that no vertex has
    // needed it yet. If the vertices use joint 17 first and then joint 5, these get places 0 and
    // 1, and the other joints get none.
    std::vector<int> places(skin.joints.size(), -1);
    for (Mesh::Vertex& vertex : renderer.mesh->vertices) {
      for (int i = 0; i < 4; ++i) {
        // An influence without weight is left at bone 0, so the joint number that the file has
        // there is neither looked up nor kept.
        int joint = std::exchange(vertex.bones[i], 0);
        if (!(vertex.weights[i] > 0)) continue;
        if (At(places, joint) < 0) {
          places[joint] = Count(renderer.bones);
          renderer.bones.push_back(At(objects_, skin.joints[joint]));
          Mat4 pose;
          std::memcpy(&pose[0].x, &poses[joint * 16], sizeof pose);
          // Added together with the bone, so that a bone and its pose share one index.
          renderer.mesh->bindPoses.push_back(Mirrored(pose));
        }
        vertex.bones[i] = places[joint];
      }
    }
    AddCoarse(*renderer.mesh);
  }

  Ptr<Mesh> ReadMesh(const tinygltf::Mesh& source) {
    auto mesh = MakePtr<Mesh>();
    for (const tinygltf::Primitive& primitive : source.primitives) {
      // Each primitive counts its vertices from 0, but the mesh has one common list. After 100
      // earlier vertices, index 5 becomes 105.
      size_t first = mesh->vertices.size();
      ReadVertices(primitive, mesh->vertices);
      // Whole triangles only: of 7 indices, 6 are read.
      size_t count = At(model_.accessors, primitive.indices).count / 3 * 3;
      std::vector<float> indices = Values(primitive.indices, 1, count);
      for (size_t i = 0; i < count; ++i) {
        // Takes the corners of each triangle backwards: for i = 3, 4, 5 it reads the indices 5, 4,
        // 3. Mirroring x alone would leave every triangle facing the wrong way.
        float index = indices[i / 3 * 3 + 2 - i % 3];
        if (index < 0 || first + index >= mesh->vertices.size()) throw GameError("a triangle lacks its vertex");
        mesh->indices.push_back(first + static_cast<uint32_t>(index));
      }
      mesh->ClosePart();
    }
    return mesh;
  }

  void ReadVertices(const tinygltf::Primitive& primitive, std::vector<Mesh::Vertex>& vertices) {
    if (!primitive.attributes.contains("POSITION")) throw GameError("a mesh has no points");
    size_t first = vertices.size(), count = At(model_.accessors, primitive.attributes.at("POSITION")).count;
    // Reads one attribute into the new vertices. A missing one leaves the vertices' own defaults.
    // The number of points sets the count for the other attributes too.
    auto read = [&](const char* name, int width, auto set) {
      auto attribute = primitive.attributes.find(name);
      if (attribute == primitive.attributes.end()) return;
      std::vector<float> values = Values(attribute->second, width, count);
      vertices.resize(first + count);
      for (size_t i = 0; i < count; ++i) set(vertices[first + i], &values[i * width]);
    };
    using Vertex = Mesh::Vertex;
    read("POSITION", 3, [](Vertex& vertex, float* v) { vertex.position = {-v[0], v[1], v[2]}; });
    read("NORMAL", 3, [](Vertex& vertex, float* v) { vertex.normal = {-v[0], v[1], v[2]}; });
    read("TEXCOORD_0", 2, [](Vertex& vertex, float* v) { vertex.uv = {v[0], v[1]}; });
    // A colour of three numbers gets alpha 1, because Values fills up with ones.
    read("COLOR_0", 4, [](Vertex& vertex, float* v) { vertex.color = PackColor({v[0], v[1], v[2], v[3]}); });
    read("JOINTS_0", 4, [](Vertex& vertex, float* v) { std::transform(v, v + 4, vertex.bones.begin(), TruncToInt); });
    read("WEIGHTS_0", 4, [](Vertex& vertex, float* v) { vertex.weights = {v[0], v[1], v[2], v[3]}; });
  }

  std::string_view Bytes(int viewIndex) const {
    const tinygltf::BufferView& view = At(model_.bufferViews, viewIndex);
    const auto& data = At(model_.buffers, view.buffer).data;
    // Subtracts instead of adding offset and length, as that sum could overflow.
    if (view.byteOffset > data.size() || view.byteLength > data.size() - view.byteOffset) {
      throw GameError("the model's data end too soon");
    }
    return {reinterpret_cast<const char*>(data.data()) + view.byteOffset, view.byteLength};
  }

  /// Reads `count` elements of `width` numbers each. If the file's elements have fewer numbers, the missing ones are 1.
  std::vector<float> Values(int accessorIndex, int width, size_t count) const {
    const tinygltf::Accessor& accessor = At(model_.accessors, accessorIndex);
    std::string_view bytes = Bytes(accessor.bufferView);
    // Removing more than there is would be undefined. An offset past the end leaves nothing, and
    // the check below then throws if any element is wanted.
    bytes.remove_prefix(std::min(accessor.byteOffset, bytes.size()));
    int stride = accessor.ByteStride(model_.bufferViews[accessor.bufferView]);
    int size = tinygltf::GetComponentSizeInBytes(accessor.componentType);
    int given = std::min(width, tinygltf::GetNumComponentsInType(accessor.type));
    // A component of more than 4 bytes wouldn't fit into `bits`. The last element needs only its
    // own bytes, not a whole stride: 3 points of 12 bytes at a stride of 32 take 2 * 32 + 12 = 76
    // bytes. Comparing `count` with the bytes first keeps the product from overflowing.
    if (stride <= 0 || size > 4 || count > bytes.size() ||
        (count > 0 && (count - 1) * stride + given * size > bytes.size())) {
      throw GameError("the model's data end too soon");
    }
    bool isFloat = accessor.componentType == TINYGLTF_COMPONENT_TYPE_FLOAT;
    // Scales the largest value of the component to 1: for one byte the unit is 1/255, so 255 gives
    // 1. The shift is done in 64 bits because 4 bytes shift by 32.
    float unit = accessor.normalized ? 1.f / ((uint64_t{1} << 8 * size) - 1) : 1;
    std::vector<float> values(count * width, 1);
    for (size_t i = 0; i < count; ++i) {
      for (int j = 0; j < given; ++j) {
        // Starts at zero because a smaller component fills only the first bytes, which are the low
        // ones on a little-endian machine.
        uint32_t bits = 0;
        std::memcpy(&bits, bytes.data() + i * stride + j * size, size);
        float value = values[i * width + j] = isFloat ? std::bit_cast<float>(bits) : bits * unit;
        if (!std::isfinite(value)) throw GameError("the model holds something that is no number");
      }
    }
    return values;
  }

  Ptr<Material> ReadMaterial(const tinygltf::Material& source) {
    auto material = MakePtr<Material>();
    material->name = source.name;
    material->blend = source.alphaMode == "MASK"    ? Blend::Cutout
                      : source.alphaMode == "BLEND" ? Blend::Alpha
                                                    : Blend::Opaque;
    const tinygltf::PbrMetallicRoughness& surface = source.pbrMetallicRoughness;
    material->SetVector(Material::kColor, Numbers(surface.baseColorFactor, Vec4(1)));
    if (surface.baseColorTexture.index >= 0)
      ReadTexture(At(model_.textures, surface.baseColorTexture.index), *material);
    // Read last, so that an extra value can replace what was set above.
    for (const std::string& key : source.extras.Keys())
      material->Read(key, TextOf(source.extras.Get(key)), file_.store);
    return material;
  }

  void ReadTexture(const tinygltf::Texture& texture, Material& material) {
    // Without a sampler, glTF repeats a texture. Only the horizontal wrap mode is looked at.
    material.tiled = texture.sampler < 0 || At(model_.samplers, texture.sampler).wrapS == TINYGLTF_TEXTURE_WRAP_REPEAT;
    const tinygltf::Image& image = At(model_.images, texture.source);
    // An outside picture is a resource, named without its extension: "walls/brick.png" is read as
    // "walls/brick".
    if (image.bufferView < 0) {
      return material.Read(Material::kMainTexture, image.uri.substr(0, image.uri.rfind('.')), file_.store);
    }
    // A reference to the picture's place, so that the first material to use the picture makes the
    // texture and later ones share it.
    Ptr<Texture>& shared = textures_[texture.source];
    if (!shared) shared = MakePtr<Texture>(file_.path + ": " + material.name, std::string(Bytes(image.bufferView)));
    material.SetMainTexture(shared);
  }

  // Only a reference, so the file must outlive the reader.
  const AssetFile& file_;
  tinygltf::Model model_;
  std::vector<Ref<Object>> objects_;
  std::vector<Ptr<Material>> materials_;
  std::vector<Ptr<Texture>> textures_;
};

}  // namespace

Ref<Object> ReadModel(const AssetFile& file) {
  // Built under a holder, so that a model that fails half-way leaves nothing behind.
  Template holder(Object::CreateTemplate("Model"));
  Ref<Object> root = GltfReader(file).Read(holder.root);
  root->is3DRoot = true;
  root->SetParent({});
  return root;
}
