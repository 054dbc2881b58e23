#include "engine/draw/Material.h"

#include "engine/draw/Missing.h"
#include "engine/draw/Texture.h"
#include "engine/layout/Xml.h"

namespace {

bool IsColor(std::string_view property) { return property.find("Color") != property.npos; }

template <class List>
auto* Named(List& list, std::string_view property) {
  return FindIf(list, [&](const auto& entry) { return entry.property == property; });
}

}  // namespace

Ptr<Material> Material::Decode(const AssetFile& file) {
  Xml xml(file.bytes);
  if (std::string_view(xml.root().name()) != "Material") xml.Fail(xml.root(), "this is no material");
  auto material = MakePtr<Material>();
  material->name = file.path.substr(file.path.rfind('/') + 1);
  for (pugi::xml_attribute one : xml.root().attributes()) material->Read(one.name(), one.value(), file.store);
  return material;
}

void Material::Read(std::string_view attribute, std::string_view text, AssetStore& store) {
  if (!attribute.starts_with('_')) {
    Fields f;
    FIELD(name), FIELD(shader), FIELD(blend), FIELD(tiled), FIELD(flat), FIELD(order);
    auto* field = FindIf(f.fields, [&](auto& one) { return one.name == attribute; });
    if (!field) throw GameError(Format("a material has no '{0}'", attribute));
    field->type->read(field->address, text);
  } else if (IsColor(attribute)) {
    Color color;
    ReadValue(text, color);
    SetColor(attribute, color);
  } else if (text.find_first_not_of("0123456789.- ") == text.npos) {
    Vec4 numbers(0);
    auto words = Words(text);
    for (int i = 0; i < std::min(Count(words), 4); ++i) numbers[i] = ParseFloat(words[i]);
    SetVector(attribute, numbers);
  } else {
    Ptr<Texture> beside = store.Load<Texture>(text);
    SetTexture(attribute, beside ? beside : LoadOrWarn<Texture>("picture", text));
  }
}

Color Material::GetColor(std::string_view property) const {
  Vec4 value = GetVector(property);
  return {value.r, value.g, value.b, value.a};
}

Vec4 Material::GetVector(std::string_view property) const {
  const Value* found = Named(values_, property);
  return found ? found->value : Vec4(IsColor(property) ? 1 : 0);
}

void Material::SetVector(std::string_view property, Vec4 value) {
  Value* found = Named(values_, property);
  (found ? *found : values_.emplace_back(Value{std::string(property)})).value = value;
}

const Material::TextureSlot& Material::SlotOf(std::string_view property) const {
  static const TextureSlot empty;
  const TextureSlot* found = Named(textures_, property);
  return found ? *found : empty;
}

Material::TextureSlot& Material::Slot(std::string_view property) {
  TextureSlot* found = Named(textures_, property);
  return found ? *found : textures_.emplace_back(TextureSlot{std::string(property)});
}

bool Material::LooksLike(const Material& other) const {
  auto looks = [](const Material& m) {
    return std::tie(m.textures_, m.values_, m.shader, m.blend, m.tiled, m.flat, m.order);
  };
  return this == &other || looks(*this) == looks(other);
}

void ReadValue(std::string_view text, Ptr<Material>& value) { value = LoadOrWarn<Material>("material", text); }
