#pragma once

#include "devtools/frame/Inspector.h"
#include "net/NetworkTypes.h"

/// Takes over the game's connection, and sends a greeting to the server in the configuration.
class NetTest : public Component {
 public:
  void Describe(Fields& f) override;

  bool bConnected = false;
  SERVER_TYPE ServerType = SERVER_TYPE::GSERVER;

 protected:
  void OnApplicationQuit() override;

 private:
  void Connect();
  void ReConnect();
  void OnConnectResult(const NetworkResult& result);
  void OnRecvMessage(PROTOCOL_TYPE pType, PacketRead& reader);

  Remark about{"Connect leaves the game without its server until the tool is started again."};
};
