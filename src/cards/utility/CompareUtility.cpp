/*
 * Orders cards and items by comparing two at a time. Low and High compare one key in either
 * direction, and Chain joins orders so that later ones break ties. The card comparers are built
 * from these and from each other: CompareByEnchantPoint falls back on CompareByPrice, which falls
 * back on the name. Equipment is compared through the tuples of EquipKeys. A result of 0 means
 * that the order sees no difference.
 */
#include "cards/utility/CompareUtility.h"

#include "app/helpers/Lists.h"
#include "cards/equipment/EquipListTBL.h"
#include "cards/staff/StaffBase.h"
#include "cards/utility/SearchUtility.h"
#include "user/items/ItemData.h"

namespace Manage::Utility {
namespace {

using Card = const Ptr<PlayerBase>&;
using enum PlayerAddStat;

// The key may be a data member or a method without arguments, as `std::invoke` takes both.
template <auto key>
int Low(Card left, Card right) {
  return Compare(std::invoke(key, *left), std::invoke(key, *right));
}

// Swaps the cards instead of negating the result, so it is the exact reverse of Low.
template <auto key>
int High(Card left, Card right) {
  return Low<key>(right, left);
}

/// Compares by several orders in turn; a later one only decides if all earlier ones find the cards equal.
template <CardComparer... orders>
int Chain(Card left, Card right) {
  // The fold stops at the first order with a nonzero result. With overalls 80 and 80 it goes on to
  // the name; with 80 and 75 the name is never compared.
  int result = 0;
  ((result = orders(left, right)) || ...);
  return result;
}

// Each of these is a pointer to a Chain instance fixed at compile time, so a new sort key needs
// only one line below.
template <auto key>
constexpr CardComparer* kLowThenName = Chain<Low<key>, CompareByName>;
template <auto key>
constexpr CardComparer* kHighThenName = Chain<High<key>, CompareByName>;

// The sort keys of an item, made for an ascending comparison.
struct EquipKeys {
  explicit EquipKeys(const ItemData& item) : id(item.nUniqueID) {
    // The grade is negated so that high grades come first: 5 becomes -5, which is below the -3 of
    // grade 3. Without an equipment row both keys keep the largest int, which puts the item last.
    if (auto* row = EquipListTBL::GetData(item.nItemEffValue)) grade = -row->grade, type = row->equipType;
  }
  auto byGrade() const { return std::tuple(grade, type, id); }
  auto byType() const { return std::tuple(type, grade, id); }

  // `type` copies `grade`, so `grade` must be declared before it.
  int grade = std::numeric_limits<int>::max(), type = grade, id;
};

}  // namespace

bool IsSamePerson(const PlayerBase& left, const PlayerBase& right) {
  // If either card is user-created, only the unique id counts, and the player numbers are not
  // compared.
  if (left.isMyPlayer || right.isMyPlayer) return left.uniqueID == right.uniqueID;
  return left.playerNO() == right.playerNO();
}

bool IsSamePerson(const PlayerBase& player, const StaffBase& staff) {
  // Player and staff numbers are compared directly, so a person who is both must have the same
  // number in both.
  return !player.isMyPlayer && player.playerNO() == staff.staffNO();
}

int CompareByName(Card a, Card b) { return CompareNames(a->name(), b->name()); }
int DesCompareByName(Card a, Card b) { return CompareByName(b, a); }

int CompareByOverRall(Card a, Card b) { return kHighThenName<&PlayerBase::overall>(a, b); }
int CompareByOverRall_Down(Card a, Card b) { return kLowThenName<&PlayerBase::overall>(a, b); }
int CompareByPrice(Card a, Card b) { return kHighThenName<&PlayerBase::price>(a, b); }
int CompareByPrice_Down(Card a, Card b) { return kLowThenName<&PlayerBase::price>(a, b); }
int CompareByTrainingPhase(Card a, Card b) { return kHighThenName<&PlayerBase::GetPhase_TrainingBest>(a, b); }
int CompareByTrainingPhase_Down(Card a, Card b) { return kLowThenName<&PlayerBase::GetPhase_TrainingBest>(a, b); }
int CompareByTrainingCount(Card a, Card b) { return kHighThenName<&PlayerBase::GetCount_Training>(a, b); }
int CompareByTrainingCount_Down(Card a, Card b) { return kLowThenName<&PlayerBase::GetCount_Training>(a, b); }
// Positions are sorted by their enum values.
int CompareByPosition(Card a, Card b) { return kLowThenName<&PlayerBase::position>(a, b); }
int CompareByMainPosition(Card a, Card b) { return kLowThenName<&PlayerBase::mainPosition>(a, b); }

// Equal experience falls through to the price, high first, and then to the name.
int CompareByEnchantPoint(Card a, Card b) { return Chain<High<&PlayerBase::enchantCurExp>, CompareByPrice>(a, b); }
int CompareByEnchantPoint_Down(Card a, Card b) { return kLowThenName<&PlayerBase::enchantCurExp>(a, b); }
int CompareAwakeningHighEXP(Card a, Card b) { return Chain<High<&PlayerBase::Get_AwakeningEXP>, CompareByPrice>(a, b); }
int CompareAwakeningLowEXP(Card a, Card b) {
  // The price order is turned round together with the experience, so cheap cards come first among
  // equals.
  return Chain<Low<&PlayerBase::Get_AwakeningEXP>, CompareByPrice_Down>(a, b);
}

// The orders from here on have no tie-break, so the sort decides how equal cards lie.
int CompareByEnchant(Card a, Card b) { return Low<&PlayerBase::playerEnchant>(a, b); }
int CompareByUniqueID(Card a, Card b) { return Low<&PlayerBase::uniqueID>(a, b); }
int CompareByPlayerID(Card a, Card b) { return Low<&PlayerBase::playerID>(a, b); }
int CompareByTeam(Card a, Card b) { return Low<&PlayerBase::teamNo>(a, b); }
int CompareByYear(Card a, Card b) { return Low<&PlayerBase::year>(a, b); }
int CompareByRecharter(Card a, Card b) { return Low<&PlayerBase::remainRecharter>(a, b); }
// False is below true, so unlocked cards come first.
int CompareByLocked(Card a, Card b) { return Low<&PlayerBase::isLock>(a, b); }

int ComparePlayerHighOverall(Card a, Card b) { return High<&PlayerBase::overall>(a, b); }
int ComparePlayerLatest(Card a, Card b) { return High<&PlayerBase::uniqueID>(a, b); }
// The flag's value is a member of a member, which one key cannot name; the swapped operands put
// high values first.
int CompareByRoster(Card a, Card b) { return Compare(b->rosterFlag.value, a->rosterFlag.value); }
int CompareBatterContact(Card a, Card b) { return High<&PlayerBase::GetContactStat>(a, b); }

// The stat is known only at run time, so it cannot be a template key of High. The operands are
// swapped to put high values first.
int CompareTargetStats(Card a, Card b, PlayerAddStat statType) {
  return Compare(b->GetStat(statType), a->GetStat(statType));
}
int CompareBatterRContact(Card a, Card b) { return CompareTargetStats(a, b, B_RContact); }
int CompareBatterLContact(Card a, Card b) { return CompareTargetStats(a, b, B_LContact); }
int CompareBatterPower(Card a, Card b) { return CompareTargetStats(a, b, B_Power); }
int CompareBatterSpeed(Card a, Card b) { return CompareTargetStats(a, b, B_Speed); }
int ComparePitcherPower(Card a, Card b) { return CompareTargetStats(a, b, P_Power); }
int ComparePitcherControl(Card a, Card b) { return CompareTargetStats(a, b, P_Control); }

int GetMultiCompare(Card a, Card b) {
  // CompareByOverRall already includes the name, so the enchant level decides only between cards
  // equal in both.
  return Chain<CompareByOverRall, High<&PlayerBase::playerEnchant>, ComparePlayerLatest>(a, b);
}

// Sorting by player id first puts copies side by side; within them the best overall leads.
int GetMultiCompareForEnchant(Card a, Card b) { return Chain<CompareByPlayerID, CompareByOverRall>(a, b); }

int GetAuctionCompare(Card a, Card b) {
  return Chain<High<&PlayerBase::playerEnchant>, CompareByName, High<&PlayerBase::teamNo>, High<&PlayerBase::position>,
               ComparePlayerLatest>(a, b);
}

int CompareEquipmentLatest(const Ptr<ItemData>& left, const Ptr<ItemData>& right) {
  return Compare(right->nUniqueID, left->nUniqueID);
}

// Items of equal grade are sorted by type, then by the lower unique id.
int CompareEquipmentHigh(const Ptr<ItemData>& left, const Ptr<ItemData>& right) {
  return Compare(EquipKeys(*left).byGrade(), EquipKeys(*right).byGrade());
}

// Type leads here, and the grade, still high first, orders the items within a type.
int CompareEquipmentType(const Ptr<ItemData>& left, const Ptr<ItemData>& right) {
  return Compare(EquipKeys(*left).byType(), EquipKeys(*right).byType());
}

int CompareString(std::string_view left, std::string_view right) { return CompareNames(left, right); }

CardList GetFilterPlayers(const CardList& players, PlayerPosition pos) {
  // Goes by the main position, not by `position`, which CompareByPosition uses.
  return Those(players, [&](Card card) { return card->mainPosition() == pos; });
}

CardList GetFilterPlayers(const CardList& players, bool bPitcher) {
  return Those(players, [&](Card card) { return card->isPitcher() == bPitcher; });
}

}  // namespace Manage::Utility
