#pragma once

/// What a user has used or reached, each with the day of its first time. Processes share it, so it holds no pointer.
class Firsts {
 public:
  struct Entry {
    std::string_view what() const { return name.data(); }

    std::array<char, 32> name{};
    int day = 0;
  };

  void Note(std::string_view what, int day);
  /// None while it hasn't happened.
  std::optional<int> DayOf(std::string_view what) const;
  /// In the order in which they happened.
  std::span<const Entry> all() const { return {entries_.data(), size_t(count_)}; }

 private:
  std::array<Entry, 64> entries_{};
  int count_ = 0;
};
