#pragma once

#include "engine/scene/FieldList.h"

/// Names the members of a record that are saved. If a stored record lacks one, it keeps its default; so a new member
/// only has to be named here.
#define KEPT(...) \
  void Keep(auto&& f) { FIELDS(__VA_ARGS__); }
