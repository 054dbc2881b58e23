#pragma once

#include "engine/draw/Screenshot.h"
#include "engine/layout/Template.h"
#include "engine/scene/World.h"
#include "engine/ui/Screen.h"

/// Shows a small layout on an empty screen.
class DrawTest : public testing::Test {
 protected:
  void TearDown() override {
    World::Inst().Clear();
    World::Inst().EndFrame();
    Screen::SetPixelSize(Screen::designSize);
  }

  /// A path that no other test has used, since assets are kept by path.
  static std::string NewPath() {
    static int paths = 0;
    return Format("DrawTest/File{0}", ++paths);
  }

  static Ref<Object> Show(const std::string& layout) {
    World::Inst().Clear();
    std::string path = NewPath();
    Resources::Override(path + ".xml", "<Object>" + layout + "</Object>");
    return Instantiate(LoadTemplate(path));
  }
};
