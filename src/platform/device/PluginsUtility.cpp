#include "platform/device/PluginsUtility.h"

#include "platform/device/UtilityAOS.h"

namespace Brackwood::Plugins::Utility {
namespace {

Ref<UtilityAOS> mUtil;

IUtil& util() {
  static UtilityEditor silent;
  if (mUtil) return *mUtil;
  return silent;
}

}  // namespace

void InitPlugins() {
  if (mUtil) return;
  Ref<::Object> holder = ::Object::Create("[PluginsUtility]");
  holder->staysAcrossScenes = true;
  mUtil = holder->Add<UtilityAOS>();
}

int64_t _GetFreeDiskSize() { return util()._GetFreeDiskSize(); }
void _ShowToastMsg(const std::string& msg) { util()._ShowToastMsg(msg); }
void _Log(const std::string& msg) { util()._Log(msg); }
void _LogWarning(const std::string& msg) { util()._LogWarning(msg); }
void _LogError(const std::string& msg) { util()._LogError(msg); }
std::string _GetPhoneNumber() { return util()._GetPhoneNumber(); }

}  // namespace Brackwood::Plugins::Utility
