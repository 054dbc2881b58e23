#pragma once

#include "engine/services/Files.h"

/// The checkout from which this test program was built.
inline std::filesystem::path Repository() {
  std::filesystem::path top = Files::ProgramFolder();
  while (top.has_relative_path() && !Files::Exists(top / "src/main.cpp")) top = top.parent_path();
  return top;
}

/// Returns the text of every file below `src/`, by its path from there.
inline std::map<std::string, std::string> Sources() {
  std::map<std::string, std::string> sources;
  std::filesystem::path src = Repository() / "src";
  for (const auto& entry : std::filesystem::recursive_directory_iterator(src)) {
    if (entry.is_regular_file()) sources[entry.path().lexically_relative(src)] = *Files::Read(entry.path());
  }
  return sources;
}
