#pragma once

// What came out of a mail or a pack found no room: each offers to go where the user can make some.
void OfferMoreCardRoom();
void OfferMoreStaffRoom();
