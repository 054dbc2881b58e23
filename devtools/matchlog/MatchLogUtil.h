#pragma once

#include "ui/controls/UnitEnum.h"

class IRecord;

/// Builds the lines of a match log. Each call adds a comma and a field; "-" stands for what a record does not have.
class MatchLogUtil {
 protected:
  using PlayerRecord = UnitEnum::PlayerRecord;

  static void Append(std::string& sb, std::string_view strAppend, std::string_view strAppendEx = {});
  // The column's name with a tag.
  static void Append(std::string& sb, PlayerRecord type, std::string_view tag);
  static void Append(std::string& sb, PlayerRecord type, std::string_view user_tag, std::string_view other_tag);
  // Its value.
  static void Append(std::string& sb, PlayerRecord type, const IRecord* record);
  static void Append(std::string& sb, PlayerRecord type, const IRecord* user_rec, const IRecord* other_rec);
};
