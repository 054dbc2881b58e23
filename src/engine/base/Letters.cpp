#include "engine/base/Letters.h"

#include <unicode/uchar.h>

bool IsAlphanumeric(std::string_view text) { return std::ranges::all_of(ToCodePoints(text), u_isalnum); }
