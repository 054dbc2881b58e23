#include "social/club/community/ClubMainOnlineItemUI.h"

#include "engine/layout/Template.h"

TEMPLATE("Club/House/OnlineItem", ClubMainOnlineItemUI)
