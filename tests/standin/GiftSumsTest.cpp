#include "app/tables/constants/GameCommonTBL.h"
#include "engine/base/Date.h"
#include "standin/Answer.h"
#include "standin/Peers.h"
#include "standin/days/Days.h"
#include "standin/mail/Mails.h"
#include "standin/modes/Week.h"
#include "tests/support/Caller.h"
#include "tests/support/Tables.h"

namespace {

using namespace StandIn;
using enum PROTOCOL_TYPE;

constexpr int kGold = 1, kDiamonds = 2;

/// A user who claims gifts at random hours, and adds up what the answers promise.
class Claimer {
 public:
  Claimer(Peers& peers, int seed) : peers_(peers), client_(peers.game.port(), [&] { peers.Poll(); }), dice_(seed) {
    client_.Ask(R_GAMEACCOUNT_LOGIN, Ascii{"ann"});
    points_ = Points();
  }

  void ClaimAll() {
    // An answer has a result byte, `skipped` other bytes, and then its gifts. Their number comes right before them,
    // unless it is always `count`.
    struct Claim {
      MessageId id;
      int skipped;
      std::optional<int> count;
    };
    for (Claim claim : {Claim{R_DAILY_UPDATE_ATTENDANCE, 1, 2},
                        {R_DAILY_UPDATE_COMEBACK, 1, 1},
                        {R_DAILY_UPDATE_ACCUMULARE_ATTENDANCE, 8, {}},
                        {R_DAILY_UPDATE_ATTENDANCE_EVENT_7DAY, 1, {}}}) {
      PacketRead in = client_.Ask(claim.id);
      if (in.ReadByte() != 0) continue;
      in.ReadBytes(claim.skipped);
      int gifts = claim.count ? *claim.count : in.ReadByte();
      for (; gifts > 0; --gifts) {
        int itemID = in.ReadInt32();
        Receive(itemID, in.ReadInt32());
      }
    }
  }

  void OpenSome() {
    std::vector<int> wanted(Below(6));
    for (int& id : wanted) id = Below(mails().lastID + 2);
    PacketRead in = client_.Ask(R_MAIL_RECV, Counted<uint8_t>(wanted, [](PacketWriter& out, int id) {
                                  out.Write(/*kind, item, count*/ Zeros(12), id, Zeros(5));
                                }));
    if (in.ReadByte() != 0) return;
    gold_ += in.ReadInt32();
    diamonds_ += in.ReadInt32();
    in.ReadBytes(4 + 4 + 3 * 8 + 4);
    gone += in.ReadByte();
  }

  void DeleteOne() { gone += client_.Ask(R_MAIL_DELETE, Below(mails().lastID + 2)).ReadByte() == 0; }

  void ExchangeGifts() {
    client_.Ask(R_FRIEND_LIST);
    if (std::exchange(day_, DayNo()) != DayNo()) giftsToday_.clear();
    for (int id : {ToInt(R_FRIEND_SEND_MILEAGE), ToInt(R_FRIEND_RECV_MILEAGE)}) {
      PacketRead in = client_.Ask(PROTOCOL_TYPE(id), uint8_t{2}, Friend(), uint8_t{1}, Friend(), uint8_t{1});
      in.ReadByte();
      in.ReadBytes(in.ReadByte() * /*outcome and friend*/ 5);
      int today = in.ReadByte();
      points_ += 10 * (today - std::exchange(giftsToday_[id], today));
    }
  }

  void ExpectWhatWasTold() {
    const User& user = peers_.user;
    EXPECT_EQ(std::tuple(user.gold, user.cash, Points()), std::tuple(gold_, diamonds_, points_));
    EXPECT_EQ(mails().lastID, sent_) << "each gift that is no money is one mail";
  }

  int Below(int count) { return int(dice_() % count); }
  const Mails& mails() { return peers_.user.Of<Mails>(); }

  /// How many mails were opened or deleted.
  int gone = 0;

 private:
  void Receive(int itemID, int count) {
    if (itemID == kGold) gold_ += count;
    if (itemID == kDiamonds) diamonds_ += count;
    sent_ += itemID > kDiamonds;
  }
  int Friend() { return Users::kFirstMadeUpKey + Below(10); }
  int Points() const {
    int points = 0;
    for (const auto& [id, item] : peers_.user.items)
      points += item.itemID == GameCommonTBL::GetData(GameCommonData::FriendGiveItemID) ? item.count : 0;
    return points;
  }

  Peers& peers_;
  Caller client_;
  std::mt19937 dice_;
  int64_t gold_ = peers_.user.gold, diamonds_ = peers_.user.cash;
  int points_ = 0, sent_ = mails().lastID, day_ = 0;
  /// How many gifts to and from friends were counted today, by the id of the message.
  std::map<int, int> giftsToday_;
};

TEST(StandInGifts, ArriveAsTheAnswersPromise) {
  LoadTables();
  DateTime::SetNow(DateTime(2026, 4, 6, 12, 0, 0));
  Peers peers;
  peers.user.CreateTeam("Sluggers", 1, 1);
  peers.user.cardRoom = peers.user.staffRoom = 10'000;
  Claimer ann(peers, 7);
  int firstDay = DayNo();
  for (int step = 0; step < 150; ++step) {
    ann.ClaimAll();
    ann.OpenSome();
    ann.DeleteOne();
    ann.ExchangeGifts();
    ann.ExpectWhatWasTold();
    DateTime::MoveNow(TimeSpan::FromHours(ann.Below(9)));
  }
  int days = DayNo() - firstDay + 1;
  const Days& taken = peers.user.Of<Days>();
  EXPECT_LE(taken.logins.taken, days);
  EXPECT_LE(taken.inARow, taken.logins.taken);
  EXPECT_LE(taken.programme.taken, 7);
  EXPECT_EQ(ann.mails().lastID, Count(ann.mails().held) + ann.gone) << "none has expired yet";
  DateTime::SetNow({});
}

}  // namespace
