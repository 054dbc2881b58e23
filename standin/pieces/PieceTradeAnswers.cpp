// Cards are taken apart into pieces. These are put into a target, which pays its reward once it has all that it needs.

#include "standin/Answer.h"
#include "standin/account/Gifts.h"
#include "standin/cards/OwnCard.h"
#include "standin/growth/Materials.h"
#include "standin/packs/Packs.h"
#include "standin/pieces/PieceEvent.h"
#include "standin/pieces/Pieces.h"
#include "team/recruit/pieces/PieceTables.h"
#include "user/items/ItemTBL.h"

using namespace StandIn;

namespace {

/// Finds a target by its id; null if there is none, or its event is over.
const ManageDismantleExchangeData* OpenTarget(Peers& peers, int uniqueID) {
  const ManageDismantleExchangeData* target = ManageDismantleExchangeTBL::GetData(uniqueID);
  if (!target || target->type != PieceTargetType::Event) return target;
  return PieceEvent::Now(peers.users).secondsLeft() > 0 && target->eventNo == PieceEvent::kNumber ? target : nullptr;
}

// Every grade has to reach its need. The last line keeps a target that needs nothing from counting
// as full while it is empty.
bool IsFull(const ManageDismantleExchangeData& target, const PieceCounts& inserted) {
  for (int grade = 0; grade < kPieceGrades; ++grade) {
    if (inserted[grade] < target.pieceNeedCount[grade]) return false;
  }
  return inserted != PieceCounts();
}

// The client names both the stack and the grade, so the stack must hold the very item that stands
// for that grade, and enough of it.
bool HasPieces(const User& user, int stackID, int grade, int count) {
  auto stack = user.items.find(stackID);
  return stack != user.items.end() &&
         stack->second.itemID == ManageDismantleTBL::GetDismantleItemUID(PieceGrade(grade)) &&
         stack->second.count >= count;
}

}  // namespace

ANSWER(PROTOCOL_TYPE::R_TEAMCARD_DISMANTLE) {
  User& user = session.user();
  int cardID = in.ReadInt32();
  if (!IsSpare(user, cardID)) return session.Reply(kRefused);
  const ManageDismantleData* yields = ManageDismantleTBL::GetDismantleData(*OwnCard(user, cardID));
  if (!yields) return session.Reply(kRefused);

  int bonus = PieceEvent::Now(session.peers().users).shownBonus();
  std::map<int, int> gained;
  for (int grade = 0; grade < kPieceGrades; ++grade) {
    const auto& yield = yields->dismantlePD[grade];
    // The roll starts at 0, hence the 1 that is added to make the maximum possible: for 3 to 5
    // pieces, it rolls one of three values and adds 0, 1 or 2.
    int count = yield.minPayment + session.peers().Roll(yield.maxPayment - yield.minPayment + 1);
    // Whole numbers drop the fraction: 3 pieces with a bonus of 50 percent become 4, since 150 /
    // 100 gives 1.
    count += count * bonus / 100;
    // A grade that yields nothing is left out of both the gifts and the answer.
    if (count < 1) continue;
    gained[grade] = count;
    user.Give(yield.itemUID, count);
  }
  // The card goes only after its yield has been looked up, which needs the card itself.
  Consume(user, cardID);
  SendGifts(session);  // These go first, because the client counts its pieces when the answer comes.
  session.Reply(kOK, cardID, Counted<uint8_t>(gained, [](PacketWriter& out, const auto& pieces) {
                  out.Write(pieces.first, pieces.second);
                }));
}

ANSWER(PROTOCOL_TYPE::R_TEAMCARD_DISMANTLE_EXCHANGE_INFO) {
  std::vector<std::array<int, 3>> inserted;
  for (const auto& [target, counts] : session.user().Of<Pieces>().inserted) {
    // Flattens the map into one row per target and grade. Grades without pieces are sent too, with
    // a count of 0.
    for (int grade = 0; grade < kPieceGrades; ++grade) inserted.push_back({target, grade, counts[grade]});
  }
  session.Reply(Counted<int16_t>(inserted, [](PacketWriter& out, const auto& pieces) { out.Write(Each(pieces)); }),
                PieceEvent::kNumber, PieceEvent::Now(session.peers().users).secondsLeft());
}

ANSWER(PROTOCOL_TYPE::R_TEAMCARD_DISMANTLE_INSERT) {
  struct Added {
    int stackID, grade, count;
  };
  User& user = session.user();
  int targetID = in.ReadInt32();
  auto added = in.ReadList([&] {
    int stackID = in.ReadInt32();
    // The braces matter: they evaluate their elements from left to right, so the grade is read
    // from the packet before the count. The arguments of an ordinary call have no such order.
    return Added{stackID, in.ReadInRange<int>(0, kPieceGrades - 1), in.ReadInt32()};
  });
  const ManageDismantleExchangeData* target = OpenTarget(session.peers(), targetID);
  if (!target || added.empty()) return session.Reply(kRefused);
  PieceCounts& inserted = user.Of<Pieces>().inserted[targetID];
  std::set<int> grades;
  for (auto [stackID, grade, count] : added) {
    // Only as many as are still missing may go in: if 10 are needed and 7 are there, at most 3.
    // The count must be positive, because a negative one would pass the comparison and take pieces
    // out.
    bool isMissing = count > 0 && count <= target->pieceNeedCount[grade] - inserted[grade];
    // Each entry is compared with what was inserted before this request. Two entries of one grade
    // could each fit and still exceed the need together, so a grade may come only once.
    if (!isMissing || !grades.insert(grade).second || !HasPieces(user, stackID, grade, count))
      return session.Reply(kRefused);
  }
  // A second loop, so that nothing is spent until all entries have passed; a refusal of the last
  // one leaves the first untouched.
  for (auto [stackID, grade, count] : added) {
    inserted[grade] += count;
    user.Spend(stackID, ITEM_EFFECT_CATEGORY::PlayerPieceItem, count);
  }
  session.Reply(kOK, targetID, Each(inserted), Counted<uint8_t>(added, [](PacketWriter& out, const Added& pieces) {
                  out.Write(pieces.stackID, pieces.grade, pieces.count);
                }));
}

ANSWER(PROTOCOL_TYPE::R_TEAMCARD_DISMANTLE_EXCHANGE_REWARD) {
  User& user = session.user();
  int targetID = in.ReadInt32();
  const ManageDismantleExchangeData* target = OpenTarget(session.peers(), targetID);
  PieceCounts& inserted = user.Of<Pieces>().inserted[targetID];
  // The reward is found before the target is emptied. If there is no item for this user, the
  // pieces stay where they are.
  const ItemTBLData* reward = target && IsFull(*target, inserted) ? ItemFor(user, target->itemUID) : nullptr;
  if (!reward) return session.Reply(kRefused);
  // Back to zero, so the same target can be filled again.
  inserted = {};
  user.GiveUntold(reward->uID, 1);
  SendGifts(session);
  session.Reply(kOK, targetID);
}
