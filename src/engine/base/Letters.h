#pragma once

/// Whether the text holds nothing but letters and digits, of any script.
bool IsAlphanumeric(std::string_view text);

/// For each character whether a word begins there. A dictionary decides it where a script has no spaces between words.
std::vector<bool> WordBegins(std::u32string_view text);
