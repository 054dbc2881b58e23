/*
 * Writes log lines to the error stream, or to the innermost Capture while one exists, which takes
 * lines of every level. One mutex guards the stream and the collecting of lines.
 */
#include "engine/base/Log.h"

#include <mutex>

namespace Log {
namespace {

constinit std::mutex mutex;
constinit Capture* capture = nullptr;
constinit Level lowestLevel = Level::Warning;

}  // namespace

void SetLevel(Level lowest) { lowestLevel = lowest; }

void Write(Level level, const std::string& line) {
  std::lock_guard lock(mutex);
  if (capture) {
    capture->lines.push_back(line);
    if (level == Level::Error) capture->errors.push_back(line);
  } else if (level >= lowestLevel) {
    const char* prefix = level == Level::Error ? "error: " : level == Level::Warning ? "warning: " : "";
    std::fprintf(stderr, "%s%s\n", prefix, line.c_str());
  }
}

Capture::Capture() {
  std::lock_guard lock(mutex);
  outer_ = std::exchange(capture, this);
}

Capture::~Capture() {
  std::lock_guard lock(mutex);
  // Captures nest like a stack: they must end in the reverse order of their making, or this would
  // restore one that is gone.
  capture = outer_;
}

bool Capture::Has(std::string_view part) const {
  std::lock_guard lock(mutex);
  return std::ranges::any_of(lines, [&](const std::string& line) { return line.find(part) != std::string::npos; });
}

}  // namespace Log
