#pragma once

// Both say that there was no room for cards from a mail or a pack, and offer to take the user to where they can get
// more room.
void OfferMoreCardRoom();
void OfferMoreStaffRoom();
