#pragma once

namespace StandIn {

/// The name under which the stand-in's database keeps records of this kind.
template <class Record>
inline std::string_view keptAs;

/// All records of one kind that belong to no user, such as clubs and offers on the market. The database keeps each as a
/// text of its own, under the user key 0.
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
  /// For changing. If there is no record with that key, this adds one.
  Record& Edit(int key) {
    edited.insert(key);
    return records_[key];
  }
  /// Adds a record that can be worked out again at any time, so the database keeps it only once it has been edited.
  void Offer(int key, Record record) { records_.try_emplace(key, std::move(record)); }
  void Remove(int key) {
    edited.insert(key);
    records_.erase(key);
  }

 protected:
  std::map<int, Record> records_;
};

}  // namespace StandIn
