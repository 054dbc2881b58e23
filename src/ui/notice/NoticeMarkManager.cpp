#include "ui/notice/NoticeMarkManager.h"

#include "app/frame/AccountManagers.h"

ACCOUNT(NoticeMarkManager, InitNoticeMarkManager())

void NoticeMarkManager::Destroy() {
  isValid = false;
  markList.clear();
  dataList.clear();
}

void NoticeMarkManager::AddNoticeMarkUI(const Ref<INoticeMark>& markUI) {
  if (isValid && markUI && std::ranges::find(markList, markUI) == markList.end()) markList.push_back(markUI);
}

void NoticeMarkManager::DeleteNoticeMarkUI(const Ref<INoticeMark>& markUI) {
  std::erase_if(markList, [&](const Ref<INoticeMark>& mark) { return !mark || mark == markUI; });
}

void NoticeMarkManager::CheckNoticeMark() {
  // Showing a mark may add or destroy others.
  for (auto marks = markList; const Ref<INoticeMark>& mark : marks) {
    auto record = mark ? dataList.find(mark->noticeKey().Key) : dataList.end();
    if (record != dataList.end()) mark->object().SetActive(record->second.isActive);
  }
}

void NoticeMarkManager::SetNoticeData(const NoticeData& data) {
  if (isValid) dataList.insert_or_assign(data.Key, data);
}

void NoticeMarkManager::OnMarkState(const NoticeData& data) {
  if (isValid) dataList.emplace(data.Key, data).first->second.isActive = data.isActive;
}

int NoticeMarkManager::GetNoticeData(int key) const { return dataList.contains(key) ? dataList.at(key).noticeVal : 0; }

bool NoticeMarkManager::GetActiveNoticeState(int key) const {
  return dataList.contains(key) && dataList.at(key).isActive;
}
