#pragma once

namespace Log {

/// Collects numbers for one event of the game log, such as the ids of its cards. There is a list for each key, and each
/// list becomes one text.
class LogStringUtility {
 public:
  enum class StringFormat { Comma, Hyphen };

  void Add(std::string_view key, int data) { dicData[std::string(key)].push_back(data); }
  void Add(std::string_view key, int val_1, int val_2) { dicData2[std::string(key)].emplace_back(val_1, val_2); }
  /// Clears the numbers of that key, or if there are none, its pairs. An empty key clears everything.
  void Clear(std::string_view key);

  /// Empty for an unknown format.
  std::string ToString(std::string_view key, StringFormat format) const;
  /// The numbers, separated by commas; "0" if there are none.
  std::string ToStringComma(std::string_view key) const;
  /// The pairs, like "5001-1,5002-3"; "0-0" if there are none.
  std::string ToStringHyphen(std::string_view key) const;

 private:
  std::map<std::string, std::vector<int>, std::less<>> dicData;
  std::map<std::string, std::vector<std::pair<int, int>>, std::less<>> dicData2;
};

}  // namespace Log
