#pragma once

namespace StandIn {

class Session;

/// Sets the marks on the menus' buttons: by `NoticeType`, how much waits for the user behind each.
void SendMarks(Session& session, const std::map<int, int>& marks);

}  // namespace StandIn
