#pragma once

#include "app/helpers/Debug.h"

namespace App::Utility {

/// A soft check: it remarks on a failure and lets the caller go on.
inline bool Assert(bool isValid) {
  if (!isValid) Debug::LogError("!!!--ERROR--!!!");
  return isValid;
}

}  // namespace App::Utility
