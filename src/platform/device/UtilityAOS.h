#pragma once

#include "platform/device/IUtil.h"

class Platform;

namespace Brackwood::Plugins {

/// The plugin of an Android phone. Elsewhere, and until it has started, it does nothing.
class UtilityAOS : public Component, public IUtil {
 public:
  int64_t _GetFreeDiskSize() override;
  void _ShowToastMsg(const std::string& msg) override;
  void _Log(const std::string& msg) override { Write(Log::Level::Info, msg); }
  void _LogWarning(const std::string& msg) override { Write(Log::Level::Warning, msg); }
  void _LogError(const std::string& msg) override { Write(Log::Level::Error, msg); }
  std::string _GetPhoneNumber() override;

 protected:
  void OnStart() override;

 private:
  void Write(Log::Level level, const std::string& msg);

  ::Platform* util = nullptr;
};

}  // namespace Brackwood::Plugins
