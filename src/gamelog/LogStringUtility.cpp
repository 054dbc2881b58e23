/*
 * Joins the numbers or pairs stored under a key into one text, in the order they were added, and
 * builds it anew at each call. Reading leaves the lists as they are, so they grow until `Clear`.
 */
#include "gamelog/LogStringUtility.h"

namespace Log {

void LogStringUtility::Clear(std::string_view key) {
  if (key.empty()) {
    dicData.clear();
    dicData2.clear();
  } else if (auto numbers = dicData.find(key); numbers != dicData.end()) {
    // Empties the list but keeps its entry in the map.
    numbers->second.clear();
  } else if (auto pairs = dicData2.find(key); pairs != dicData2.end()) {
    pairs->second.clear();
  }
}

std::string LogStringUtility::ToString(std::string_view key, StringFormat format) const {
  if (format == StringFormat::Comma) return ToStringComma(key);
  if (format == StringFormat::Hyphen) return ToStringHyphen(key);
  return {};
}

std::string LogStringUtility::ToStringComma(std::string_view key) const {
  std::string text;
  if (auto numbers = dicData.find(key); numbers != dicData.end()) {
    // The comma goes before each number but the first, so 7, 8, 7 gives "7,8,7".
    for (int number : numbers->second) text += (text.empty() ? "" : ",") + std::to_string(number);
  }
  // A cleared list gives the same text as an unknown key.
  return text.empty() ? "0" : text;
}

std::string LogStringUtility::ToStringHyphen(std::string_view key) const {
  std::string text;
  if (auto pairs = dicData2.find(key); pairs != dicData2.end()) {
    for (auto [first, second] : pairs->second) text += Format("{0}{1}-{2}", text.empty() ? "" : ",", first, second);
  }
  return text.empty() ? "0-0" : text;
}

}  // namespace Log
