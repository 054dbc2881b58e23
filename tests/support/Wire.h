#pragma once

#include "net/INetworkAction.h"
#include "net/NetworkManager.h"
#include "net/Request.h"

/// Builds a message's body for a parser, from the values that `PacketWriter::Write` takes: `auto in = Body(uint8_t{0},
/// 7, "name");`.
template <class... Values>
PacketRead Body(const Values&... fields) {
  return PacketRead(PacketWriter().Write(fields...).body());
}

/// Builds a body as bytes, to compare it with what was sent.
template <class... Values>
std::vector<uint8_t> BodyBytes(const Values&... fields) {
  return PacketWriter().Write(fields...).body();
}

/// Records the names of the operations that the network asks the application for.
class RecordedActions : public INetworkAction {
 public:
  void GoToMenuScene() override { calls.push_back("GoToMenuScene"); }
  void GoToLoginScene(bool) override { calls.push_back("GoToLoginScene"); }
  void OnBreakGamePlay() override { calls.push_back("OnBreakGamePlay"); }
  void OnReconnectMode(Callback<> call) override;
  void OnPacketDisorder() override { calls.push_back("OnPacketDisorder"); }
  void OnException(const std::string& msg) override { exceptions.push_back(msg); }
  void OnFocusApp(bool) override { calls.push_back("OnFocusApp"); }
  void OnClubServerLost() override { calls.push_back("OnClubServerLost"); }

  std::vector<std::string> calls, exceptions;
  Callback<> reconnect;
};

/// Gives a test a network without sockets, which is reset at the end. Create it before the scene that is to receive
/// messages.
class Wire {
 public:
  /// Without a handler, `actions` records the calls.
  explicit Wire(INetworkAction* handler = nullptr);
  ~Wire() { Reset(); }
  Wire(const Wire&) = delete;

  /// Hands a message to its receiver, as the network does. False if the receiver has failed. If the message is an
  /// answer, its request is first marked as sent.
  template <class... Values>
  bool Receive(MessageId id, const Values&... fields) {
    return ReceiveBytes(id, BodyBytes(fields...));
  }
  bool ReceiveBytes(MessageId id, std::vector<uint8_t> body);

  /// Returns the names of the messages that wait to be sent, oldest first.
  std::vector<std::string> Sent() const;
  /// Takes the oldest waiting message of this id; throws if there is none.
  NetworkSend TakeMessage(MessageId id);
  std::vector<uint8_t> TakeBytes(MessageId id) { return TakeMessage(id)._buff; }
  PacketRead Take(MessageId id) { return PacketRead(TakeBytes(id)); }

  NetworkManager& net = NetworkManager::Inst();
  RecordedActions actions;

 private:
  void Reset();
};
