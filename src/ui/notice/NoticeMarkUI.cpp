#include "ui/notice/NoticeMarkUI.h"

COMPONENT(NoticeMarkUI)
COMPONENT(ClubNoticeMarkUI)
