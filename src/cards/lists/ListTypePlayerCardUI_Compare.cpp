/*
 * Orders player cards for the sortable columns of a list. HighFirst swaps its operands so that
 * high values lead, and passes ties on to CompareToPriorityUnits. That one ends with the unique
 * id, so two different cards don't tie and their order doesn't depend on how the list stood
 * before.
 */
#include "cards/lists/ListTypePlayerCardUI.h"

namespace {

using Self = ListTypePlayerCardUI;
using Item = const Ptr<PlayerBase>&;

// The key may be a field or a method, since std::invoke takes both. With 80 for a and 90 for b, it
// compares 90 to 80, which puts b first.
template <auto key>
int HighFirst(Item a, Item b) {
  int order = Compare(std::invoke(key, *b), std::invoke(key, *a));
  return order ? order : Self::CompareToPriorityUnits(a, b);
}

}  // namespace

int Self::CompareToPriorityUnits(Item a, Item b) {
  // Tuples compare from left to right, so rank matters only at equal overall, and enchant only at
  // equal rank.
  auto worth = [](const PlayerBase& card) { return std::tuple(card.overall(), card.rank, card.playerEnchant); };
  if (int order = Compare(worth(*b), worth(*a))) return order;
  if (int order = CompareNames(a->name(), b->name())) return order;
  return Compare(b->uniqueID, a->uniqueID);
}

int Self::AscCompareByPlayerID(Item a, Item b) { return HighFirst<&PlayerBase::playerID>(a, b); }
int Self::AscCompareByTeam(Item a, Item b) { return HighFirst<&PlayerBase::teamNo>(a, b); }
int Self::AscCompareByYear(Item a, Item b) { return HighFirst<&PlayerBase::year>(a, b); }
int Self::AscCompareByOverRall(Item a, Item b) { return HighFirst<&PlayerBase::overall>(a, b); }
int Self::AscCompareByPosition(Item a, Item b) { return HighFirst<&PlayerBase::mainPosition>(a, b); }
int Self::AscCompareBySkill(Item a, Item b) { return HighFirst<&PlayerBase::skillUID>(a, b); }
int Self::AscCompareByLocked(Item a, Item b) { return HighFirst<&PlayerBase::isLock>(a, b); }
int Self::AscCompareByPrice(Item a, Item b) { return HighFirst<&PlayerBase::price>(a, b); }
int Self::AscCompareByEquipCount(Item a, Item b) { return HighFirst<&PlayerBase::equipCount>(a, b); }
int Self::AscCompareByTrainingCount(Item a, Item b) { return HighFirst<&PlayerBase::GetCount_Training>(a, b); }

int Self::AscCompareByEnchant(Item a, Item b) {
  // Rank goes before enchant: rank 2 with enchant 1 comes ahead of rank 1 with enchant 9.
  int order = Compare(b->rank, a->rank);
  return order ? order : HighFirst<&PlayerBase::playerEnchant>(a, b);
}

int Self::AscCompareByName(Item a, Item b) {
  // Names need CompareNames, so HighFirst can't be used. The swap puts the last name first, while
  // the tie-break above lists names forwards.
  int order = CompareNames(b->name(), a->name());
  return order ? order : CompareToPriorityUnits(a, b);
}

int Self::AscCompareByPlayStyle(Item a, Item b) {
  // Not swapped, so the lowest play style leads.
  int order = Compare(a->playStyle, b->playStyle);
  return order ? order : CompareToPriorityUnits(a, b);
}
