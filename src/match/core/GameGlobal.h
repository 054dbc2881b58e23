#pragma once

/// What all matches share.
class GameGlobal {
 public:
  // The range of a stat.
  static float minStatusLimit();
  static float maxStatusLimit();

  /// Appends an entry to the device's exception log.
  static void LogFile(std::string_view logString);
};
