#include "cards/lists/ListTypePlayerCardUI.h"

namespace {

using Self = ListTypePlayerCardUI;
using Item = const Ptr<PlayerBase>&;

int HighFirst(Self::CardComparer* key, Item a, Item b) {
  int order = key(b, a);
  return order ? order : Self::CompareToPriorityUnits(a, b);
}

}  // namespace

int Self::CompareByPlayerID(Item a, Item b) { return Compare(a->playerID(), b->playerID()); }
int Self::CompareByTeam(Item a, Item b) { return Compare(a->teamNo(), b->teamNo()); }
int Self::CompareByYear(Item a, Item b) { return Compare(a->year(), b->year()); }
int Self::CompareByOverRall(Item a, Item b) { return Compare(a->overall(), b->overall()); }
int Self::CompareByEnchant(Item a, Item b) { return Compare(a->playerEnchant, b->playerEnchant); }
int Self::CompareByRankup(Item a, Item b) { return Compare(a->rank, b->rank); }
int Self::CompareByPosition(Item a, Item b) { return Compare(a->mainPosition(), b->mainPosition()); }
int Self::CompareBySkill(Item a, Item b) { return Compare(a->skillUID, b->skillUID); }
int Self::CompareByLocked(Item a, Item b) { return Compare(a->isLock, b->isLock); }
int Self::CompareByUniqueID(Item a, Item b) { return Compare(a->uniqueID, b->uniqueID); }
int Self::CompareByPrice(Item a, Item b) { return Compare(a->price, b->price); }
int Self::CompareByEquipCount(Item a, Item b) { return Compare(a->equipCount(), b->equipCount()); }
int Self::CompareByTrainingCount(Item a, Item b) { return Compare(a->GetCount_Training(), b->GetCount_Training()); }
int Self::CompareByName(Item a, Item b) { return CompareNames(a->name(), b->name()); }
int Self::CompareByPlayStyle(Item a, Item b) { return Compare(b->playStyle, a->playStyle); }

int Self::CompareToPriorityUnits(Item a, Item b) {
  if (int order = CompareByOverRall(b, a)) return order;
  if (int order = CompareByRankup(b, a)) return order;
  if (int order = CompareByEnchant(b, a)) return order;
  if (int order = CompareByName(a, b)) return order;
  return CompareByUniqueID(b, a);
}

int Self::AscCompareByPlayerID(Item a, Item b) { return HighFirst(CompareByPlayerID, a, b); }
int Self::AscCompareByTeam(Item a, Item b) { return HighFirst(CompareByTeam, a, b); }
int Self::AscCompareByYear(Item a, Item b) { return HighFirst(CompareByYear, a, b); }
int Self::AscCompareByName(Item a, Item b) { return HighFirst(CompareByName, a, b); }
int Self::AscCompareByOverRall(Item a, Item b) { return HighFirst(CompareByOverRall, a, b); }
int Self::AscCompareByPosition(Item a, Item b) { return HighFirst(CompareByPosition, a, b); }
int Self::AscCompareByPlayStyle(Item a, Item b) { return HighFirst(CompareByPlayStyle, a, b); }
int Self::AscCompareBySkill(Item a, Item b) { return HighFirst(CompareBySkill, a, b); }
int Self::AscCompareByLocked(Item a, Item b) { return HighFirst(CompareByLocked, a, b); }
int Self::AscCompareByPrice(Item a, Item b) { return HighFirst(CompareByPrice, a, b); }
int Self::AscCompareByEquipCount(Item a, Item b) { return HighFirst(CompareByEquipCount, a, b); }
int Self::AscCompareByTrainingCount(Item a, Item b) { return HighFirst(CompareByTrainingCount, a, b); }

int Self::AscCompareByEnchant(Item a, Item b) {
  int order = CompareByRankup(b, a);
  return order ? order : HighFirst(CompareByEnchant, a, b);
}
