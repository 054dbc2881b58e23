#pragma once

#include "engine/scene/Object.h"

/// Returns every touch area on the screen whose middle can be touched, with that point. This is faster than asking
/// `Input::ObjectAt` for each.
std::vector<std::pair<Object*, Vec2>> OpenAreas();
