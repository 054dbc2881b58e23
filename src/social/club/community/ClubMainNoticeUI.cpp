#include "social/club/community/ClubMainNoticeUI.h"

#include "engine/layout/Template.h"

TEMPLATE("Club/House/NoticeUI", ClubMainNoticeUI)
