#pragma once

#include "net/Result.h"

class PacketRead;

namespace Net::GProtocol {

Result OnSend_R_TEAMNAME_CHECK(std::string_view teamName);
Result OnRecv_A_TEAMNAME_CHECK(PacketRead& in);
/// After a success the server sends the new team's data, in the same messages as after a login.
Result OnRecv_A_TEAM_CREATE(PacketRead& in);

}  // namespace Net::GProtocol
