#pragma once

namespace StandIn {

class Session;

/// Sends the items that `User::Give` has added, as one more part of the client's item list.
void SendGifts(Session& session);

}  // namespace StandIn
