/*
 * Describes the loaded stadium as one line of comma-separated cells: its parts, their materials,
 * and the values and textures of each material. `StadiumOptionLine` gathers the parts,
 * `MaterialCells` handles one part, and `ExportMaterialProperty` one material, with paths from
 * `StadiumMaterialTBL` and property names from `ShaderTBL`. Each list follows its own count, so a
 * count must always match what comes after it.
 */
#include "devtools/stadium/OptionExport.h"

#include "devtools/frame/Checkout.h"
#include "engine/draw/MeshRenderer.h"
#include "engine/draw/Texture.h"
#include "match/stadium/StadiumManager.h"
#include "match/stadium/tables/ShaderTBL.h"
#include "match/stadium/tables/StadiumMaterialTBL.h"

namespace {

StadiumMaterialType Name2MaterialType(std::string_view name) {
  using enum StadiumMaterialType;
  // The sky is tested first, so a name with both words counts as a sky.
  return HasText(name, "SkyBox") ? skybox : HasText(name, "common") ? common : stadiumOnly;
}

/// The name of a material in the table. A sky that only one stadium has is exported under the name of the common one.
std::string CheckExportName(const std::string& name, const std::string& initial) {
  constexpr std::array kSkies{"0_0", "0_1", "0_2", "1_0", "1_1", "1_2"};
  bool isOwnSky =
      name.starts_with(initial) && std::ranges::any_of(kSkies, [&](auto sky) { return HasText(name, sky); });
  // With the initial "AB", the name "AB_0_1" becomes "SkyBox_0_1"; "AB_wall" fits no sky and
  // stays.
  return isOwnSky ? "SkyBox" + name.substr(initial.size()) : name;
}

/// Empty if the material has no row in the table.
std::string GetMaterialPathExport(const std::string& name, const std::string& shader, const StadiumManager& manager) {
  // A row fits if its name occurs anywhere in the material's name and the shader is the same. The
  // first such row wins, so the order of the table matters.
  auto* row = StadiumMaterialTBL::FindRow(
      [&](const StadiumMaterialData& one) { return HasText(name, one.name) && one.shader == shader; });
  if (!row) return "";
  if (row->type != StadiumMaterialType::stadiumOnly) return row->materialPath + name;
  // For a material of one stadium the path is a pattern with places for the stadium and the
  // material; for the others it is a plain prefix.
  return Format(row->materialPath, manager.GetStadiumName(), name);
}

std::string Cells(std::initializer_list<float> numbers) {
  std::string cells;
  for (float number : numbers) cells += Checkout::NumberText(number) + ",";
  return cells;
}

// The name is converted first, because the table is searched by the exported name. Without a path
// or a known shader there is no result.
std::optional<std::string> ExportMaterialProperty(const Material& material, const StadiumManager& manager) {
  std::string name = CheckExportName(material.name, manager.stadiumData->szInitial);
  std::string path = GetMaterialPathExport(name, material.shader, manager);
  const ShaderData* shader = ShaderTBL::Find(material.shader);
  if (path.empty() || !shader) return {};

  std::string cells = Format("{0},{1},{2},", path, material.shader, shader->valueCount);
  for (int i = 0; i < shader->valueCount; ++i) cells += Cells({material.GetFloat(At(shader->valueName, i))});
  bool isSkyBox = Name2MaterialType(name) == StadiumMaterialType::skybox;
  // A sky is written with no textures, whatever its shader lists.
  int nTextureCnt = isSkyBox ? 0 : shader->textureCount;
  cells += Format("{0},", nTextureCnt);
  for (int i = 0; i < nTextureCnt; ++i) {
    const std::string& property = At(shader->textureName, i);
    Ptr<Texture> texture = material.GetTexture(property);
    // The count is already written, so a missing texture cannot just be skipped; the whole
    // material is given up.
    if (!texture) return {};
    // Only the first texture carries the colour. The others get four zeros, so that each texture
    // takes nine cells: colour, tiling, offset and name.
    Color color = i == 0 ? material.GetColor(shader->textureColorName) : Color{0, 0, 0, 0};
    Vec2 tiling = material.GetTextureScale(property), offset = material.GetTextureOffset(property);
    cells +=
        Cells({color.r, color.g, color.b, color.a, tiling.x, tiling.y, offset.x, offset.y}) + texture->name() + ",";
  }
  return cells;
}

std::string MaterialCells(const Object& part, const StadiumManager& manager) {
  Ref<MeshRenderer> renderer = part.Get<MeshRenderer>();
  if (!renderer) return "0,";
  std::string cells = Format("{0},", renderer->materials.size());
  for (const Ptr<Material>& material : renderer->materials) {
    std::optional<std::string> described = material ? ExportMaterialProperty(*material, manager) : std::nullopt;
    // Drops what was gathered so far: if the second of three materials fails, the part gets "0,"
    // rather than a count of 3 with one description.
    if (!described) return "0,";
    cells += *described;
  }
  return cells;
}

}  // namespace

std::string StadiumOptionLine(const StadiumManager& manager, GameSetting::GrapicQuality level) {
  std::vector<Object*> parts;
  for (Object* child : manager.stadium->children()) {
    if (HasText(child->name, "Display_3DUI") || HasText(child->name, "Time_3DUI")) continue;
    // A child without children is a part itself; otherwise its direct children stand for it. One
    // bare child and one with two children make three parts.
    if (child->children().empty()) parts.push_back(child);
    std::ranges::copy(child->children(), std::back_inserter(parts));
  }
  std::string line = Format("{0},{1},{2},", manager.stadiumData->uID, ToInt(level), parts.size());
  for (Object* part : parts) line += part->name + "," + MaterialCells(*part, manager);
  return line + "\n";
}
