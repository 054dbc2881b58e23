#pragma once

#include "net/MessageId.h"
#include "standin/live/Fixture.h"

namespace StandIn {

class Peers;

/// An invitation, and then the room in which its two users agree on a friendly match. The host plays at home.
struct FriendlyRoom {
  bool Has(int userKey) const { return fixture.home.userKey == userKey || fixture.away.userKey == userKey; }
  Entrant& SeatOf(int userKey) { return fixture.home.userKey == userKey ? fixture.home : fixture.away; }

  uint32_t id;
  Fixture fixture;
  bool isAccepted = false, isGuestReady = false;
};

/// The rooms of friendly matches. A made-up user accepts, and is played by the computer.
class FriendlyRooms {
 public:
  explicit FriendlyRooms(Peers& peers) : peers_(peers) {}

  /// 0, or why not. Whoever invites his own host accepts.
  uint8_t Invite(int hostKey, int guestKey);
  /// False when the invitation is gone, or not his.
  bool Accept(int guestKey, uint32_t id);
  void Decline(int guestKey, uint32_t id);
  /// Closes his room, or withdraws his invitation.
  void Leave(int userKey);
  /// Only while nobody has accepted.
  void Withdraw(int hostKey);

  // Each is echoed to both users; what is not the user's to choose, or cannot be played, stays as it was.
  void SetRules(int userKey, const MatchRules& rules);
  void SetTeam(int userKey, int rosterNo, int starter);
  void SetReady(int userKey, bool isReady);
  void Start(int userKey);

  /// Whoever has lost his connection leaves.
  void Poll();

 private:
  FriendlyRoom* RoomOf(int userKey);
  /// The same, once the invitation was accepted.
  FriendlyRoom* EnteredBy(int userKey);
  FriendlyRoom* InvitationTo(int guestKey, uint32_t id);
  void Close(uint32_t id);
  template <class... Values>
  void Tell(int userKey, PROTOCOL_TYPE message, const Values&... fields);
  template <class... Values>
  void TellBoth(const FriendlyRoom& room, PROTOCOL_TYPE message, const Values&... fields);

  Peers& peers_;
  std::vector<FriendlyRoom> rooms_;
};

}  // namespace StandIn
