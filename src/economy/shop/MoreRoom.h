#pragma once

// These tell the user that the inventory is full, and offer to go to team management to make room.
void OfferMoreCardRoom();
void OfferMoreStaffRoom();
