#pragma once

namespace StandIn {

class Session;

/// The client has no mailbox yet. So items that were won reach it as one more piece of its item list, and gems and
/// points as its balances anew.
void SendGifts(Session& session);

}  // namespace StandIn
