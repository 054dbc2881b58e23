#pragma once

// Both say that cards from a mail or a pack found no room, and offer to go where the user can make some.
void OfferMoreCardRoom();
void OfferMoreStaffRoom();
