#pragma once

#include "bench/days/Firsts.h"
#include "bench/days/Ledger.h"
#include "cards/PlayerBase.h"
#include "economy/market/AuctionRecords.h"
#include "net/Result.h"
#include "tests/support/season/SeasonClient.h"

class PlayerMaterial;
struct PlayerData;
enum class ADCategory : int;
namespace StandIn {
struct Goods;
}

/// What a fan has at the end of a day. Processes share it, so it holds no pointer.
struct Day {
  /// The value of everything earned so far, by games and by claiming rewards.
  Worth earned;
  double gold = 0, diamonds = 0, cards = 0, power = 0, level = 0;
  /// The share of all season games that the fan has won, in per cent.
  double won = 0;
};

/// A made-up user who plays day after day, with the same messages as the real client.
class Fan : public SeasonClient {
 public:
  Fan(int seed, DateTime firstDay);

  /// Plays one day; on the first, the fan also founds a team.
  Day LiveADay();
  /// Saves the stand-in's data in this file. The next user who signs in with it takes over the fan's team.
  void HandOver(const std::string& file);

  // For the fan's habits, the things that a fan does every day (`Habit.h`).
  using Road::peers, Road::Until;
  /// Waits until all requests are answered, and reads the answers.
  void Settle();
  static void Must(Net::Result result, std::source_location where = std::source_location::current());
  void Buy(int product);
  /// The shop's offer of this item for gold or diamonds.
  static const StandIn::Goods& ShelfOf(int itemID);
  /// Buys the item until the fan has `count` of it, and returns the id of their stack.
  int Stock(int itemID, int count = 1);
  /// The offers on the market for that player's card, at every level and rank.
  std::vector<Auction::DefaultInfo> OffersOf(int playerID);
  /// The cheapest offer for each player; its price is 0 if there is none.
  std::vector<Auction::DefaultInfo> LowestPrices(std::span<const int> playerIDs);
  /// The cheapest card on the market that fits this slot of a recipe.
  std::optional<Auction::DefaultInfo> CheapestFor(const PlayerMaterial& slot);
  void Buy(const Auction::DefaultInfo& offer);
  /// Watches an advert to its end, so that it counts.
  void WatchAdvert(ADCategory category);
  /// Notes that the fan has used or reached something; the results list the day of the first time.
  void Used(std::string_view what) { firsts.Note(what, day_); }
  using SeasonClient::Await, SeasonClient::Begin, SeasonClient::BeginSimulated, SeasonClient::End, SeasonClient::kept,
      SeasonClient::LoadLevels, SeasonClient::Reload, SeasonClient::season, SeasonClient::Step;
  /// The power of the team, as the main menu shows it.
  static int power();
  /// For each position, the power of the weakest starter, which a new player has to exceed.
  std::map<PlayerPosition, int> WeakestStarters() const;
  /// True if the fan has a card of that person, or gets one by mail. No person can be in a lineup twice.
  bool Owns(const PlayerData& person) const;
  /// The fan's cards outside the lineups, the cheapest first.
  static CardList SpareCards();
  /// The cheapest spare card that fits the slot; null if there is none, or if the slot is already filled.
  static Ptr<PlayerBase> SpareFor(const PlayerMaterial& slot);
  /// True if a card that fits the slot is in the fan's mail.
  bool Awaits(const PlayerMaterial& slot) const;
  bool isFirstDay() const { return day_ == 1; }
  bool isFirstWeek() const { return day_ <= 7; }
  /// The card that the fan raises before all others, or null.
  Ptr<PlayerBase> Favourite() const;

  Ledger ledger;
  Firsts firsts;
  int favouriteID = 0;
  /// For each season game, whether the fan has won it.
  std::vector<bool> seasonGames;

 private:
  void TestBody() override {}
  void OnUnawaited(PROTOCOL_TYPE id, PacketRead& in) override;

  void SpendGold();
  void CheckPurse();

  int seed_, day_ = 0;
  DateTime firstDay_;
  bool isEarning_ = false;
  Worth earned_;
};
