#pragma once

/// What a fan has used or reached, with the day of the first time. Processes share it, so it holds no pointer.
class Firsts {
 public:
  struct Entry {
    std::string_view what() const { return name.data(); }

    std::array<char, 32> name{};
    int day = 0;
  };

  void Note(std::string_view what, int day);
  /// Empty if it has not happened yet.
  std::optional<int> DayOf(std::string_view what) const;
  /// All entries, in the order in which they happened.
  std::span<const Entry> all() const { return {entries_.data(), size_t(count_)}; }

 private:
  std::array<Entry, 64> entries_{};
  int count_ = 0;
};
