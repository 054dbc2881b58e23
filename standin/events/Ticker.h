#pragma once

namespace StandIn {

class Peers;

// Shows a line in the ticker of everybody who is signed in.
void SendNotice(Peers& peers, const std::string& text);
/// From this call on, the ticker announces every few minutes that a made-up user has got a star player.
void SpreadNews(Peers& peers);

}  // namespace StandIn
