/*
 * Changes lineups and staff at the client's request, and sells further rosters. Apart from the
 * purchase, each change follows one path: a `Change` copies the old state, the answer edits the
 * user directly, and `Finish` either replies or puts the copies back. The answers therefore check
 * only that the cards and slots exist, and leave the rules of a roster to `IsLegalRoster`. A
 * refusal without `Finish` is possible only as long as nothing was edited.
 */
#include "cards/rosters/LineupSlot.h"
#include "cards/staff/StaffTBL.h"
#include "standin/Answer.h"
#include "standin/roster/RosterRules.h"
#include "team/roster/ManageRosterAddTBL.h"

namespace {

using namespace StandIn;

enum Refusal : uint8_t { kNoSuchCard = 1, kAgainstTheRules = 2, kCannotPay = 4 };

/// A change to one roster, which is taken back unless the roster is legal afterwards.
class Change {
 public:
  // Reads the roster's number from the packet, so it has to be created before the answer reads the
  // fields that follow.
  Change(Session& session, PacketRead& in) : user(session.user()), rosterNo(in.ReadByte()), session_(session) {}

  /// Finds a card's place in the lineup with or without a designated hitter. Pitchers have places only in the one with
  /// a designated hitter; in the other, the id 0 stands for the pitcher's turn at bat.
  LineupPlace* Find(int uniqueID, bool isWithDH) {
    return FindIf(user.lineup, [&](const LineupPlace& place) {
      return place.rosterNo == rosterNo && place.uniqueID == uniqueID && place.isWithDH == isWithDH;
    });
  }

  // Tests the roster as it is after the edit. The answer is written only if it is legal, while the
  // places it refers to are still unchanged in memory.
  void Finish(const auto&... answer) {
    if (IsLegalRoster(user, rosterNo)) return session_.Reply(kOK, rosterNo, answer...);
    user.lineup = lineup_;
    user.staffLineups = staff_;
    session_.Reply(uint8_t{kAgainstTheRules});
  }

  User& user;
  const uint8_t rosterNo;

 private:
  Session& session_;
  // Members are initialized in the order of their declaration, so `user` has to stay above these
  // copies. They must be taken before the first edit.
  const std::vector<LineupPlace> lineup_ = user.lineup;
  const std::array<StaffLineup, 2> staff_ = user.staffLineups;
};

// The writer keeps a reference, not a copy: it writes the place as it is at the time of the reply,
// and the place has to exist until then.
auto Written(const LineupPlace& place) {
  return [&](PacketWriter& out) { out.Write(place.uniqueID, place.position, place.index); };
}

bool IsInBattingOrder(const LineupPlace& place) {
  return !IsPitcherPosition(PlayerPosition(place.position)) && place.index < kBattingOrderSize;
}

}  // namespace

// Two players of the batting order exchange only their turns at bat, and keep their positions; in any other exchange,
// each takes the position of his new slot.
ANSWER(PROTOCOL_TYPE::R_TEAMCARD_SWAPLINEUP) {
  Change change(session, in);
  int destUID, srcUID, playerID;
  bool isMyPlayer, isWithDH;
  in.Into(destUID, playerID, isMyPlayer, srcUID, playerID, isMyPlayer, isWithDH);
  LineupPlace *a = change.Find(destUID, isWithDH), *b = change.Find(srcUID, isWithDH);
  if (!a || !b) return session.Reply(uint8_t{kNoSuchCard});
  // The cards trade places first, which also gives each the other's position. Within the batting
  // order, the second swap undoes that for the positions: if card 11 bats first as SS and card 22
  // fourth as CF, then 22 bats first as CF and 11 fourth as SS.
  std::swap(a->uniqueID, b->uniqueID);
  if (IsInBattingOrder(*a) && IsInBattingOrder(*b)) std::swap(a->position, b->position);
  change.Finish(Written(*a), Written(*b), isWithDH);
}

ANSWER(PROTOCOL_TYPE::R_TEAMCARD_SWAPLINEUP_POSITION) {
  Change change(session, in);
  int destUID, srcUID, playerID;
  bool isWithDH;
  in.Into(destUID, playerID, srcUID, playerID, isWithDH);
  LineupPlace *a = change.Find(destUID, isWithDH), *b = change.Find(srcUID, isWithDH);
  if (!a || !b) return session.Reply(uint8_t{kNoSuchCard});
  std::swap(a->position, b->position);
  change.Finish(Written(*a), Written(*b), isWithDH);
}

ANSWER(PROTOCOL_TYPE::R_TEAMCARD_SWAPINVEN) {
  Change change(session, in);
  int leaving, entering, playerID;
  in.Into(leaving, playerID, entering, playerID);
  LineupPlace *withDH = change.Find(leaving, true), *withoutDH = change.Find(leaving, false);
  if (!withDH) return session.Reply(uint8_t{kNoSuchCard});
  // A batter has a place in both lineups and is replaced in both, since they need the same
  // batters. A pitcher has just one, which then stands in for the second, also in the answer.
  if (!withoutDH) withoutDH = withDH;
  withDH->uniqueID = withoutDH->uniqueID = entering;
  change.Finish(leaving, entering, withDH->position, withDH->index, withoutDH->position, withoutDH->index);
}

ANSWER(PROTOCOL_TYPE::R_LINEUP_OPTIMIZE) {
  Change change(session, in);
  bool arePitchers = !in.ReadBoolean();
  auto places = in.ReadList([&] {
    LineupPlace place{.rosterNo = change.rosterNo};
    in.Into(place.uniqueID, place.position, place.index, place.isWithDH);
    return place;
  });
  // Takes out the whole half of the roster that the client sends anew. The new places may be
  // appended in any order, because the rules sort them by index.
  std::erase_if(change.user.lineup, [&](const LineupPlace& place) {
    return place.rosterNo == change.rosterNo && IsPitcherPosition(PlayerPosition(place.position)) == arePitchers;
  });
  std::ranges::copy(places, std::back_inserter(change.user.lineup));
  change.Finish(Counted<uint8_t>(
      places, [](PacketWriter& out, const LineupPlace& place) { out.Write(Written(place), place.isWithDH); }));
}

ANSWER(PROTOCOL_TYPE::R_TEAMSTAFF_SWAPINVEN) {
  Change change(session, in);
  User& user = change.user;
  int leaving, leavingID, entering, enteringID;
  in.Into(leaving, leavingID, entering, enteringID);
  const StaffData* row = user.staff.contains(entering) ? StaffTBL::Find(user.staff[entering].staffID) : nullptr;
  if (!row || !HasIndex(user.staffLineups, change.rosterNo - 1)) return session.Reply(uint8_t{kNoSuchCard});
  // The position of the entering staff member decides on the slot: position 1 is at index 0. The
  // one who leaves has to be in that very slot, and is 0 if it is empty.
  int& slot = At(user.staffLineups[change.rosterNo - 1], ToInt(row->position) - 1);
  if (slot != leaving) return session.Reply(uint8_t{kNoSuchCard});
  slot = entering;
  change.Finish(leaving, entering, leavingID, enteringID);
}

// The new roster starts with the players of the first, and without staff.
ANSWER(PROTOCOL_TYPE::R_ROSTER_PURCHASE) {
  User& user = session.user();
  uint8_t rosterNo = in.ReadByte();
  const ManageRosterAddData* price = ManageRosterAddTBL::Find(rosterNo);
  // Rosters are bought in order: with one roster, only number 2 is accepted.
  if (!price || rosterNo != user.rosterCount + 1 || user.cash < price->rosterAddCash)
    return session.Reply(uint8_t{kCannotPay});
  user.cash -= price->rosterAddCash;
  user.rosterCount = rosterNo;
  // A copy is needed, because adding to `user.lineup` can move its elements and would break a loop
  // over it. Renumbered, the copy also serves as the list in the answer.
  std::vector<LineupPlace> lineup = user.lineup;
  for (LineupPlace& place : lineup) {
    place.rosterNo = rosterNo;
    user.lineup.push_back(place);
  }
  session.Reply(kOK, rosterNo, user.cash, Counted<uint8_t>(lineup, [](PacketWriter& out, const auto& place) {
                  out.Write(place.rosterNo, place.position, place.index, place.uniqueID, place.isWithDH);
                }));
}

ANSWER(PROTOCOL_TYPE::N_MANAGEMENT_ENTER) {}
