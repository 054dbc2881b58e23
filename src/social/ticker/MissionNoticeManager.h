#pragma once

#include "social/ticker/Ticker.h"

struct MissionNoticeData {
  std::string missionNotice;
  /// True if the notice stays until the user closes it.
  bool isNotToast = false;
};

/// Holds the notices of completed missions until the bottom bar shows them, and feeds a match's ticker.
class MissionNoticeManager : public Singleton<MissionNoticeManager>, public TickerFeed {
 public:
  /// The kinds of missions. Those of `kProgramme` are for new and returning users.
  enum Kind { kDaily, kClub, kProgramme };

  using TickerFeed::Add;
  void Add(int key, MissionNoticeData szTitle) { dic_NotiList[key].push_back(std::move(szTitle)); }
  /// The number of kinds that have a notice waiting.
  int GetDicCount() const { return Count(dic_NotiList); }
  /// Removes and returns the oldest notice of each kind.
  std::map<int, MissionNoticeData> GetDicList();
  void SetIsActiveNotice(bool value) { isActive = value; }

  /// True once the server has sent all notices that belong together, so that they may be shown.
  bool isActive = false;

 private:
  std::map<int, std::deque<MissionNoticeData>> dic_NotiList;
};
