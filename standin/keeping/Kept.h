#pragma once

#include "engine/scene/FieldList.h"

/// Names the members of a record that are saved. A member that a stored record lacks keeps its default, so a new one
/// only has to be named here.
#define KEPT(...) \
  void Keep(auto&& f) { FIELDS(__VA_ARGS__); }
