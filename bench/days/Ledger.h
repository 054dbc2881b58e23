#pragma once

namespace StandIn {
struct Account;
}

/// What a user has, by what it would cost in gold: his gold, his diamonds, and all else that he owns.
struct Worth {
  static Worth Of(const StandIn::Account& account);

  double all() const { return gold + diamonds * kDiamond + goods; }

  static constexpr int kDiamond = 200, kMileage = 100, kTrainingPoint = 20;
  double gold = 0, diamonds = 0, goods = 0;
};

/// What each message has brought and cost. Processes share it, so it holds no pointer.
class Ledger {
 public:
  struct Entry {
    int count = 0;
    Worth earned, spent;
    std::array<char, 48> name{};
  };

  void Book(std::string_view what, const Worth& before, const Worth& after);
  void Add(const Ledger& other);
  /// Both sides of all entries.
  Worth Balance() const;
  /// Those that have moved anything, the most first.
  std::vector<Entry> Sorted() const;

 private:
  Entry& EntryOf(std::string_view name);

  std::array<Entry, 256> entries_{};
};
