#pragma once

#include "net/NetworkTypes.h"

/// Passes messages to the handlers that work in every scene, and also while one scene replaces another.
namespace GlobalProtocol {

void OnRecvMessage(PROTOCOL_TYPE id, PacketRead& in);
void OnRecvMessageAx(PROTOCOL_TYPE_AX id, PacketRead& in);
void OnRecvMessageCX(PROTOCOL_TYPE_CX id, PacketRead& in);

}  // namespace GlobalProtocol
