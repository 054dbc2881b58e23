#pragma once

#include "social/ticker/Ticker.h"

/// Feeds the club's ticker on the bottom bar.
class ClubNoticeManager : public Singleton<ClubNoticeManager> {
 public:
  void Add(std::string szTitle) { m_NotiList.Add(std::move(szTitle)); }
  /// At most one line in five seconds; else the empty text.
  std::string Get() { return gap_.TryStart() ? m_NotiList.Take() : ""; }
  void Update() { gap_.Update(); }
  void Clear() { m_NotiList.Clear(); }

 private:
  TickerQueue m_NotiList{10};
  TickerGap gap_;
};
