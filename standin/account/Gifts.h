#pragma once

namespace StandIn {

class Session;

/// The client has no mailbox yet, so items that were won reach it as one more piece of its item list.
void SendGifts(Session& session);

}  // namespace StandIn
