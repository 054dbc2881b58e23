#pragma once

#include "engine/scene/FieldList.h"

/// Names the members of a record that are saved. A stored record that lacks one leaves it at its default, so a new
/// member only has to be named here.
#define KEPT(...) \
  void Keep(auto&& f) { FIELDS(__VA_ARGS__); }
