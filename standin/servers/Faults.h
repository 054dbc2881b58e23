#pragma once

#include "net/MessageId.h"

namespace StandIn {

/// The ways in which a server can be told to misbehave. A feature message is any message that isn't about the
/// connection itself.
struct Faults {
  /// Seconds before a packet leaves.
  double delay = 0;
  /// A slow line: every packet, coming or going, takes this many milliseconds, and up to `jitter` more. None overtakes
  /// another.
  struct Lag {
    int milliseconds = 0, jitter = 0;
    /// The line lets packets through only at intervals of this many milliseconds, then all at once; 0 for always.
    int stall = 0;
    /// Only this user's line; 0 for everybody's.
    int userKey = 0;
  };
  Lag lag;
  /// Writes at most this many bytes at a time; 0 for no limit.
  int split = 0;
  /// Holds packets back until this many can leave in one write, or a quarter of a second has passed.
  int join = 0;
  /// Sends every feature message twice.
  bool repeat = false;
  /// Once: random bytes in place of the next packet.
  bool garbage = false;
  /// Once: closes the connection after this many more bytes.
  std::optional<int> cutAfter;
  /// Turns new connections down in its answer to the connect message.
  bool refuse = false;
  /// Once: lets `messagesBefore` feature messages leave, and then spoils the next one.
  struct Mishap {
    /// `Cut` closes the connection in place of the message, and `HalfBody` sends half of it. `Loss` drops only this
    /// message, `Silence` also all that follow.
    NESTED_ENUM(Kind, int, Cut, HalfBody, Loss, Silence)
    Kind kind;
    int messagesBefore;
    /// Only messages with this id count; 0 for all.
    MessageId message = {};
  };
  std::optional<Mishap> mishap;
  /// Reads everything, but sends nothing.
  bool mute = false;
};

}  // namespace StandIn
