#pragma once

// All that a file of message builders and parsers needs:
//
//   Result OnSend_R_TEAMCARD_RECORD(int uniqueID) { return Request(PROTOCOL_TYPE::R_TEAMCARD_RECORD, uniqueID); }
//
//   Result OnRecv_A_TEAMCARD_RECORD(PacketRead& in) {
//     if (Result result = Answer(PROTOCOL_TYPE::R_TEAMCARD_RECORD, in); !result.isOK()) return result;
//     ... read the whole body, and only then change the managers
//   }

#include "net/Packet.h"
#include "net/PacketRead.h"
#include "net/PacketWriter.h"
#include "net/Result.h"

namespace Net {

/// What happens besides queueing the message: `lock` keeps the request from being sent again before its answer has
/// come, and `waiting` shows the waiting indicator.
struct SendOptions {
  bool lock = true;
  bool waiting = true;
  /// Shown under the waiting indicator.
  std::string waitingText;
};

/// The id decides the server and the cipher. A message that cannot be queued leaves no lock and no indicator.
Result SendBody(MessageId id, const SendOptions& options, PacketWriter body);

/// `fields` are what `PacketWriter::Write` takes.
template <class... Values>
Result RequestWith(const SendOptions& options, MessageId id, const Values&... fields) {
  return SendBody(id, options, std::move(PacketWriter().Write(fields...)));
}

/// Takes the lock, shows the waiting indicator and queues the message.
template <class... Values>
Result Request(MessageId id, const Values&... fields) {
  return RequestWith({}, id, fields...);
}

/// Only queues the message.
template <class... Values>
Result Notify(MessageId id, const Values&... fields) {
  return RequestWith({.lock = false, .waiting = false}, id, fields...);
}

/// Call this when an answer announces another message: the user waits until that message's parser calls `Answered` with
/// this id, and `PacketChecker` notices if it never comes.
void AwaitPromised(MessageId message);

/// Releases the request's lock and hides the waiting indicator.
void Answered(MessageId request);

/// Calls `Answered`, then reads the result code, with which the answer begins.
template <std::integral Wire = uint8_t>
Result Answer(MessageId request, PacketRead& in) {
  Answered(request);
  return Result(static_cast<uint32_t>(in.Read<Wire>()));
}

}  // namespace Net
