#pragma once

#include "app/helpers/ExpireTimer.h"
#include "social/ticker/Ticker.h"

/// One entry of the operators' notice board.
struct GameNoticeData {
  void SetNotice(int newUid, int seconds, int minutes, std::vector<std::string> texts);

  int uid = 0;
  /// The seconds for which the entry was still valid when it was received.
  int remainTime = 0;
  /// The minutes between two showings; 0 shows the text once.
  int repeatTerm = 0;
  /// Indexed by `GameSetting::LANGUAGE`.
  std::vector<std::string> notice;
  bool isRegisted = false;
  ExpireTimer remainTimer, nextTermTimer;
};

/// Feeds the ticker, the line of news on the bottom bar: the notice board first, then the server's notices, then
/// broadcasts of what other users have obtained.
class BroadCastManager : public Singleton<BroadCastManager> {
 public:
  void AddBroadCast(std::string szBroadCast, bool bNotification);
  /// Replaces the entry of the same id.
  void AddGameNotice(const GameNoticeData& data) { m_NoticeList.Set(data.uid, data); }
  void ClearGameNotice() { m_NoticeList.Clear(); }
  /// Drops the waiting lines, but keeps the notice board.
  void Clear();

  void Update();
  /// Returns at most one line in five seconds, otherwise an empty text.
  std::string GetBroadCast();

  /// Runs out when the board may be fetched again.
  ExpireTimer m_RefreshTimer;

 private:
  void GatherGameNotice(GameNoticeData& entry);

  TickerQueue m_GameNoticeList{std::numeric_limits<int>::max()}, m_NotiList{10}, m_BroadCastList{20};
  Map<int, GameNoticeData> m_NoticeList;
  TickerGap gap_;
};
