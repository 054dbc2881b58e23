/*
 * Holds only the COMPONENT entry for the page's class.
 */
#include "economy/market/selling/AuctionRegistUI.h"

COMPONENT(AuctionRegistUI)
