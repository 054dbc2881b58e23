#pragma once

#include "net/Result.h"

class PacketRead;

/// The events with which the server fills the managers after a login.
namespace Net::GProtocol {

/// The login is complete once `GServer::loadDataCount` has reached this number; the events below raise it.
constexpr int loadCompleteCount = 6;

Result OnRecv_E_LOAD_GAMEINFO(PacketRead& in);
Result OnRecv_E_LOAD_CARDINFO(PacketRead& in);
Result OnRecv_E_LOAD_CARDINFO_EX(PacketRead& in);
Result OnRecv_E_LOAD_ITEMINFO(PacketRead& in);
Result OnRecv_E_LOAD_CLUBINFO(PacketRead& in);
Result OnRecv_E_LOAD_MYPLAYERINFO(PacketRead& in);

}  // namespace Net::GProtocol
