#pragma once

namespace StandIn {
struct Account;
}

/// The value of everything that a user has, in gold: gold, diamonds, and all goods.
struct Worth {
  static Worth Of(const StandIn::Account& account);

  double all() const { return gold + diamonds * kDiamond + goods; }

  static constexpr int kDiamond = 200, kMileage = 100, kTrainingPoint = 20;
  double gold = 0, diamonds = 0, goods = 0;
};

/// What a fan has earned and spent by each kind of message. Processes share it, so it holds no pointer.
class Ledger {
 public:
  struct Entry {
    int count = 0;
    Worth earned, spent;
    std::array<char, 48> name{};
  };

  void Book(std::string_view what, const Worth& before, const Worth& after);
  void Add(const Ledger& other);
  /// Everything earned less everything spent.
  Worth Balance() const;
  /// The entries with any income or cost, the largest first.
  std::vector<Entry> Sorted() const;

 private:
  Entry& EntryOf(std::string_view name);

  std::array<Entry, 256> entries_{};
};
