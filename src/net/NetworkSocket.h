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
  /// `silence` is how many seconds ago the server last sent something. One frame adds a second at most, so that a pause
  /// of the game doesn't look like silence. `steppedAt` is when `silence` was last updated.
  double silence = 0, steppedAt = 0;
  /// True if the server has been asked for a sign of life since it fell silent.
  bool isAsked = false;
  /// True from the application's pause until the server has answered a check. `fCheckTime` is when the check was sent.
  bool IsPauseConnectionState = false;
  double fCheckTime = 0;
};
