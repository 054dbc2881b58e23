#pragma once

class TextInput;

namespace Club {

/// Empties the input and returns its text as one line. If it is too long, tells the user so and returns an empty text.
std::string TakeLine(const Ref<TextInput>& input, const Text& tooLong);

}  // namespace Club
