#pragma once

namespace StandIn {

class Session;

/// By `NoticeType`: what waits for the user behind the buttons of the menus.
void SendMarks(Session& session, const std::map<int, int>& marks);

}  // namespace StandIn
