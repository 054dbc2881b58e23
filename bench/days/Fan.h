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

/// How a life stands at the end of a day. Processes share it.
struct Day {
  /// Up to now, by claims and games.
  Worth earned;
  double gold = 0, diamonds = 0, cards = 0, power = 0, level = 0;
  /// Of all his season games, in percent.
  double won = 0;
};

/// A made-up user who plays day after day, by the client's own messages.
class Fan : public SeasonClient {
 public:
  Fan(int seed, DateTime firstDay);

  /// The first one founds his team.
  Day LiveADay();
  /// Leaves the stand-in's file there, in which whoever logs in next takes over his team.
  void HandOver(const std::string& file);

  // For his habits.
  using Road::peers, Road::Until;
  /// Until all that he has sent is answered and read.
  void Settle();
  static void Must(Net::Result result, std::source_location where = std::source_location::current());
  void Buy(int product);
  /// Where the shop sells the item for gold or diamonds.
  static const StandIn::Goods& ShelfOf(int itemID);
  /// Buys until he has so many, and gives their stack.
  int Stock(int itemID, int count = 1);
  /// All versions of that player on the market.
  std::vector<Auction::DefaultInfo> OffersOf(int playerID);
  /// One for each, with a price of 0 for whom nobody offers.
  std::vector<Auction::DefaultInfo> LowestPrices(std::span<const int> playerIDs);
  /// The cheapest card on the market that goes in there.
  std::optional<Auction::DefaultInfo> CheapestFor(const PlayerMaterial& slot);
  void Buy(const Auction::DefaultInfo& offer);
  /// To the end.
  void WatchAdvert(ADCategory category);
  /// What he uses or reaches; the first time of each is told in the end.
  void Used(std::string_view what) { firsts.Note(what, day_); }
  using SeasonClient::Await, SeasonClient::Begin, SeasonClient::BeginSimulated, SeasonClient::End, SeasonClient::kept,
      SeasonClient::LoadLevels, SeasonClient::Reload, SeasonClient::season, SeasonClient::Step;
  /// As the main menu shows it.
  static int power();
  /// By position: the power that a new player there has to beat.
  std::map<PlayerPosition, int> WeakestStarters() const;
  /// Whether he has a card of that person, who cannot stand in a lineup twice, or finds one in his mail.
  bool Owns(const PlayerData& person) const;
  /// His cards outside the lineups, the cheapest first.
  static CardList SpareCards();
  /// The cheapest card that he can put there without missing it; null for a slot that needs none.
  static Ptr<PlayerBase> SpareFor(const PlayerMaterial& slot);
  /// Whether one for it is in his mail.
  bool Awaits(const PlayerMaterial& slot) const;
  bool isFirstDay() const { return day_ == 1; }
  bool isFirstWeek() const { return day_ <= 7; }
  /// Whom he raises above all others, or null.
  Ptr<PlayerBase> Favourite() const;

  Ledger ledger;
  Firsts firsts;
  int favouriteID = 0;
  /// Whether he has won each.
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
