#pragma once

#include "net/transport/NetworkTypes.h"

/// Handles the messages that may arrive in any scene.
class DataGlobalProtocol : public Singleton<DataGlobalProtocol> {
 public:
  void OnRecvMessage(PROTOCOL_TYPE id, PacketRead& in);
  void OnRecvMessageAx(PROTOCOL_TYPE_AX id, PacketRead& in);
  void OnRecvMessageCx(PROTOCOL_TYPE_CX id, PacketRead& in);
};
