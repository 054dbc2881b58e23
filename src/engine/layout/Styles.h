#pragma once

/// The named colours and attribute sets of "Styles.xml".
namespace Styles {

using Attributes = Map<std::string, std::string>;

/// The attributes of a style, with those of the styles that it is based on; null when there is none of that name.
const Attributes* Find(std::string_view name);
/// Finds a colour by its name, or reads its hexadecimal digits.
std::optional<Color> FindColor(std::string_view name);

}  // namespace Styles
