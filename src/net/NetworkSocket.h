#pragma once

#include "engine/services/TcpSocket.h"
#include "net/PacketFramer.h"

/// One connection to a server. Each attempt to connect makes a new one, with a new key and new counters.
class NetworkSocket : public PacketFramer {
 public:
  static constexpr double kHeartBeatSeconds = 180;

  bool Connected() const { return ConnectStatus != CONNECTION_STATUS::eCS_WAIT && mClient.isConnected(); }
  void UpdateHeartBeat(double now) { fHeartBeat = now + kHeartBeatSeconds; }

  TcpSocket mClient;
  CONNECTION_STATUS ConnectStatus = CONNECTION_STATUS::eCS_WAIT;
  /// By when the server must have accepted the connection.
  double acceptDeadline = 0;
  /// When the next heartbeat is due.
  double fHeartBeat = 0;
  /// `silence` is how many seconds the server has sent nothing. A long frame adds only one second to it, so that it
  /// doesn't look like silence. `steppedAt` is when it was last updated.
  double silence = 0, steppedAt = 0;
  /// True if the server has been asked for a sign of life since it fell silent.
  bool isAsked = false;
  /// Set from the application's pause until the server has answered the check sent at `fCheckTime`.
  bool IsPauseConnectionState = false;
  double fCheckTime = 0;
};
