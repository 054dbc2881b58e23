#include "shell/Shell.h"

namespace {

struct JoinedShell : testing::Environment {
  void SetUp() override { Shell::Join(); }
};

const auto* const kJoined = testing::AddGlobalTestEnvironment(new JoinedShell);

}  // namespace
