#pragma once

#include "net/transport/NetworkTypes.h"

namespace StandIn {

/// All that the stand-in knows of its one user; it lasts across connections, and as long as the program.
struct User {
  /// What a reconnect must show; none before the login.
  std::optional<ReconnectTicket> ticket;
};

}  // namespace StandIn
