#pragma once

#include "standin/myplayer/PlayPoints.h"
#include "standin/season/Seasons.h"
#include "user/items/ItemUnit.h"

namespace Season {
enum class PlayerAwardType : int;
}

namespace StandIn {

class Peers;

/// What the user has earned with a game, and functions that write it into the answers to the game's report.
struct Earnings {
  /// Works out what the game in progress has earned, and pays it. `lead` is the user's runs minus the opponent's. An
  /// all-star game has no mission, and brings no play points.
  static Earnings Pay(Peers& peers, User& user, int lead, bool hasMvp);

  /// Writes the gold, the action points and the training points; `withMvp` adds the gold for the most valuable player.
  void WritePoints(PacketWriter& out, bool withMvp) const;
  void WriteItems(PacketWriter& out) const;
  void WriteTimes(PacketWriter& out) const;
  void WriteDecoys(PacketWriter& out) const;
  static void WriteEvents(PacketWriter& out);

  /// 1 for a win, 2 for a loss, 3 for a draw.
  uint8_t result = 0;
  int forResult = 0, forPlay = 0, forMvp = 0, forMission = 0;
  int actionPoints = 0, trainingPoints = 0;
  /// What the premium service has added to the gold above.
  int premiumPercent = 0, forPremium = 0;
  /// `pick` lies under the card that the user turns over after the game, and the decoys lie under the others.
  /// `forCombo` rewards missions that were fulfilled in a row.
  ItemUnit pick, forCombo;
  std::vector<ItemUnit> decoys;
  DateTime startedAt;
  PlayPoints playPoints = {};
};

/// Changes the condition of the user's players after the game in progress, and the stamina of those who pitched.
void TirePlayers(Peers& peers, RunningSeason& season);
/// Gives the pitchers a night's rest, or with `isLong` the days after the pennant race or a series of the post-season.
void RestPitchers(RunningSeason& season, bool isLong);
/// The unique ids of those of the user's cards whose condition and stamina the season keeps.
std::vector<int> CardsWithForm(const User& user);
/// Writes the condition and stamina of the cards that `CardsWithForm` lists.
void WriteForms(PacketWriter& out, const User& user);

inline constexpr int kGoldItem = 1;

/// Gives the user the valid items, and removes the others from the list.
void Grant(User& user, std::vector<ItemUnit>& items);
/// Works like `Grant`, but sends the items by mail, as the pages at the end of a season promise.
void GrantByMail(User& user, std::vector<ItemUnit>& items);
/// Gives the user the trophy of the season's level for that award, and returns its id; nothing if there is no such
/// trophy. `None` stands for winning the title.
std::optional<int> GrantTrophy(User& user, Season::PlayerAwardType award);

}  // namespace StandIn
