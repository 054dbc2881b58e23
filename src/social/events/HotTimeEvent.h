#pragma once

/// A bonus that matches of one mode give for a limited time.
struct HotTimeEvent {
  /// 0 in the season, 1 and 2 in the two kinds of versus; -1 for any other mode.
  int GetHotTimeType() const;
  std::string GetHotEventName() const;
  std::string GetRemainTime() const;

  int nSeq = 0;
  uint8_t btMode = 0, btDetail = 0;
  /// Seconds left.
  int nExpireTime = 0;
  /// 0 and 1 multiply what a match gives; 2 rewards a number of matches.
  uint8_t btType = 0;
  /// The bonus in percent.
  int nValue = 0;
  // Used only by an event that rewards a number of matches.
  uint8_t btPlayType = 0;
  int nPlayCount = 0, nMaxCount = 0, nItemUID = 0, nItemCount = 0;
};
