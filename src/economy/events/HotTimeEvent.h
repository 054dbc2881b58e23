#pragma once

/// A bonus that matches of one mode give for a limited time.
struct HotTimeEvent {
  /// 0 for matches of the season, 1 or 2 for the two kinds of matches against other users, -1 for any other mode.
  int GetHotTimeType() const;
  std::string GetHotEventName() const;
  std::string GetRemainTime() const;

  int nSeq = 0;
  uint8_t btMode = 0, btDetail = 0;
  /// Seconds left.
  int nExpireTime = 0;
  /// What the event gives: 0 for more gold after a match, 1 for more experience, 2 for an item after `nMaxCount`
  /// matches.
  uint8_t btType = 0;
  /// The bonus in percent.
  int nValue = 0;
  // Used only by an event of type 2.
  uint8_t btPlayType = 0;
  int nPlayCount = 0, nMaxCount = 0, nItemUID = 0, nItemCount = 0;
};
