#include "tests/support/engine/Repository.h"

namespace {

/// The folders of the sources lie on floors: the engine at the bottom, the features above what they share, and the
/// programs at the top.
int FloorOf(std::string_view path) {
  constexpr std::array<std::string_view, 5> kFoundation{"engine", "app", "ui", "net", "platform"};
  constexpr int kFeatures = kFoundation.size(), kShell = kFeatures + 1, kPrograms = kShell + 1;
  std::string_view folder = path.substr(0, path.find('/'));
  if (folder == "main.cpp" || folder == "devtools") return kPrograms;
  if (folder == "shell") return kShell;
  return static_cast<int>(std::ranges::find(kFoundation, folder) - kFoundation.begin());
}

TEST(Floors, NoFileIncludesAHigherFloor) {
  std::map<std::string, std::string> sources = Sources();
  ASSERT_TRUE(sources.contains("main.cpp"));
  for (const auto& [file, text] : sources) {
    for (std::string_view line : SplitViews(text, '\n')) {
      if (!line.starts_with("#include \"")) continue;
      std::string included(SplitViews(line, '"')[1]);
      bool isOurs = sources.contains(included) || included.starts_with("devtools/");
      EXPECT_FALSE(isOurs && FloorOf(included) > FloorOf(file)) << file << " includes " << included;
    }
  }
}

// A file named `...Messages` only reads and writes messages. What the user sees of them belongs in `...Answers`.
TEST(Floors, AFileOfMessagesIncludesNoScreen) {
  for (const auto& [file, text] : Sources()) {
    if (!file.ends_with(".cpp") || file.find("Messages") == std::string::npos) continue;
    for (std::string_view line : SplitViews(text, '\n')) {
      if (!line.starts_with("#include \"")) continue;
      std::string_view included = SplitViews(line, '"')[1];
      bool isScreen = included.starts_with("ui/") || included.ends_with("UI.h") || included.ends_with("Scene.h");
      EXPECT_FALSE(isScreen) << file << " includes " << included;
    }
  }
}

}  // namespace
