/*
 * Has the users' `Badges` kept as JSON.
 */
#include "standin/badges/Badges.h"

#include "standin/keeping/KeptAsJson.h"

USER_KEEPS(Badges)
