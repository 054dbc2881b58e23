#pragma once

#include "engine/base/Callback.h"
#include "net/MessageId.h"

class INetworkAction;
class NetworkManager;
class PacketRead;

/// Knows whether the game server can be reached, and leads back to it:
///
///     Up --- OnLost ---> Lost --- Reconnect ---> Reconnecting --- OnTicketAnswer ---> Up
///                          ^------- OnLost ------------'
///
/// From everywhere, a new login leads to `Up`.
class GameServerLine : public Tracked {
 public:
  /// If `action` is null, nobody is asked, and the client reconnects at once.
  GameServerLine(NetworkManager& manager, INetworkAction* action) : manager_(manager), action_(action) {}
  ~GameServerLine() override { Reset(); }

  /// False from a loss until the server has taken the client back. Meanwhile it is sent nothing.
  bool isUp() const { return state_ == State::Up; }
  /// True while a message box tells the user of the loss, until they have answered it.
  bool isUserAsked() const { return state_ == State::Lost; }

  /// A new login begins.
  void Reset() {
    repeated_.clear();
    repetitions_ = 0;
    Enter(State::Up);
  }
  /// The connection has ended, could not be restored, or has become useless. The user is asked once, however often this
  /// is called.
  void OnLost();
  void Reconnect();
  /// A message has come, which may answer a repeated request. False if it refuses a repeated report on a match's end.
  bool EndRepetition(MessageId answer, const PacketRead& in);
  /// The client is connected again. Asks the server to go on with the former session, if there was one.
  void SendTicket();
  void OnTicketAnswer(PacketRead& in);

 private:
  enum class State { Up, Lost, Reconnecting };

  void Enter(State state);

  NetworkManager& manager_;
  INetworkAction* action_;
  State state_ = State::Up;
  /// The requests that are sent once more because of the loss.
  std::vector<MessageId> repeated_;
  /// How many losses in a row have repeated requests without bringing an answer to any.
  int repetitions_ = 0;
};
