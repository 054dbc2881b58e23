/*
 * Collects the ticker's lines in three queues and hands them out one at a time. `Update` copies
 * the board's texts into their queue when they are due and runs down the pause between lines.
 * `GetBroadCast` takes the oldest line of the first queue that has one.
 */
#include "social/ticker/BroadCastManager.h"

#include "app/frame/AccountManagers.h"
#include "app/frame/GameSetting.h"

ACCOUNT(BroadCastManager)

void GameNoticeData::SetNotice(int newUid, int seconds, int minutes, std::vector<std::string> texts) {
  uid = newUid;
  remainTime = seconds;
  repeatTerm = minutes;
  notice = std::move(texts);
  remainTimer.Active(seconds);
}

void BroadCastManager::AddBroadCast(std::string szBroadCast, bool bNotification) {
  (bNotification ? m_NotiList : m_BroadCastList).Add(std::move(szBroadCast));
}

void BroadCastManager::Clear() {
  for (TickerQueue* queue : {&m_GameNoticeList, &m_NotiList, &m_BroadCastList}) queue->Clear();
}

void BroadCastManager::Update() {
  for (auto& [uid, entry] : m_NoticeList) GatherGameNotice(entry);
  gap_.Update();
}

void BroadCastManager::GatherGameNotice(GameNoticeData& entry) {
  if (entry.remainTimer.isExpire()) return;
  bool repeats = entry.repeatTerm > 0;
  // After its first showing, a text goes on only if it repeats and its term has run out.
  if (entry.isRegisted && !(repeats && entry.nextTermTimer.isExpire())) return;

  if (repeats) {
    // After its first showing, the text appears whenever its remaining time is a multiple of `repeatTerm`.
    int offset = entry.isRegisted ? 0 : TruncToInt(entry.remainTimer.totalMinutes()) % entry.repeatTerm;
    // With a little over 25 minutes left and a term of 10, the text is queued now, again in 5
    // minutes, and then every 10. An offset of 0 would make it due again at once, so it becomes a
    // full term.
    entry.nextTermTimer.Active(TimeSpan::FromMinutes(offset ? offset : entry.repeatTerm));
  }
  entry.isRegisted = true;
  // Falls back to English if the list has no entry for the user's language.
  bool isTranslated = HasIndex(entry.notice, GameSetting::Language);
  m_GameNoticeList.Add(AtOrEmpty(entry.notice, isTranslated ? GameSetting::Language : GameSetting::LANGUAGE::ENG));
}

std::string BroadCastManager::GetBroadCast() {
  // Starts the pause even if no line waits, so a line added just afterwards may wait up to five
  // seconds.
  if (!gap_.TryStart()) return {};
  for (TickerQueue* queue : {&m_GameNoticeList, &m_NotiList, &m_BroadCastList}) {
    if (!queue->empty()) return queue->Take();
  }
  return {};
}
