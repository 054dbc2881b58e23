#pragma once

/// What all matches share.
class GameGlobal {
 public:
  /// Appends an entry to the device's exception log.
  static void LogFile(std::string_view logString);
};
