#include "net/PacketRead.h"
#include "standin/Answer.h"
#include "standin/growth/Materials.h"
#include "standin/mail/Mails.h"
#include "standin/market/Market.h"
#include "tests/support/Caller.h"
#include "tests/support/Tables.h"

namespace {

using namespace StandIn;
using enum PROTOCOL_TYPE;

/// A user who trades at random, and what they should own according to the answers.
class Trader {
 public:
  Trader(Peers& peers, const std::string& name, int seed)
      : peers_(peers),
        key_(peers.users.EditAccount(name).userKey),
        client_(peers.game.port(), [&] { peers.Poll(); }),
        dice_(seed) {
    peers.users.Edit(key_).CreateTeam(name, 1, 1);
    peers.users.Commit();
    client_.Ask(R_GAMEACCOUNT_LOGIN, Ascii{name});
    gold_ = user().gold;
    for (const auto& [id, card] : user().cards) cards_.insert(id);
    everHeld_ = cards_;
    balance_ = Count(cards_) + CardsInMail();
  }

  void List() {
    int id = SpareCard();
    if (id == 0) return;
    PacketRead in = client_.Ask(R_AUCTION_REGIST, id, user().cards.at(id).price * (85 + Below(30)) / 100, false);
    if (in.ReadInt32() != 0) return;
    in.ReadBytes(4 + 1 + 4 + 8 + 1);
    gold_ = in.ReadInt64();
    cards_.erase(id);
  }

  void TakeBack() { client_.Ask(R_AUCTION_FAILED_RECV, AnyTradeNo()); }

  void SellAtOnce() {
    PacketRead in =
        client_.Ask(R_AUCTION_EVENT_SELL, AnyTradeNo(), 0, uint8_t{0}, uint8_t{0}, int64_t{0}, uint8_t{0}, 0);
    if (in.ReadByte() != 0) return;
    in.ReadBytes(8 + 4 + 1);
    gold_ += in.ReadInt64();
    --balance_;
  }

  void CashIn() {
    int64_t tradeNo = AnyTradeNo(), due = SoldFor();
    PacketRead in = client_.Ask(R_AUCTION_SOLD_RECV, uint8_t{2}, tradeNo, tradeNo);
    if (in.ReadInt32() != 0) return;
    in.ReadBytes(8 + 1);
    int64_t fee = in.ReadInt64();
    in.ReadBytes(1 + 8);
    int64_t reward = in.ReadInt64();
    EXPECT_EQ(due - SoldFor(), reward + fee) << "what the buyer paid";
    gold_ += reward;
    --balance_;
  }

  /// Buys something, now and then from the other trader.
  void Buy(const Trader& other) {
    int playerID = (1 + Below(10)) * 1000 + 1 + Below(26);
    if (const Listing* listing = Find(listings(), AnyTradeNo()); listing && listing->seller != key_)
      playerID = listing->card.playerID;
    std::vector<MarketOffer> offers = Market(peers_, key_).OffersOf(playerID);
    if (offers.empty()) return;
    const MarketOffer& offer = offers[Below(Count(offers))];
    int64_t due = other.SoldFor();
    PacketRead in = client_.Ask(R_AUCTION_BUY, playerID, uint8_t(offer.enchant), offer.price, uint8_t(offer.rank));
    if (in.ReadInt32() != 0) return;
    int64_t sellersDue = other.SoldFor() - due;
    EXPECT_TRUE(sellersDue == 0 || sellersDue == offer.price);
    boughtFromOther += sellersDue != 0;
    gold_ -= offer.price;
    ++balance_;
  }

  void OpenMail() {
    const auto& held = user().Of<Mails>().held;
    const Mail* mail = FindIf(held, [](const Mail& it) { return it.player.playerID != 0; });
    if (!mail) return;
    PacketRead in = client_.Ask(R_MAIL_RECV, uint8_t{1}, Zeros(12), mail->id, Zeros(5));
    if (in.ReadByte() != 0) return;
    in.ReadBytes(/*money*/ 4 * 4 + 3 * 8 + 4 + /*the mail*/ 1 + 17 + /*items*/ 1 + /*players*/ 1);
    Receive(in.ReadInt32());
  }

  void TradeIn() {
    std::vector<int> given;
    for (int id : cards_) {
      if (Count(given) < 3 && IsSpare(user(), id)) given.push_back(id);
    }
    PacketRead in = client_.Ask(R_TEAMCARD_TRADE, Zeros(4), Counted<uint8_t>(given));
    if (in.ReadByte() != 0) return;
    in.ReadBytes(4);
    gold_ = in.ReadInt64();
    for (int id : given) cards_.erase(id);
    PacketRead taken = client_.Ask(R_TEAMCARD_TRADE_SELECT, uint8_t{1});
    ASSERT_EQ(taken.ReadByte(), 0);
    taken.ReadBytes(1 + 4 + 8);
    Receive(taken.ReadInt32());
    balance_ -= Count(given) - 1;
    ++tradedIn;
  }

  void ExpectWhatWasTold() {
    std::set<int> held;
    for (const auto& [id, card] : user().cards) held.insert(id);
    EXPECT_EQ(cards_, held);
    EXPECT_EQ(gold_, user().gold);

    PacketRead in = client_.Ask(R_AUCTION_REGIST_HISTORY);
    in.ReadBytes(4 + 1);
    std::vector<std::tuple<int64_t, int, int64_t, int>> shown, listed;
    for (int left = in.ReadByte(); left > 0; --left) {
      int64_t tradeNo = in.ReadInt64();
      int playerID = in.ReadInt32();
      in.ReadByte();
      int64_t price = in.ReadInt64();
      in.ReadInt32();
      shown.emplace_back(tradeNo, playerID, price, in.ReadByte());
      in.ReadBytes(2);
    }
    for (const auto& [tradeNo, it] : listings()) {
      if (it.seller == key_) listed.emplace_back(tradeNo, it.card.playerID, it.price, it.state);
    }
    EXPECT_EQ(shown, listed);
    // A sold card stays on the seller's list until they take the money.
    EXPECT_EQ(Count(held) + CardsInMail() + Count(listed), balance_);
  }

  /// The user's gold, what they are owed, and their cards, wherever these are. A card counts as 98 percent of its
  /// worth, which is less than made-up sellers ask for it and more than made-up buyers pay.
  double Wealth() const {
    double sum = user().gold + SoldFor();
    auto add = [&](const Card& card) { sum += 0.98 * MarketPrice(card.playerID, card.enchant, card.rank); };
    for (const auto& [id, card] : user().cards) add(card);
    for (const Mail& mail : user().Of<Mails>().held) add(mail.player);
    for (const auto& [tradeNo, it] : listings()) {
      if (it.seller == key_ && it.state != Listing::kSold) add(it.card);
    }
    return sum;
  }

  int boughtFromOther = 0, tradedIn = 0;

 private:
  static const Listing* Find(const std::map<int, Listing>& all, int64_t tradeNo) {
    auto found = all.find(int(tradeNo));
    return found != all.end() ? &found->second : nullptr;
  }
  const User& user() const { return peers_.users.all().at(key_); }
  const std::map<int, Listing>& listings() const { return peers_.users.CommonsOf<Listing>().all(); }
  int Below(int count) { return int(dice_() % count); }
  int64_t AnyTradeNo() {
    return listings().empty() ? 1 : std::next(listings().begin(), Below(Count(listings())))->first;
  }
  int SpareCard() {
    std::vector<int> spare;
    std::ranges::copy_if(cards_, std::back_inserter(spare), [&](int id) { return IsSpare(user(), id); });
    return spare.empty() ? 0 : spare[Below(Count(spare))];
  }
  int CardsInMail() const {
    return int(std::ranges::count_if(user().Of<Mails>().held, [](const Mail& it) { return it.player.playerID != 0; }));
  }
  int64_t SoldFor() const {
    int64_t sum = 0;
    for (const auto& [tradeNo, it] : listings()) sum += it.seller == key_ && it.state == Listing::kSold ? it.price : 0;
    return sum;
  }
  void Receive(int id) {
    EXPECT_TRUE(everHeld_.insert(id).second) << "no id comes twice";
    cards_.insert(id);
  }

  Peers& peers_;
  int key_;
  Caller client_;
  std::mt19937 dice_;
  std::set<int> cards_, everHeld_;
  int64_t gold_ = 0;
  /// How many cards the user should have in the team, in the mailbox and on the market together.
  int balance_ = 0;
};

TEST(StandInMarket, GoldAndCardsAddUpHoweverTwoPeopleTrade) {
  LoadTables();
  DateTime::SetNow(DateTime(2026, 6, 1, 12));
  Peers peers;
  Trader ann(peers, "ann", 7), bob(peers, "bob", 8);
  std::mt19937 dice(9);
  for (int step = 0; step < 2000 && !testing::Test::HasFailure(); ++step) {
    SCOPED_TRACE(step);
    if (step % 50 == 0) DateTime::MoveNow(TimeSpan::FromMinutes(7));
    SettleListings(peers);
    bool isAnn = dice() % 2 == 0;
    Trader &one = isAnn ? ann : bob, &other = isAnn ? bob : ann;
    double before = ann.Wealth() + bob.Wealth();
    int action = int(dice() % 12);
    if (action == 0) {
      one.TradeIn();
    } else {
      if (action <= 3) one.List();
      if (action == 4) one.TakeBack();
      if (action == 5) one.SellAtOnce();
      if (action == 6 || action == 7) one.CashIn();
      if (action == 8 || action == 9) one.Buy(other);
      if (action >= 10) one.OpenMail();
      EXPECT_LE(ann.Wealth() + bob.Wealth(), before + 1) << "after action " << action;
    }
    one.ExpectWhatWasTold();
  }
  ann.ExpectWhatWasTold();
  bob.ExpectWhatWasTold();
  EXPECT_GT(ann.boughtFromOther + bob.boughtFromOther, 10);
  EXPECT_GT(ann.tradedIn + bob.tradedIn, 10);
  DateTime::SetNow({});
}

}  // namespace
