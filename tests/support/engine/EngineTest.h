#pragma once

#include "engine/Driver.h"
#include "engine/scene/World.h"

/// Gives each test a clean world, input, clock rate and screen, and a driver.
class EngineTest : public testing::Test {
 protected:
  EngineTest() { ResetEngine(); }
  ~EngineTest() override { ResetEngine(); }

  /// Puts a copy of this layout on the screen and runs one frame.
  Ref<Object> Show(std::string_view xml, const Ref<Object>& parent = {});

  Driver driver;

 private:
  static void ResetEngine();
};
