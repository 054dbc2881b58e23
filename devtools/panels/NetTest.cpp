/*
 * Connects to the chosen server through the shared NetworkManager and sends it a greeting. Connect
 * registers the callbacks, and OnConnectResult sends the packet once the connection stands.
 */
#include "devtools/panels/NetTest.h"

#include "engine/scene/FieldList.h"
#include "net/NetworkManager.h"
#include "net/PacketRead.h"

INSPECT_ENUM(SERVER_TYPE)

void NetTest::Describe(Fields& f) {
  FIELDS(about, bConnected, ServerType);
  METHOD(Connect);
  METHOD(ReConnect);
}

void NetTest::Connect() {
  // Only a success sets `bConnected`, so a failed attempt can be repeated.
  if (bConnected) return;
  NetworkManager& network = NetworkManager::Inst();
  network.Initialize(nullptr);
  network.ConnectToServerEx({this, &NetTest::OnConnectResult}, ServerType);
  network.CallBackRecv({this, &NetTest::OnRecvMessage});
}

void NetTest::ReConnect() {
  NetworkManager::Inst().Initialize(nullptr);
  // The result is ignored: this neither sends a greeting nor changes `bConnected`.
  NetworkManager::Inst().ConnectToServerEx([](const NetworkResult&) {}, ServerType);
}

void NetTest::OnConnectResult(const NetworkResult& result) {
  if (!result.bResult) return;
  bConnected = true;
  NetworkManager::Inst().PacketEx(PROTOCOL_TYPE::R_USER_CONNECT).Write(uint32_t{0}, uint16_t{0}).SendPacketEx();
}

void NetTest::OnRecvMessage(PROTOCOL_TYPE pType, PacketRead& reader) {
  if (pType != PROTOCOL_TYPE::A_USER_CONNECT) return;
  uint8_t result;
  uint32_t address;
  uint16_t port, spare;
  // The order must match the packet's layout, because the fields are read one after another.
  reader.Into(result, address, port, spare);
}

void NetTest::OnApplicationQuit() { NetworkManager::Inst().Disconnect(ServerType); }
