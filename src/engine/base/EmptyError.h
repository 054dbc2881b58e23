#pragma once

#include "engine/base/Error.h"

/// Something was used that does not exist, or no longer.
class EmptyError : public GameError {
  using GameError::GameError;
};
