/*
 * Finds the working copy and writes the tools' files there, or below `writesTo` if that is set.
 * Content is written to disk first and then handed to the running program.
 */
#include "devtools/frame/Checkout.h"

#include <charconv>

#include "engine/services/Files.h"
#include "engine/services/Resources.h"

namespace {

std::string PathOf(std::string_view file) {
  return Files::Combine(Checkout::writesTo.empty() ? Checkout::Sources() : Checkout::writesTo, file);
}

}  // namespace

std::string Checkout::Sources() {
  // Climbs from the program's folder until `devtools/layouts` is found: from `/work/build/bin` it
  // may stop at `/work`. Without a match it ends at the root.
  std::filesystem::path top = Files::ProgramFolder();
  while (top.has_relative_path() && !Files::Exists(top / "devtools/layouts")) top = top.parent_path();
  return top;
}

std::string Checkout::ExportFolder(std::string_view tool) {
  std::string folder = PathOf(Format("[ExportFiles]/[{0}]", tool));
  Files::CreateFolder(folder);
  return folder;
}

bool Checkout::SaveContent(const std::string& file, const std::string& text) {
  // After a failed write there is no override, so the program does not use text that the disk
  // lacks.
  if (!Files::Write(Files::Combine(PathOf("content"), file), text)) return false;
  Resources::Override(file, text);
  return true;
}

bool Checkout::SaveTable(std::string_view name, const std::string& text) {
  return Files::IsPlainName(name) && SaveContent(Format("TBL/{0}.csv", name), text);
}

std::string Checkout::NumberText(float value) {
  char digits[24];
  // `to_chars` ignores the locale, so the decimal point stays a point. 0.000015 gives "1.5e-05",
  // which `ToUpper` turns into "1.5E-05".
  auto [end, error] = std::to_chars(digits, std::end(digits), value, std::chars_format::general, 7);
  return ToUpper({digits, end});
}
