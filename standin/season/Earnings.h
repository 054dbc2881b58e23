#pragma once

#include "economy/items/ItemUnit.h"
#include "standin/myplayer/PlayPoints.h"
#include "standin/season/Seasons.h"

namespace Season {
enum class PlayerAwardType : int;
}

namespace StandIn {

class Peers;

/// What the user's game has brought, and the blocks in which the answers to its report tell that.
struct Earnings {
  /// Works it out by the game in progress, which the user's side has ended with that lead, and pays it. An all-star
  /// game has no mission, and brings no play points.
  static Earnings Pay(Peers& peers, User& user, int lead, bool hasMvp);

  /// From the event's rate to the premium buff.
  void WritePoints(PacketWriter& out, bool withMvp) const;
  void WriteItems(PacketWriter& out) const;
  void WriteTimes(PacketWriter& out) const;
  void WriteDecoys(PacketWriter& out) const;
  static void WriteEvents(PacketWriter& out);

  /// 1 won, 2 lost, 3 drawn.
  uint8_t result = 0;
  int forResult = 0, forPlay = 0, forMvp = 0, forMission = 0;
  int actionPoints = 0, trainingPoints = 0;
  /// What the premium service has added to the gold above.
  int premiumPercent = 0, forPremium = 0;
  ItemUnit pick, forCombo;
  std::vector<ItemUnit> decoys;
  DateTime startedAt;
  PlayPoints playPoints = {};
};

/// What the game in progress has cost the user's pitchers, and how it has changed everybody's condition.
void TirePlayers(Peers& peers, RunningSeason& season);
/// A night's rest, or with `isLong` the days between two stages.
void RestPitchers(RunningSeason& season, bool isLong);
/// The unique ids of the user's cards whose form the season has touched.
std::vector<int> CardsWithForm(const User& user);
/// Their forms, as the answers to a game's report list them.
void WriteForms(PacketWriter& out, const User& user);

inline constexpr int kGoldItem = 1;

/// Gives the valid ones, and leaves only those in the list.
void Grant(User& user, std::vector<ItemUnit>& items);
/// The same by mail, as the pages at the end of a season say.
void GrantByMail(User& user, std::vector<ItemUnit>& items);
/// Gives the level's trophy for that award, or for `None` the one for the title, if the level has one.
std::optional<int> GrantTrophy(User& user, Season::PlayerAwardType award);

}  // namespace StandIn
