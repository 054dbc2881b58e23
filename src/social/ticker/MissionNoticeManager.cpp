/*
 * Hands out one notice of each kind per call and leaves the rest for the next.
 */
#include "social/ticker/MissionNoticeManager.h"

#include "app/frame/AccountManagers.h"

ACCOUNT(MissionNoticeManager)

std::map<int, MissionNoticeData> MissionNoticeManager::GetDicList() {
  std::map<int, MissionNoticeData> oldest;
  for (auto& [kind, queue] : dic_NotiList) {
    // `front` needs no check: `Add` always puts something in a queue, and emptied queues are
    // erased below.
    oldest[kind] = std::move(queue.front());
    queue.pop_front();
  }
  std::erase_if(dic_NotiList, [](const auto& entry) { return entry.second.empty(); });
  return oldest;
}
