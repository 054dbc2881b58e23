#pragma once

/// A keyed store in which a new value replaces the old one.
template <class TKey, class TValue>
class Cache {
 public:
  explicit Cache(size_t capacity = 0) { values.reserve(capacity); }

  void Add(const TKey& key, TValue value) { values.insert_or_assign(key, std::move(value)); }
  /// The empty value when the key is absent.
  TValue Find(const TKey& key) const {
    auto place = values.find(key);
    return place == values.end() ? TValue{} : place->second;
  }
  bool Remove(const TKey& key) { return values.erase(key) > 0; }
  void Clear() { values.clear(); }
  int Count() const { return ::Count(values); }

  std::unordered_map<TKey, TValue> values;
};
