/*
 * Applies `ACCOUNT` to the manager, whose methods are all defined in the header.
 */
#include "economy/shop/ConditionalManager.h"

#include "app/frame/AccountManagers.h"

ACCOUNT(ConditionalManager)
