#pragma once

// Each feature has a folder with what the servers remember for it, and with their answers to the client's messages. An
// answer looks like this:
//
//   ANSWER(PROTOCOL_TYPE::R_TEAMNAME_CHECK) {
//     std::string name = in.ReadString();
//     session.Reply(uint8_t{name == session.user().teamName}, name);
//   }
//
// Answers may run on the stand-in's own thread, inside a client's process: they use none of the client's managers.

#include "net/PacketRead.h"
#include "standin/Peers.h"

/// The result bytes that most answers share.
constexpr uint8_t kOK = 0, kRefused = 1;

inline auto Zeros(int count) {
  return [count](PacketWriter& out) { out.WriteBytes(std::vector<uint8_t>(count)); };
}

/// Writes a list without its length, which both sides know.
auto Each(const auto& numbers) {
  return [numbers](PacketWriter& out) {
    for (auto number : numbers) out.Write(number);
  };
}

namespace StandIn {

/// Ties a function to a message id.
struct Answer {
  using Function = void (*)(Session& session, PacketRead& in);

  Answer(MessageId id, Function function) : id(id), function(function), next(first) { first = this; }

  MessageId id;
  Function function;
  const Answer* next;
  static inline const Answer* first = nullptr;
};

}  // namespace StandIn

#define ANSWER(id) ANSWER_COUNTED(id, __COUNTER__)
#define ANSWER_COUNTED(id, number) ANSWER_NAMED(id, number)
#define ANSWER_NAMED(id, number)                                       \
  static void OnMessage##number(StandIn::Session&, PacketRead&);       \
  static const StandIn::Answer answer##number(id, &OnMessage##number); \
  static void OnMessage##number([[maybe_unused]] StandIn::Session& session, [[maybe_unused]] PacketRead& in)
