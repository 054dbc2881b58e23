/*
 * Reads the style sheet on first use and keeps it for the rest of the run. Styles are flattened
 * while they are read: the attributes of the bases are copied in and the style's own are put on
 * top, so a lookup gives the complete set without following any bases.
 */
#include "engine/layout/Styles.h"

#include "engine/layout/Xml.h"
#include "engine/services/Resources.h"

namespace Styles {
namespace {

struct Sheet {
  static constexpr std::array extensions{".xml"};

  static Ptr<Sheet> Decode(const AssetFile& file) {
    Xml xml(file.bytes);
    auto sheet = MakePtr<Sheet>();
    for (pugi::xml_node colors : xml.root().children("Colors")) {
      for (pugi::xml_attribute color : colors.attributes()) sheet->colors.Set(color.name(), color.value());
    }
    for (pugi::xml_node element : xml.root().children("Style")) {
      Attributes style;
      // A later base overrides an earlier one. Bases must stand higher up in the text, which also
      // rules out circles.
      for (std::string_view baseName : Words(element.attribute("style").value())) {
        const Attributes* base = sheet->styles.Find(std::string(baseName));
        if (!base) xml.Fail(element, Format("no style '{0}' stands above this one", baseName));
        for (const auto& [name, value] : *base) style.Set(name, value);
      }
      for (pugi::xml_attribute attribute : element.attributes()) style.Set(attribute.name(), attribute.value());
      // Left in, `name` would rename every object that uses the style.
      style.Remove("name");
      style.Remove("style");
      sheet->styles.Add(element.attribute("name").value(), std::move(style));
    }
    return sheet;
  }

  Attributes colors;
  Map<std::string, Attributes> styles;
};

const Sheet& TheSheet() {
  // Without a sheet, lookups go to an empty one and find nothing.
  static const Ptr<Sheet> loaded = Resources::Load<Sheet>("Styles");
  static const Sheet none;
  return loaded ? *loaded : none;
}

}  // namespace

const Attributes* Find(std::string_view name) { return TheSheet().styles.Find(std::string(name)); }

std::optional<Color> FindColor(std::string_view name) {
  const std::string* digits = TheSheet().colors.Find(std::string(name));
  // A text that isn't a known name is taken as the digits themselves.
  return Color::FromHex(digits ? *digits : name);
}

}  // namespace Styles
