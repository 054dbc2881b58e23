/*
 * Pays out rewards for watched adverts: gold at three places, and slots on a weekly bingo board.
 * The client first reports a finished advert, which is remembered as `completed`; the reward
 * request that follows uses it up through `Adverts::Spend`. All answers share the user's `Adverts`
 * record, and the bingo ones renew it before they read it, so that last week's board is neither
 * shown nor played.
 */
#include "economy/items/bingo/BingoTBL.h"
#include "standin/Answer.h"
#include "standin/adverts/Adverts.h"
#include "standin/modes/Week.h"

using namespace StandIn;

namespace {

constexpr int kGoldItem = 1, kViewGold = 5000;
constexpr auto kComplete = ADBingoData::BingoItemState::Complete;

auto Slots(const Adverts& adverts) {
  return [&adverts](PacketWriter& out) {
    out.WriteCount<uint8_t>(ADBingoData::slotCount);
    for (int slot = 0; slot < ADBingoData::slotCount; ++slot)
      out.Write(slot, adverts.board.lstBingo[slot] == kComplete, adverts.IsOpen(slot));
  };
}

auto Board(const Adverts::Limit& limit) {
  return [&limit](PacketWriter& out) {
    out.Write(true, limit.mostViews, limit.views, limit.secondsToWait(), SecondsLeftInWeek());
  };
}

}  // namespace

ANSWER(PROTOCOL_TYPE::N_COMMERCIAL_INFO) {
  if (in.ReadEnum<ADAction>() == ADAction::Complete)
    session.user().Of<Adverts>().completed = in.ReadEnum<ADCategory, int>();
}

ANSWER(PROTOCOL_TYPE::R_COMMERCIAL_BOX_REWARD) {
  constexpr std::array kCategories{ADCategory::Main, ADCategory::MailBox, ADCategory::DailyMission};
  User& user = session.user();
  // The client's types start at 2 here: type 2 is placement 0, `Main`, and type 4 is placement 2,
  // `DailyMission`. Types 1 and 5 have no index and are refused.
  int type = in.ReadInt32(), placement = type - 2;
  if (!HasIndex(kCategories, placement)) return session.Reply(kRefused);
  Adverts::Limit& limit = user.Of<Adverts>().timed[placement];
  if (!user.Of<Adverts>().Spend(limit, kCategories[placement])) return session.Reply(kRefused);
  user.gold += kViewGold;
  session.Reply(kOK, type, user.gold, user.cash, user.mileage, int64_t{user.trainingPoints}, kGoldItem,
                int64_t{kViewGold}, limit.hasViews(), limit.secondsToWait());
}

ANSWER(PROTOCOL_TYPE::R_COMMERCIAL_BINGO_INFO) {
  Adverts& adverts = session.user().Of<Adverts>();
  adverts.Renew();
  session.Reply(kOK, Slots(adverts), Board(adverts.bingo));
}

ANSWER(PROTOCOL_TYPE::R_COMMERCIAL_BINGO_SLOT_OPEN) {
  User& user = session.user();
  Adverts& adverts = user.Of<Adverts>();
  adverts.Renew();
  int slot = in.ReadInt32();
  // `IsOpen` is asked first, because `Spend` uses up the advert even when it refuses. A wrong slot
  // thus costs the user nothing.
  if (!adverts.IsOpen(slot) || !adverts.Spend(adverts.bingo, ADCategory::Bingo)) return session.Reply(kRefused);
  adverts.board.lstBingo[slot] = kComplete;
  std::vector<const BingoData*> won = BingoTBL::GetBingoTypeList(BingoData::Type::BingoReward);
  for (int line = 1; line <= ADBingoData::lineCount; ++line) {
    // Only lines through the new slot count, so a line completed earlier doesn't pay again. One
    // slot may complete several lines, and then each of them pays.
    if (!Contains(ADBingoData::LineSlots(line), slot) || !adverts.board.IsLineComplete(line)) continue;
    won.push_back(BingoTBL::GetData(BingoData::Type::BingoCompleteReward, line));
  }
  for (const BingoData* reward : won) {
    if (!user.Earn(reward->rewardItemID, reward->rewardItemCount))
      user.Give(reward->rewardItemID, reward->rewardItemCount);
  }
  auto rewards = Counted<uint8_t>(won, [](PacketWriter& out, const BingoData* reward) {
    out.Write(uint8_t(reward->type), ToInt(reward->itemType), reward->rewardItemID, reward->rewardItemCount);
  });
  session.Reply(kOK, rewards, Slots(adverts), user.gold, user.cash, user.mileage, Board(adverts.bingo));
}
