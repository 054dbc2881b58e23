#pragma once

/// Turns a caught error into the short text that the user is shown.
class ExceptionParser {
 public:
  /// Returns the user's id, which stands in the first line of the text.
  static inline std::string (*playerId)() = nullptr;

  explicit ExceptionParser(const std::exception& ex) : handler(ex) {}

  std::string ToString() const;

 private:
  const std::exception& handler;
};
