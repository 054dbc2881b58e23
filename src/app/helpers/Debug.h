#pragma once

/// Log messages for developers, printed only in a development build. For what must always be printed, use `::Log`.
namespace Debug {

inline bool isDebugBuild = false;

template <class... Args>
void LogFormat(std::string_view format, const Args&... args) {
  if (isDebugBuild) ::Log::Info(format, args...);
}
template <class... Args>
void LogWarningFormat(std::string_view format, const Args&... args) {
  if (isDebugBuild) ::Log::Warning(format, args...);
}
template <class... Args>
void LogErrorFormat(std::string_view format, const Args&... args) {
  if (isDebugBuild) ::Log::Error(format, args...);
}

inline void Log(std::string_view message) { LogFormat("{0}", message); }
inline void LogWarning(std::string_view message) { LogWarningFormat("{0}", message); }
inline void LogError(std::string_view message) { LogErrorFormat("{0}", message); }
inline void LogException(const std::exception& ex) { LogError(ex.what()); }

}  // namespace Debug
