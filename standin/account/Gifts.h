#pragma once

namespace StandIn {

class Session;

/// Items that an answer showed as received reach the client as one more piece of its item list.
void SendGifts(Session& session);

}  // namespace StandIn
