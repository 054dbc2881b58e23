#pragma once

#include "app/frame/GameSetting.h"
#include "app/helpers/Debug.h"
#include "app/tables/TableManager.h"
#include "devtools/frame/Checkout.h"
#include "devtools/frame/Tool.h"
#include "engine/services/Files.h"
#include "engine/services/Resources.h"
#include "shell/AppData.h"

/// A fixture that opens tools. What they save goes to a folder that is deleted after the test.
template <class Base>
class WithTools : public Base {
 protected:
  WithTools() { Checkout::writesTo = saved.path(); }
  ~WithTools() override {
    Resources::ClearOverrides();
    TableManager::Inst().Destroy();
    GameSetting::gQuality = quality_;
    Checkout::writesTo.clear();
    Debug::isDebugBuild = false;
  }

  Ref<Component> Open(std::string_view name) {
    AppData::Destroy();
    TableManager::Inst().Destroy();  // A tool has to load the tables itself.
    Ref<Component> tool = Tool::Find(name)->Open();
    this->driver.Frames(2);
    return tool;
  }

  /// The table as the tool has saved it; empty if it has not.
  std::string SavedTable(std::string_view name) const {
    return Files::Read(saved / Format("content/TBL/{0}.csv", name)).value_or("");
  }

  TemporaryFolder saved;

 private:
  GameSetting::GrapicQuality quality_ = GameSetting::gQuality;
};
