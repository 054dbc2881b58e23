#pragma once

/// The game's access to the plugin for the device's own system; before `InitPlugins` nothing happens and the answers
/// are empty.
namespace Brackwood::Plugins::Utility {

void InitPlugins();

int64_t _GetFreeDiskSize();
void _ShowToastMsg(const std::string& msg);
void _Log(const std::string& msg);
void _LogWarning(const std::string& msg);
void _LogError(const std::string& msg);
std::string _GetPhoneNumber();

}  // namespace Brackwood::Plugins::Utility
