#pragma once

#include "standin/Peers.h"

struct ManageScoutOptionData;
struct ManageScoutSendData;
struct PlayerData;

namespace StandIn {

/// The scouts whom a user has sent out to find players.
struct Scouts {
  struct Found {
    int playerID = 0;
    uint8_t playStyle = 0;
    int64_t price = 0;
    KEPT(playerID, playStyle, price)
  };
  /// A scout on his way. Until the trip ends, the user can recruit one of the players whom he has found.
  struct Trip {
    int secondsLeft() const;

    DateTime endsAt;
    std::vector<Found> players;
    KEPT(endsAt, players)
  };

  static constexpr int kSecondsOut = 3600;
  /// The only kind of scout who can be sent for an advert, once a day.
  static constexpr int kFreeKind = 1;

  /// Null if that scout is not out.
  Trip* FindTrip(int scoutKind);
  int secondsToFree() const;
  bool IsFree(int scoutKind) const { return scoutKind == kFreeKind && secondsToFree() < 1; }

  /// Keyed by the kind of scout.
  std::map<int, Trip> trips;
  DateTime freeAt;
  KEPT(trips, freeAt)
};

/// In percent of a card's worth: what scouted players ask at least and at most.
struct ScoutTerms {
  static constexpr int kLeast = 105, kMost = 115;
};

bool Fits(const PlayerData& player, const ManageScoutOptionData& option);
/// Picks up to four different random players whom the scout may find with those options; 0 stands for no option.
std::vector<Scouts::Found> DrawFound(Peers& peers, const ManageScoutSendData& scout, const std::vector<int>& options);

}  // namespace StandIn
