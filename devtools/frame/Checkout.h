#pragma once

/// The files of the working copy that the tools read and write.
namespace Checkout {

/// The folder with `content/` and `devtools/` in it.
std::string Sources();
/// Where the tools write: the same folder, unless a test names another.
inline std::string writesTo;

/// "[ExportFiles]/[Hitpos]" for "Hitpos"; it exists.
std::string ExportFolder(std::string_view tool);
/// Writes a file below `content/`, whole or not at all; the next load of that path reads it.
bool SaveContent(const std::string& file, const std::string& text);
/// The same for `TBL/<name>.csv`.
bool SaveTable(std::string_view name, const std::string& text);

/// At most seven digits, as all the tools' files have them: "0.6", "230", "1.5E-05".
std::string NumberText(float value);

}  // namespace Checkout
