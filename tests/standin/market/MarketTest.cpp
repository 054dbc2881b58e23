#include "engine/services/Files.h"
#include "net/PacketRead.h"
#include "standin/mail/Mails.h"
#include "standin/market/Market.h"
#include "tests/support/Caller.h"
#include "tests/support/Tables.h"

namespace {

using namespace StandIn;
using enum PROTOCOL_TYPE;

class MarketTest : public testing::Test {
 protected:
  MarketTest() {
    LoadTables();
    DateTime::SetNow(DateTime(2026, 6, 1, 12));
    Restart();
  }
  ~MarketTest() override { DateTime::SetNow(std::nullopt); }

  void Restart() {
    peers.reset();
    peers.emplace(Peers::Setup{.file = Files::Combine(folder.path(), "standin.sqlite")});
  }
  /// Signs in with a team that has cards to spare.
  std::unique_ptr<Caller> LogIn(const std::string& account) {
    User& user = peers->users.EditAccount(account);
    if (!user.hasTeam()) user.CreateTeam(account, 1, 1);
    peers->users.Commit();
    auto caller = std::make_unique<Caller>(peers->game.port(), [this] { peers->Poll(); });
    caller->Ask(R_GAMEACCOUNT_LOGIN, Ascii{account});
    return caller;
  }
  User& UserOf(const std::string& account) { return peers->users.EditAccount(account); }
  const std::map<int, Listing>& listings() { return peers->users.CommonsOf<Listing>().all(); }
  /// The id of a card outside the lineup that may be traded.
  static int SpareCard(const User& user, int from = 0) {
    auto fits = [&](const auto& entry) {
      return entry.first >= from && entry.second.playerID < 7000 && entry.second.playerID % 1000 < 101 &&
             std::ranges::count(user.lineup, entry.first, &LineupPlace::uniqueID) == 0;
    };
    auto* found = FindIf(user.cards, fits);
    return found ? found->first : 0;
  }

  TemporaryFolder folder;
  std::optional<Peers> peers;
};

TEST_F(MarketTest, ACardOnSaleIsSoldOnlyOnce) {
  auto ann = LogIn("ann");
  int card = SpareCard(UserOf("ann"));
  Card before = UserOf("ann").cards.at(card);
  PacketRead listed = ann->Ask(R_AUCTION_REGIST, card, before.price, false);
  ASSERT_EQ(listed.ReadInt32(), 0);
  EXPECT_FALSE(UserOf("ann").cards.contains(card));
  EXPECT_NE(ann->Ask(R_AUCTION_REGIST, card, before.price, false).ReadInt32(), 0);
  ann.reset();
  Restart();

  auto bob = LogIn("bob"), eve = LogIn("eve"), back = LogIn("ann");
  back->Heard();
  auto buy = [&](Caller& who) {
    return who.Ask(R_AUCTION_BUY, before.playerID, before.enchant, before.price, before.rank).ReadInt32();
  };
  EXPECT_NE(buy(*back), 0) << "nobody buys from himself";
  EXPECT_EQ(buy(*bob), 0);
  EXPECT_NE(buy(*eve), 0);
  EXPECT_EQ(UserOf("bob").Of<Mails>().held.back().player.playerID, before.playerID);
  peers->Poll();
  int64_t gold = UserOf("ann").gold, tradeNo = listings().begin()->first;
  EXPECT_EQ(back->Ask(R_AUCTION_FAILED_RECV, tradeNo).ReadInt32(), 1);
  EXPECT_EQ(back->Ask(R_AUCTION_EVENT_SELL_INFO, tradeNo).ReadByte(), 2) << "no longer on sale";
  EXPECT_EQ(back->Ask(R_AUCTION_SOLD_RECV, uint8_t{1}, tradeNo).ReadInt32(), 0);
  EXPECT_EQ(back->Ask(R_AUCTION_SOLD_RECV, uint8_t{1}, tradeNo).ReadInt32(), 1);
  EXPECT_EQ(UserOf("ann").gold - gold, before.price - before.price / 10);
}

TEST_F(MarketTest, ACheapCardIsSoldWithinMinutes) {
  auto ann = LogIn("ann");
  int cheap = SpareCard(UserOf("ann")), dear = SpareCard(UserOf("ann"), cheap + 1);
  int64_t dearPrice = UserOf("ann").cards.at(dear).price;
  ann->Ask(R_AUCTION_REGIST, cheap, UserOf("ann").cards.at(cheap).price * 9 / 10, false);
  ann->Ask(R_AUCTION_REGIST, dear, dearPrice, false);
  ann->Heard();
  DateTime::MoveNow(TimeSpan::FromMinutes(11));
  peers->Poll();
  peers->Poll();
  EXPECT_THAT(ann->Heard(), testing::Contains("E_AUCTION_ITEM_SOLD"));
  DateTime::MoveNow(TimeSpan::FromHours(1));
  ann->Ask(R_AUCTION_REGIST_HISTORY);
  std::vector<int> states;
  for (const auto& [tradeNo, listing] : listings()) states.push_back(listing.state);
  EXPECT_EQ(states, (std::vector<int>{Listing::kSold, Listing::kUnsold}));
}

TEST_F(MarketTest, ASoldOutCardShowsItsLastPrice) {
  int playerID = Market(*peers, 0).Showcase().front();
  auto first = [&] { return Market(*peers, 0).OffersOf(playerID).front(); };
  const MarketOffer cheapest = first();
  int64_t last = 0;
  for (MarketOffer offer = cheapest; offer.count > 0 && offer.enchant == cheapest.enchant; offer = first()) {
    last = offer.price;
    Market(*peers, 0).Take(offer);
  }
  EXPECT_GT(last, 0);
  EXPECT_EQ(std::pair(first().count, first().price), std::pair(0, last));
}

/// Three users buy, sell and change their minds at random.
TEST_F(MarketTest, NoCardIsDoubledAndNobodyGetsRichByTrading) {
  const std::string names[] = {"ann", "bob", "eve"};
  std::vector<std::unique_ptr<Caller>> callers;
  for (const std::string& name : names) callers.push_back(LogIn(name));
  std::mt19937 dice(7);
  auto roll = [&](int count) { return int(dice() % count); };

  auto wealth = [&] {
    double sum = 0;
    auto add = [&](const Card& card) { sum += 0.98 * MarketPrice(card.playerID, card.enchant, card.rank); };
    for (const std::string& name : names) {
      const User& user = UserOf(name);
      sum += user.gold;
      for (const auto& [id, card] : user.cards) add(card);
      for (const Mail& mail : user.Of<Mails>().held) add(mail.player);
    }
    for (const auto& [tradeNo, listing] : listings()) {
      listing.state == Listing::kSold ? void(sum += listing.price) : add(listing.card);
    }
    return sum;
  };

  for (int step = 0; step < 1500; ++step) {
    int who = roll(3);
    Caller& caller = *callers[who];
    double before = wealth();
    int action = roll(6);
    int64_t tradeNo = listings().empty() ? 1 : std::next(listings().begin(), roll(Count(listings())))->first;
    if (action <= 1) {
      int playerID = (1 + roll(10)) * 1000 + 1 + roll(26);
      for (const MarketOffer& offer : Market(*peers, 0).OffersOf(playerID)) {
        if (roll(2) == 0) continue;
        caller.Ask(R_AUCTION_BUY, playerID, uint8_t(offer.enchant), offer.price, uint8_t(offer.rank));
        break;
      }
    } else if (action == 2) {
      int card = SpareCard(UserOf(names[who]), roll(400));
      int64_t worth = card ? UserOf(names[who]).cards.at(card).price : 0;
      caller.Ask(R_AUCTION_REGIST, card, worth * (85 + roll(30)) / 100, false);
    } else if (action == 3) {
      caller.Ask(R_AUCTION_SOLD_RECV, uint8_t{1}, tradeNo);
    } else if (action == 4) {
      caller.Ask(R_AUCTION_FAILED_RECV, tradeNo);
    } else {
      caller.Ask(R_AUCTION_EVENT_SELL, tradeNo, 0, uint8_t{0}, uint8_t{0}, int64_t{0}, uint8_t{0}, 0);
    }
    // Together they never get richer, because made-up buyers pay at most what a card is worth.
    ASSERT_LE(wealth(), before + 1) << "step " << step << ", action " << action;
    if (step % 50 == 0) DateTime::MoveNow(TimeSpan::FromMinutes(7));
    for (const std::string& name : names) ASSERT_GE(UserOf(name).gold, 0);
  }
}

}  // namespace
