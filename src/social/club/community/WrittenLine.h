#pragma once

class TextInput;

namespace Club {

/// Empties the input and gives its text as one line; nothing, and a toast, when it is too long.
std::string TakeLine(const Ref<TextInput>& input, const Text& tooLong);

}  // namespace Club
