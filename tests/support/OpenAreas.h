#pragma once

#include "engine/scene/Object.h"

/// The shown touch areas whose middle nothing covers, each with that point; asking `Input::ObjectAt` for each is slow.
std::vector<std::pair<Object*, Vec2>> OpenAreas();
