#pragma once

namespace StandIn {

class Session;

/// Sets the numbers on the marks of the menus' buttons, by `NoticeType`: how many things wait for the user there.
void SendMarks(Session& session, const std::map<int, int>& marks);

}  // namespace StandIn
