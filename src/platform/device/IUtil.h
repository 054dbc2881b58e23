#pragma once

namespace Brackwood::Plugins {

/// What the game asks of the device's operating system, through a plugin for it.
class IUtil {
 public:
  virtual ~IUtil() = default;

  /// The free space, in bytes.
  virtual int64_t _GetFreeDiskSize() = 0;
  virtual void _ShowToastMsg(const std::string& msg) = 0;
  virtual void _Log(const std::string& msg) = 0;
  virtual void _LogWarning(const std::string& msg) = 0;
  virtual void _LogError(const std::string& msg) = 0;
  virtual std::string _GetPhoneNumber() = 0;
};

/// Stands in for the device's plugin until that is created, and does nothing.
class UtilityEditor : public Component, public IUtil {
 public:
  int64_t _GetFreeDiskSize() override { return 0; }
  void _ShowToastMsg(const std::string&) override {}
  void _Log(const std::string&) override {}
  void _LogWarning(const std::string&) override {}
  void _LogError(const std::string&) override {}
  std::string _GetPhoneNumber() override { return {}; }
};

}  // namespace Brackwood::Plugins
