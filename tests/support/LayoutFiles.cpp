#include "tests/support/LayoutFiles.h"

#include "engine/services/Resources.h"

std::vector<std::string> LayoutFiles() {
  std::vector<std::string> layouts;
  for (const std::string& file : Resources::BuiltIn().List("")) {
    if (!file.ends_with(".xml")) continue;
    std::string text = *Resources::BuiltIn().Read(file);
    if (!HasText(text, "</Styles>") && !HasText(text, "</Clip>")) layouts.push_back(file.substr(0, file.size() - 4));
  }
  return layouts;
}
