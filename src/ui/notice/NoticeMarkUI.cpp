#include "ui/notice/NoticeMarkUI.h"

COMPONENT(NoticeMarkUI)

void NoticeMarkUI::Refresh() {
  NoticeMarkManager::Inst().AddNoticeMarkUI(this);
  object().SetActive(NoticeMarkManager::Inst().GetActiveNoticeState(eType));
}
