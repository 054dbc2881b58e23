#pragma once

#include "engine/scene/FieldList.h"

/// Inside a record: the members that outlast the program. One that a stored record lacks keeps its default, so a record
/// gains a field by naming it here.
#define KEPT(...) \
  void Keep(auto&& f) { FIELDS(__VA_ARGS__); }
