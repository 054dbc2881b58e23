#pragma once

#include "engine/services/Files.h"

namespace PluginUtilityQSL {

/// The bytes left for downloads. Measured on every platform, since the patcher takes 0 for a full device.
inline int64_t _GetFreeDiskSize() { return Files::FreeSpace(Files::DataFolder()); }

}  // namespace PluginUtilityQSL
