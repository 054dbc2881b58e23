/*
 * Enters ClubNoticeManager with ACCOUNT; its behaviour comes from TickerFeed and Singleton.
 */
#include "social/club/ClubNoticeManager.h"

#include "app/frame/AccountManagers.h"

ACCOUNT(ClubNoticeManager)
