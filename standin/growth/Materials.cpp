/*
 * Decides which cards, staff and items may be used up for growth, what they are worth, and removes
 * them. AreSpare() has to accept the materials before ExpFor() or TakeFrom() runs, since these
 * look up the IDs without a check.
 */
#include "standin/growth/Materials.h"

#include "cards/staff/StaffTBL.h"
#include "net/PacketRead.h"
#include "standin/roster/RosterRules.h"
#include "team/growth/materials/RulePlayerExpTBL.h"
#include "user/items/ItemTBL.h"

namespace StandIn {

bool IsSpare(const User& user, int cardID) {
  return user.cards.contains(cardID) && !user.cards.at(cardID).isLock && !IsFielded(user, cardID);
}

bool IsSpareStaff(const User& user, int staffID) {
  return user.staff.contains(staffID) && !user.staff.at(staffID).isLock &&
         std::ranges::none_of(user.staffLineups, [&](const auto& lineup) { return Contains(lineup, staffID); });
}

void Consume(User& user, int cardID) {
  user.cards.erase(cardID);
  // Equipment goes with its wearer, or it would refer to a card that is gone.
  std::erase_if(user.equipment, [&](const auto& piece) { return piece.second.wearer == cardID; });
}

int PiecesOf(const User& user, int stackID) { return user.items.contains(stackID) ? user.items.at(stackID).count : 0; }

int64_t StaffRate(const User& user, Staff::TeamEffectType effect) {
  double best = 0;
  for (const StaffLineup& lineup : user.staffLineups) {
    for (int id : lineup) {
      const StaffData* staff = user.staff.contains(id) ? StaffTBL::Find(user.staff.at(id).staffID) : nullptr;
      // Only the best effect counts, not the sum, and only from staff of the user's own team.
      // Effects of 1.5 and 2.5 give 3 after rounding.
      if (staff && staff->teamNo == user.teamNo && staff->teamEffectType == effect)
        best = std::max(best, staff->teamEffectValue);
    }
  }
  return std::llround(best);
}

Materials Materials::Read(PacketRead& in) {
  // Braces evaluate from left to right, which keeps the reads in the packet's order.
  return {in.ReadIDs(), in.ReadList([&] { return Pieces{in.ReadInt32(), in.ReadInt32()}; })};
}

bool Materials::AreSpare(const User& user, int targetID, ITEM_EFFECT_CATEGORY itemCategory) const {
  // The target is in the set from the start, so it can't be its own material. Repeated IDs fail as
  // well: two entries of 3 pieces from a stack of 4 would each pass alone.
  std::set<int> named{targetID};
  auto isSpareCard = [&](int id) { return named.insert(id).second && IsSpare(user, id); };
  auto isSpareItem = [&](Pieces pieces) {
    if (!named.insert(pieces.stackID).second || pieces.count < 1 || pieces.count > PiecesOf(user, pieces.stackID))
      return false;
    const ItemTBLData* item = ItemTBL::Find(user.items.at(pieces.stackID).itemID);
    return item && item->effectCategory() == itemCategory;
  };
  return std::ranges::all_of(cards, isSpareCard) && std::ranges::all_of(items, isSpareItem);
}

int64_t Materials::count() const {
  int64_t count = Count(cards);
  for (Pieces pieces : items) count += pieces.count;
  return count;
}

int64_t Materials::ExpFor(const User& user) const {
  int64_t exp = 0;
  for (int id : cards) exp += user.cards.at(id).price;
  for (auto [stackID, count] : items) exp += RulePlayerExpTBL::ExpOfItem(user.items.at(stackID).itemID) * count;
  return exp;
}

void Materials::TakeFrom(User& user, ITEM_EFFECT_CATEGORY itemCategory) const {
  for (int id : cards) Consume(user, id);
  for (auto [stackID, count] : items) user.Spend(stackID, itemCategory, count);
}

}  // namespace StandIn
