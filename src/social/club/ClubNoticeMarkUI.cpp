/*
 * Registers the badge with NoticeMarkManager and shows or hides it by that manager's state for
 * eType.
 */
#include "social/club/ClubNoticeMarkUI.h"

COMPONENT(ClubNoticeMarkUI)

void ClubNoticeMarkUI::Refresh() {
  NoticeMarkManager::Inst().AddNoticeMarkUI(this);
  object().SetActive(NoticeMarkManager::Inst().GetActiveNoticeState(eType));
}
