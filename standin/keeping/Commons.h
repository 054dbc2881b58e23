#pragma once

namespace StandIn {

/// The name of a kind of record in the file.
template <class Record>
inline std::string_view keptAs;

/// All records of one kind that belong to no user, such as clubs and offers on the market. In the file each is a text
/// of its own, under the user key 0.
class CommonsBase {
 public:
  /// A kind of record, which `KEPT_IN_COMMON(Record)` makes known: its name, and how to make an empty collection.
  struct Kind {
    using Maker = std::unique_ptr<CommonsBase> (*)();
    Kind(std::string_view name, Maker make) : name(name), make(make), next(std::exchange(first, this)) {}

    std::string_view name;
    Maker make;
    const Kind* next;
    static inline const Kind* first = nullptr;
  };

  virtual ~CommonsBase() = default;
  /// Empty if there is no such record.
  virtual std::string Save(int key) const = 0;
  /// An empty text removes the record.
  virtual void Load(int key, const std::string& text) = 0;

  /// The keys of the records that the next commit has to save.
  std::set<int> edited;
};

template <class Record>
class Commons : public CommonsBase {
 public:
  /// For reading.
  const std::map<int, Record>& all() const { return records_; }
  const Record* Find(int key) const {
    auto found = records_.find(key);
    return found != records_.end() ? &found->second : nullptr;
  }
  /// For changing; a key that is new gets a record of its own.
  Record& Edit(int key) {
    edited.insert(key);
    return records_[key];
  }
  /// Adds a record that can be worked out again at any time: it enters the file only once it is edited.
  void Offer(int key, Record record) { records_.try_emplace(key, std::move(record)); }
  void Remove(int key) {
    edited.insert(key);
    records_.erase(key);
  }

 protected:
  std::map<int, Record> records_;
};

}  // namespace StandIn
