#pragma once

/// Whether the text holds nothing but letters and digits, of any script.
bool IsAlphanumeric(std::string_view text);
