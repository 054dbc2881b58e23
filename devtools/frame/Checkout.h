#pragma once

/// The files of the working copy that the tools read and write.
namespace Checkout {

/// The folder that holds `content/` and `devtools/`.
std::string Sources();
/// The folder to which the tools write; a test sets another one.
inline std::string writesTo;

/// The folder for a tool's exports, such as "[ExportFiles]/[Hitpos]" for "Hitpos"; created if necessary.
std::string ExportFolder(std::string_view tool);
/// Writes a file below `content/`; if that fails, the old one stays. The next load of this path gets the new text.
bool SaveContent(const std::string& file, const std::string& text);
/// Does the same with `TBL/<name>.csv`.
bool SaveTable(std::string_view name, const std::string& text);

/// Writes a number with up to seven digits, like "0.6", "230" or "1.5E-05", as all files of the tools do.
std::string NumberText(float value);

}  // namespace Checkout
