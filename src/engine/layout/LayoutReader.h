#pragma once

#include "engine/scene/Object.h"

/// Builds the objects of a layout text (docs/layouts.md) as a template. If the text is wrong, throws an error that
/// names the line.
Ref<Object> ReadLayout(std::string_view text, const Ref<Object>& parent = {});
