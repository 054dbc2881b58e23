#pragma once

/// A bonus that matches of one mode give for a limited time.
// Partial: only what the login, the main menu and the card screens need.
struct HotTimeEvent {
  int nSeq = 0;
  uint8_t btMode = 0, btDetail = 0;
  /// Seconds left.
  int nExpireTime = 0;
  uint8_t btType = 0;
  /// The bonus in percent.
  int nValue = 0;
  // Of an event that rewards a number of matches.
  uint8_t btPlayType = 0;
  int nPlayCount = 0, nMaxCount = 0, nItemUID = 0, nItemCount = 0;
};
