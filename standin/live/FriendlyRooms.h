#pragma once

#include "net/MessageId.h"
#include "social/friends/MatchInviteMessages.h"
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

/// The rooms of friendly matches. A made-up user accepts every invitation, and the computer plays for them.
class FriendlyRooms {
 public:
  explicit FriendlyRooms(Peers& peers) : peers_(peers) {}

  /// Invites the guest, or returns why they can't be invited. If the guest has already invited the host, accepts that
  /// invitation instead.
  std::optional<Net::GProtocol::FriendlyInviteRefusal> Invite(int hostKey, int guestKey);
  /// False if the invitation is gone, was sent to somebody else, or an opponent has been found for the guest.
  bool Accept(int guestKey, uint32_t id);
  void Decline(int guestKey, uint32_t id);
  /// Closes the user's room, or ends the invitation.
  void Leave(int userKey);
  /// Takes back an invitation, unless it was accepted.
  void Withdraw(int hostKey);

  // These send both users the room's settings. A setting changes only if this user may change it, and the new one can
  // be played.
  void SetRules(int userKey, const MatchRules& rules);
  void SetTeam(int userKey, int rosterNo, int starter);
  /// Only the guest says that they are ready; the host starts the match.
  void SetReady(int userKey, bool isReady);
  /// Opens the match if the host asks for it, and the guest is ready.
  void Start(int userKey);

  /// Lets users leave their rooms once they have lost their connection.
  void Poll();

 private:
  FriendlyRoom* RoomOf(int userKey);
  /// The user's room; null until the invitation was accepted.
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
