#pragma once

#include "social/ticker/Ticker.h"

struct MissionNoticeData {
  std::string missionNotice;
  /// Stays until the user closes it.
  bool isNotToast = false;
};

/// Holds the notices of completed missions until the bottom bar shows them, and feeds a match's ticker.
class MissionNoticeManager : public Singleton<MissionNoticeManager>, public TickerFeed {
 public:
  /// The keys; the programme is that for new and returning users.
  enum Kind { kDaily, kClub, kProgramme };

  using TickerFeed::Add;
  void Add(int key, MissionNoticeData szTitle) { dic_NotiList[key].push_back(std::move(szTitle)); }
  /// How many kinds have a notice waiting.
  int GetDicCount() const { return Count(dic_NotiList); }
  /// Takes the oldest notice of each kind.
  std::map<int, MissionNoticeData> GetDicList();
  void SetIsActiveNotice(bool value) { isActive = value; }

  /// The server has closed the batch, so it may be shown.
  bool isActive = false;

 private:
  std::map<int, std::deque<MissionNoticeData>> dic_NotiList;
};
