#pragma once

#include "engine/services/Files.h"

namespace PluginUtilityQSL {

/// The bytes left for downloads. This has to be the true number on every platform, because the patcher would take 0 to
/// mean that the device is full.
inline int64_t _GetFreeDiskSize() { return Files::FreeSpace(Files::DataFolder()); }

}  // namespace PluginUtilityQSL
