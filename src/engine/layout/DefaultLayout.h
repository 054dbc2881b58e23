#pragma once

#include "engine/scene/Registry.h"

/// A plain template for a class without a layout file: a captioned widget for each field, a button for each method.
Ref<Object> MakeDefaultLayout(const Registration& registration);
