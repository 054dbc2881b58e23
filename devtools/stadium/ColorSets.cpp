/*
 * Collects, filters and looks up the colours of a stadium's materials, and converts them to and
 * from text. An entry is identified by the names of its part and material and holds one colour
 * each for day, sunset and night. Both text formats build on `LineOf`, and `ReadColorSet` depends
 * on the order of its cells.
 */
#include "devtools/stadium/ColorSets.h"

#include "engine/draw/MeshRenderer.h"
#include "engine/scene/Object.h"

namespace {

/// The colour of a material can be changed if its name contains one of these.
constexpr std::string_view kColourable =
    "_texture_01 _texture_02 _etc_01 _etc_02 _sky_tree_ _alpha_ _commercial_01 _display_01 _distance_ _GLR_ _ground_01 "
    "_ground_02 _ground_H _ground_logo _Lightray_ _mound_01 _plate_01 _Post_obj_01 common_lightray_01 _water_01 "
    "_tree_01 common_light_01 common_lightRAY common_tree_01 DUGOUT_AWAY DUGOUT_HOME FLAG_AWAY FLAG_HOME FLAG_KOREA "
    "FLAG_QSL FLAG_DHUZ commercial_01 commercial_02 slide_c_01 staff_01 QSL_commercial_01";

// `CheckOldColor` compares these as whole names, unlike the fragments above, so "FLAG_HOME_01"
// needs its own entry beside "FLAG_HOME".
constexpr std::string_view kDressedByTheMatch =
    "slide_c_01 DUGOUT_AWAY DUGOUT_HOME ground_logo_01 FLAG_AWAY_01 FLAG_HOME_01 FLAG_QSL_01 FLAG_QSL_02 FLAG_QSL_03 "
    "FLAG_QSL_04 FLAG_AWAY FLAG_HOME FLAG_KOREA FLAG_DHUZ_01 staff_01 commercial_01 commercial_02";

bool IsColourable(std::string_view material) {
  return std::ranges::any_of(Words(kColourable), [&](std::string_view part) { return HasText(material, part); });
}

bool CheckDuplicateMaterial(const BlendColors& listColor, std::string_view szGo, std::string_view szMtrl) {
  return FindIf(listColor, [&](const BlendColor& one) { return one.szGo == szGo && one.szMtrl == szMtrl; });
}

// "grass_l" and "grass_m" both give "grass"; other names stay as they are. The result points into
// the argument, which must outlive it.
std::string_view WithoutQuality(std::string_view material) {
  return material.ends_with("_l") || material.ends_with("_m") ? material.substr(0, material.size() - 2) : material;
}

// Gives 14 cells: two names and three colours of four channels. A channel of 0.5 becomes 128; the
// clamp keeps one of 1.2 from becoming 306, which does not fit a byte.
std::string LineOf(const BlendColor& entry) {
  std::string line = entry.szGo + "," + entry.szMtrl;
  for (const Color& color : {entry.day, entry.sunset, entry.night}) {
    for (float part : {color.r, color.g, color.b, color.a}) {
      line += Format(",{0}", std::lround(std::clamp(part, 0.f, 1.f) * 255));
    }
  }
  return line;
}

}  // namespace

void GetSearchColor(Object& stadium, BlendColors& colors) {
  for (const Ref<MeshRenderer>& part : stadium.GetAllInChildren<MeshRenderer>()) {
    const std::string& name = part->object().name;
    for (const Ptr<Material>& mtrl : part->materials) {
      // Entries already in the list win, and parts of the same name share one entry for the same
      // material. A new entry starts with the same colour for all three times of day.
      if (!mtrl || !IsColourable(mtrl->name) || CheckDuplicateMaterial(colors, name, mtrl->name)) continue;
      colors.push_back({name, mtrl->name, mtrl->color(), mtrl->color(), mtrl->color()});
    }
  }
}

void CheckColorObject(Object& stadium, BlendColors& colors) {
  std::erase_if(colors, [&](const BlendColor& one) { return !stadium.Find(one.szGo); });
}

void CheckOldColor(BlendColors& colors) {
  std::erase_if(colors, [](const BlendColor& one) { return Contains(Words(kDressedByTheMatch), one.szMtrl); });
}

// The part must match exactly, and the first match wins, even if a later one has the very same
// quality. The pointer leads into `list` and holds only until that changes.
const BlendColor* GetColorData2Name(const BlendColors& list, std::string_view name, std::string_view mtrlname) {
  return FindIf(list, [&](const BlendColor& one) {
    return one.szGo == name && WithoutQuality(one.szMtrl) == WithoutQuality(mtrlname);
  });
}

// Each set starts with three lines, for the stadium, the quality and the number of entries; a set
// without colours still has them.
std::string ColorTableText(std::span<const StadiumColor> sets) {
  std::string text;
  for (const StadiumColor& set : sets) {
    text += Format("{0}\n{1}\n{2}\n", set.stadiumID, ToInt(set.graphic), set.colorData.size());
    for (const BlendColor& entry : set.colorData) text += LineOf(entry) + "\n";
  }
  return text;
}

// Ends each line with a comma, which leaves the first 14 cells where `ReadColorSet` looks for
// them.
std::string ColorSetText(const BlendColors& colors) {
  std::string text = Format("{0}\n", colors.size());
  for (const BlendColor& entry : colors) text += LineOf(entry) + ",\n";
  return text;
}

BlendColors ReadColorSet(std::string_view text) {
  std::vector<std::string> lines = Split(text, '\n');
  BlendColors colors;
  // The first line says how many lines to read; any after those are ignored.
  for (int line = 1, count = ParseInt(Split(At(lines, 0), ',')[0]); line <= count; ++line) {
    std::vector<std::string> cells = Split(At(lines, line), ',');
    auto byte = [&](int at) { return static_cast<uint8_t>(std::clamp(ParseInt(At(cells, at)), 0, 255)); };
    auto color = [&](int at) { return Color::Bytes(byte(at), byte(at + 1), byte(at + 2), byte(at + 3)); };
    // The names are cells 0 and 1; day takes cells 2 to 5, sunset 6 to 9, and night 10 to 13.
    colors.push_back({At(cells, 0), At(cells, 1), color(2), color(6), color(10)});
  }
  return colors;
}
