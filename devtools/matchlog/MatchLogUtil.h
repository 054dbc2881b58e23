#pragma once

#include "league/UnitEnum.h"

class IRecord;

/// Builds the lines of a match log. Each call adds a comma and a field, which is "-" if there is no such record.
class MatchLogUtil {
 protected:
  using PlayerRecord = UnitEnum::PlayerRecord;
  using enum UnitEnum::PlayerRecord;

  // The records that every log contains for both sides.
  static constexpr std::array kBatting{B_HIT,   B_Hit1,         B_Hit2, B_Hit3, B_Homerun, B_Balls,
                                       B_BallD, B_StealSuccess, B_AVG,  B_OBP,  B_SLG};
  static constexpr std::array kPitching{P_PStrikeOut, P_ERA, P_OBA, P_WHIP, P_QS};

  static void Append(std::string& sb, std::string_view strAppend, std::string_view strAppendEx = {});
  // These add the name of a column, with a tag that says whose it is.
  static void Append(std::string& sb, PlayerRecord type, std::string_view tag);
  static void Append(std::string& sb, PlayerRecord type, std::string_view user_tag, std::string_view other_tag);
  // These add the value of that column.
  static void Append(std::string& sb, PlayerRecord type, const IRecord* record);
  static void Append(std::string& sb, PlayerRecord type, const IRecord* user_rec, const IRecord* other_rec);
};
