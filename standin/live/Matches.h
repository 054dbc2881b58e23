#pragma once

#include "engine/base/Date.h"
#include "standin/live/FriendlyRooms.h"

class PacketRead;

namespace StandIn {

class Peers;
class Room;
class Session;

/// The live-match server: who is looking for an opponent, and the matches under way. None outlasts the program.
class Matches {
 public:
  /// After so many seconds in the queue a user gets a made-up opponent.
  static constexpr int kPatience = 10;

  explicit Matches(Peers& peers);
  ~Matches();

  /// Sets a match up and calls its people to it; a match that one of them had left is lost. Gives its id.
  uint32_t Open(const Fixture& fixture);
  /// He is paired with the first who wants the same rules; a simulation needs no second person.
  void Search(const Entrant& entrant, const MatchRules& rules);
  /// False when he has been paired already.
  bool CancelSearch(int userKey);

  /// The unfinished match that he has a seat in, or null.
  Room* MatchOf(int userKey) const;
  /// A friendly match that he has left does not keep him from another.
  bool IsBusy(int userKey) const;
  /// In a match that the lobby of this ranked mode leads back to. Friendly ones have no lobby of their own.
  bool IsPlaying(int userKey, Versus::eModeType mode) const;
  /// Asks him on the game server whether he wants to go back to it.
  void OfferRejoin(int userKey, Versus::eModeType mode);

  void Join(Session& session, PacketRead& in);
  void Poll();

  FriendlyRooms friendlyRooms;

 private:
  struct Searching {
    Entrant entrant;
    MatchRules rules;
    DateTime since;
  };

  void Pair(Entrant one, Entrant other, const MatchRules& rules);
  /// One of those who stand nearest to him in the ranking.
  Entrant StoredOpponent(int userKey, const MatchRules& rules);
  void Call(int userKey, const Room& room, bool isRejoin);

  Peers& peers_;
  std::vector<Searching> queue_;
  std::vector<std::unique_ptr<Room>> rooms_;
  /// Who has been asked back to which match at his last visit. One that is friendly, or in which nobody else waits for
  /// him, must not bar him from others: he is let in once, and asked again the next time.
  std::set<std::pair<int, uint32_t>> askedBack_;
};

}  // namespace StandIn
