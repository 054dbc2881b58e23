#pragma once

namespace StandIn {

class Peers;

// Lines for the ticker of everybody who is signed in.
void SendNotice(Peers& peers, const std::string& text);
/// From now on, every few minutes, one of the made-up users has signed a star.
void SpreadNews(Peers& peers);

}  // namespace StandIn
