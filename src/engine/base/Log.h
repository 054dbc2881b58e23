#pragma once

#include "engine/base/Format.h"

/// The program's log, on the standard error stream. Any thread may write.
namespace Log {

enum class Level { Info, Warning, Error };

void Write(Level level, const std::string& line);
/// Lines below this level are dropped.
void SetLevel(Level lowest);

template <class... Args>
void Info(std::string_view pattern, const Args&... arguments) {
  Write(Level::Info, Format(pattern, arguments...));
}
template <class... Args>
void Warning(std::string_view pattern, const Args&... arguments) {
  Write(Level::Warning, Format(pattern, arguments...));
}
template <class... Args>
void Error(std::string_view pattern, const Args&... arguments) {
  Write(Level::Error, Format(pattern, arguments...));
}

/// While this exists, log lines are collected here instead of being written to the stream.
class Capture {
 public:
  Capture();
  ~Capture();
  Capture(const Capture&) = delete;

  /// Whether a line holds `part`.
  bool Has(std::string_view part) const;

  std::vector<std::string> lines, errors;

 private:
  Capture* outer_;
};

}  // namespace Log
