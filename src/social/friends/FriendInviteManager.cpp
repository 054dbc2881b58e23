#include "social/friends/FriendInviteManager.h"

#include "app/frame/AccountManagers.h"

ACCOUNT(FriendInviteManager)
