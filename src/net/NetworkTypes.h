#pragma once

#include "net/MessageId.h"

class PacketRead;

/// In this order: the broker, which could name a game server but is never connected; the game server; the live-match
/// server, through which two users play against each other; and the club server.
GAME_ENUM(SERVER_TYPE, uint8_t, BSERVER, GSERVER, ASERVER, CSERVER, SERVER_MAX)
GAME_ENUM(PACKET_ENCRYPT_TYPE, uint8_t, pET_AES = 13, pET_NONE = 14, pET_XOR = 25)
GAME_ENUM(CONNECTION_STATUS, int, eCS_WAIT, eCS_CONNECTING, eCS_CONNECTED, eCS_AUTH, eCS_DISCONNECTED, eCS_INVALID)
GAME_ENUM(NETWORK_ACTION, int, eNET_ONCONNECT, eNET_RECV_TCP, eNET_RECV_UDP, eNET_ONDISCONNECT, eNET_MAX)

inline constexpr std::array kServerTypes{SERVER_TYPE::GSERVER, SERVER_TYPE::ASERVER, SERVER_TYPE::CSERVER};

/// The server that sends or receives this message. Not meant for a `PROTOCOL_SYSTEM`, since every server knows those.
constexpr SERVER_TYPE ServerOf(MessageId id) {
  if (id >= PROTOCOL_TYPE_CX::PROTOCOL_BEGIN) return SERVER_TYPE::CSERVER;
  return id >= PROTOCOL_TYPE_AX::PROTOCOL_BEGIN ? SERVER_TYPE::ASERVER : SERVER_TYPE::GSERVER;
}

namespace NetworkConstants {

constexpr int HEADER_SIZE = 8;
constexpr int DEFAULT_BUFFER_SIZE = 16384;
constexpr int MAX_PACKET_SEQUENCE = 200;
constexpr int MAX_PAYLOAD_SIZE = 0xFFFF - HEADER_SIZE;
constexpr uint16_t MAX_SYSTEM_PROTOCOL = 100;
/// Tells the servers which client build connects; it travels in the clear and isn't a secret.
constexpr std::string_view ConnectUUID = "6f1d3b52-9c47-4e8a-b2d5-71a0c8e4f936";

}  // namespace NetworkConstants

struct ConnectAddress {
  std::string IPAddress;
  uint16_t Port = 0;
};

struct ReconnectTicket {
  bool operator==(const ReconnectTicket&) const = default;

  int GameToken = 0, TokenKey = 0;
};

/// How a connect attempt ended.
struct NetworkResult {
  bool bResult = false;
  std::string strErrorMessage;
  SERVER_TYPE ServerType = SERVER_TYPE::SERVER_MAX;
};

/// A message that waits to be sent.
struct NetworkSend {
  MessageId packetType;
  PACKET_ENCRYPT_TYPE eENC = PACKET_ENCRYPT_TYPE::pET_NONE;
  std::vector<uint8_t> _buff;
  SERVER_TYPE serverType = SERVER_TYPE::SERVER_MAX;
};

/// Something that has happened on a connection, queued until `g_NetManager` handles it.
struct NetworkAction {
  NETWORK_ACTION eAction = NETWORK_ACTION::eNET_MAX;
  SERVER_TYPE ServerType = SERVER_TYPE::SERVER_MAX;
  bool bResult = true;
  MessageId packetType;
  std::vector<uint8_t> _buff;
};

namespace NetworkCallBack {

using OnConnectResult = Callback<const NetworkResult&>;
using OnRecvMessage = Callback<PROTOCOL_TYPE, PacketRead&>;
using OnRecvMessageAx = Callback<PROTOCOL_TYPE_AX, PacketRead&>;
using OnRecvMessageCx = Callback<PROTOCOL_TYPE_CX, PacketRead&>;

}  // namespace NetworkCallBack
