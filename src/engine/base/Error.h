#pragma once

#include <source_location>
#include <stdexcept>
#include <string>
#include <string_view>

/// An error that ends one step of the game, but never the program.
class GameError : public std::runtime_error {
 public:
  explicit GameError(const std::string& what, std::source_location where = std::source_location::current())
      : std::runtime_error(what), where(where) {}

  std::source_location where;
};

[[noreturn]] void ThrowEmpty(const char* kind);
[[noreturn]] void ThrowOutOfRange(long long index, size_t size, std::source_location where);
void ReportError(std::string_view step, const std::exception& error);

/// Runs one step of the program; if it throws, logs the error and returns false.
template <class Step>
bool Guarded(std::string_view name, Step&& step) {
  try {
    step();
    return true;
  } catch (const std::exception& error) {
    ReportError(name, error);
    return false;
  }
}
