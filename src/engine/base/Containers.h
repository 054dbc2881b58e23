#pragma once

#include <algorithm>
#include <list>
#include <numeric>
#include <unordered_map>
#include <vector>

#include "engine/base/Format.h"

/// Whether `index`, a number or an enumeration, names an element of `list`.
template <class List, class Index>
bool HasIndex(const List& list, Index index) {
  return static_cast<size_t>(index) < std::size(list);
}

template <class List, class Index>
decltype(auto) At(List& list, Index index, std::source_location where = std::source_location::current()) {
  if (!HasIndex(list, index)) ThrowOutOfRange(static_cast<long long>(index), std::size(list), where);
  return list[static_cast<size_t>(index)];
}

/// The element, or the empty value of its type when there is none.
template <class List, class Index>
typename List::value_type AtOrEmpty(const List& list, Index index) {
  return HasIndex(list, index) ? list[static_cast<size_t>(index)] : typename List::value_type{};
}

template <class List>
int Count(const List& list) {
  return static_cast<int>(std::size(list));
}

template <class List, class Value>
bool Contains(const List& list, const Value& value) {
  return std::find(std::begin(list), std::end(list), value) != std::end(list);
}

/// The first element that passes `test`, or null.
template <class List, class Test>
auto FindIf(List& list, Test test) -> decltype(&*std::begin(list)) {
  auto found = std::find_if(std::begin(list), std::end(list), test);
  return found == std::end(list) ? nullptr : &*found;
}

/// -1, 0 or 1.
template <class T>
int Compare(const T& a, const T& b) {
  return a < b ? -1 : b < a ? 1 : 0;
}

/// The indexes from 0 to `count` - 1, sorted by `compare`; equal ones keep their order. Even if `compare` contradicts
/// itself, each index comes once.
std::vector<int> SortedOrder(int count, const std::function<int(int, int)>& compare);

template <class T, class Comparer>
void Sort(std::vector<T>& list, Comparer compare) {
  std::vector<T> sorted;
  sorted.reserve(list.size());
  for (int index : SortedOrder(Count(list), [&](int a, int b) { return compare(list[a], list[b]); })) {
    sorted.push_back(std::move(list[index]));
  }
  list = std::move(sorted);
}

/// A map that is walked in the order of insertion and whose values keep their address.
template <class K, class V>
class Map {
 public:
  using Entry = std::pair<const K, V>;

  Map() = default;
  Map(std::initializer_list<Entry> entries) {
    for (const auto& [key, value] : entries) Add(key, value);
  }
  Map(const Map& other) {
    for (const auto& [key, value] : other) Add(key, value);
  }
  Map(Map&&) = default;
  Map& operator=(Map other) {
    entries_.swap(other.entries_);
    index_.swap(other.index_);
    return *this;
  }

  /// Throws on a repeated key.
  V& Add(const K& key, V value) {
    auto [place, isNew] = index_.try_emplace(key);
    if (!isNew) throw GameError("repeated key " + KeyText(key));
    place->second = entries_.emplace(entries_.end(), key, std::move(value));
    return place->second->second;
  }
  V& Set(const K& key, V value) {
    V* old = Find(key);
    return old ? *old = std::move(value) : Add(key, std::move(value));
  }
  /// Adds an empty value when the key is new.
  V& operator[](const K& key) {
    V* old = Find(key);
    return old ? *old : Add(key, V{});
  }

  V* Find(const K& key) { return const_cast<V*>(std::as_const(*this).Find(key)); }
  const V* Find(const K& key) const {
    auto place = index_.find(key);
    return place == index_.end() ? nullptr : &place->second->second;
  }
  /// A copy of the value, or `fallback`.
  V Get(const K& key, V fallback = {}) const {
    const V* value = Find(key);
    return value ? *value : fallback;
  }
  bool Contains(const K& key) const { return index_.contains(key); }

  bool Remove(const K& key) {
    auto place = index_.extract(key);
    if (place) entries_.erase(place.mapped());
    return !place.empty();
  }
  void Clear() {
    index_.clear();
    entries_.clear();
  }

  size_t size() const { return entries_.size(); }
  bool empty() const { return entries_.empty(); }
  auto begin() { return entries_.begin(); }
  auto end() { return entries_.end(); }
  auto begin() const { return entries_.begin(); }
  auto end() const { return entries_.end(); }

 private:
  static std::string KeyText(const K& key) {
    if constexpr (std::is_constructible_v<FormatArgument, K>) return Format("{0}", key);
    return {};
  }

  std::list<Entry> entries_;
  std::unordered_map<K, typename std::list<Entry>::iterator> index_;
};
