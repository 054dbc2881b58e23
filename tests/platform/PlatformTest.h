#pragma once

#include "engine/services/Platform.h"
#include "engine/services/Preferences.h"
#include "platform/ServiceModule.h"
#include "platform/fakes/Fakes.h"
#include "platform/publisher/VaspManager.h"
#include "shell/login/VaspModule.h"
#include "tests/support/GameTest.h"
#include "tests/support/Wire.h"
#include "ui/screens/MainUI.h"

/// The game with the fake services and a network without sockets.
class PlatformTest : public GameTest {
 protected:
  PlatformTest() {
    Preferences::UseMemory();
    Fakes::Install();
    ServiceModule::Init(std::make_unique<VaspModule>());
    VaspManager::SetAccount({"4711", "", "", ""});
  }
  ~PlatformTest() override {
    Fakes::Remove();
    ServiceModule::Init(nullptr);
    VaspManager::SetEmergency(false);
    Platform::Inst().quitRequested = false;
  }

  /// Presses a button of the service's dialog and lets its answer arrive.
  void Choose(int button) {
    driver.Wait(0.3f);
    driver.Tap(Format("Choice{0}", button));
    driver.Frames(3);
  }
  bool Says(int text) const { return driver.Sees(Text(StringId{text}).str()); }
  static bool HasBox() { return MainUI::IsActiveUI(UI::MessageBox); }

  Wire wire;
};
