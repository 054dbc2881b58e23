#pragma once

#include "tests/support/engine/EngineTest.h"

/// The engine with all tables loaded, English texts and the main UI built; the user has read every guide
/// and changed no play option.
class GameTest : public EngineTest {
 protected:
  GameTest();
  ~GameTest() override;

  /// With PICTURES set to a folder, saves what a person would see there, on a small and on a wide screen.
  void SavePictures(std::string_view name);
  /// A picture of the screen now, under this path without its ending.
  static void SaveScreen(const std::string& path);
};
