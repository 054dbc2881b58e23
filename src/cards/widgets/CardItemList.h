/*
 * Keeps an ordered list of card slots, in which `Add` skips duplicates, and looks them up by the
 * `uniqueID` each slot holds at that moment, so a slot that gets another card needs no update
 * here.
 */
#pragma once

#include "app/helpers/Lists.h"
#include "cards/widgets/CardItem.h"

namespace Unit {

/// Card slots, found by the unique id of the card that each shows.
template <std::derived_from<CardItem> T>
class CardItemList {
 public:
  bool isValid() const { return !lst.empty(); }
  int count() const { return Count(lst); }
  Ref<T> operator[](int index) const { return AtOrEmpty(lst, index); }

  void Add(const Ref<T>& slot) {
    if (std::ranges::find(lst, slot) == lst.end()) lst.push_back(slot);
  }
  Ref<T> Find(int uniqueID) const {
    return FirstOrEmpty(lst, [&](const Ref<T>& slot) { return slot && slot->uniqueID == uniqueID; });
  }
  void Remove(int uniqueID) { Remove(Find(uniqueID)); }
  // By value: a reference to an element of `lst` would change its target while `erase` moves the
  // others.
  void Remove(Ref<T> slot) { std::erase(lst, slot); }
  void RemoveAll() { lst.clear(); }
  void Sort(const std::function<int(const Ref<T>&, const Ref<T>&)>& compare) {
    if (compare) ::Sort(lst, compare);
  }

  std::vector<Ref<T>> lst;
};

}  // namespace Unit
