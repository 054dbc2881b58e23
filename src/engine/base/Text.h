#pragma once

#include <string>
#include <string_view>

/// The number of a text in the game's string tables.
struct StringId {
  int value = 0;
  bool operator==(const StringId&) const = default;
};

/// An argument that is either a string or a text of the string tables.
class Text {
 public:
  Text() = default;
  Text(std::string text) : text_(std::move(text)) {}
  Text(std::string_view text) : text_(text) {}
  Text(const char* text) : text_(text) {}
  Text(std::nullptr_t) = delete;
  Text(StringId id) : text_(source ? source(id) : std::to_string(id.value)) {}

  const std::string& str() const { return text_; }
  bool empty() const { return text_.empty(); }

  /// Finds the text with this number. The game sets it; without it, the number's digits are shown.
  static inline std::string (*source)(StringId) = nullptr;

 private:
  std::string text_;
};
