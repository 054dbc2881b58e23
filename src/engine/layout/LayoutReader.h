#pragma once

#include "engine/scene/Object.h"

/// Builds the objects of a layout text (docs/layouts.md) as a template. Throws, with the line, on a bad one.
Ref<Object> ReadLayout(std::string_view text, const Ref<Object>& parent = {});
