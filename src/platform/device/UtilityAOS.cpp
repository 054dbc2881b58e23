#include "platform/device/UtilityAOS.h"

#include "app/helpers/Debug.h"
#include "engine/services/Platform.h"
#include "platform/device/PluginUtilityQSL.h"

namespace Brackwood::Plugins {

void UtilityAOS::OnStart() {
  if (Platform::Inst().kind == PlatformKind::Android) util = &Platform::Inst();
  Debug::LogFormat("UtilityAOS Init : {0}", util != nullptr);
}

int64_t UtilityAOS::_GetFreeDiskSize() { return util ? PluginUtilityQSL::_GetFreeDiskSize() : 0; }
std::string UtilityAOS::_GetPhoneNumber() { return util ? util->phoneNumber : ""; }

void UtilityAOS::_ShowToastMsg(const std::string& msg) {
  if (util) util->ShowToast(msg);
}

void UtilityAOS::Write(Log::Level level, const std::string& msg) {
  if (util) Log::Write(level, msg);
}

}  // namespace Brackwood::Plugins
