/*
 * Turns record types into the column names and values of a CSV line. Names come from two tables
 * indexed by the distance from `B_Game` or `P_Game`; values come from the record object, either as
 * a stored count or as a computed figure. Both kinds of Append end in the one that writes the
 * comma, so a header and a data line that pass the same types in the same order stay aligned.
 */
#include "devtools/matchlog/MatchLogUtil.h"

#include "cards/records/BatterRecord.h"
#include "cards/records/PitcherRecord.h"

using UnitEnum::PlayerRecord;
using enum PlayerRecord;

namespace {

constexpr char kNothing[] = "-";
// The column names of the batters' records from `B_Game` on, and of the pitchers' from `P_Game` on.
constexpr const char* kBatterColumns[] = {"경기수", "타석",   "희생타", "1루타",  "2루타",  "3루타",     "홈런",
                                          "타점",   "득점",   "삼진",   "볼넷",   "사구",   "도루 시도", "도루 성공",
                                          "타수",   "안타수", "타율",   "출루율", "장타율", "OPS"};
constexpr const char* kPitcherColumns[] = {
    "출장수", "아웃카운트", "승리", "패배", "세이브", "상대타석", "희생타", "피안타", "피홈런",   "자책점", "탈삼진",
    "볼넷",   "사구",       "QS",   "완투", "완봉",   "이닝수",   "사사구", "방어율", "피안타율", "WHIP",   "홀드"};

// The distance is an index into the batters' column table and into the record's stored counts, so
// the enumeration and the table must keep the same order.
int BatterIndex(PlayerRecord type) { return ToInt(type) - ToInt(B_Game); }
int PitcherIndex(PlayerRecord type) { return ToInt(type) - ToInt(P_Game); }

std::string Whole(int value) { return std::to_string(value); }
// Three decimals for averages, so 0.25 becomes "0.250"; Rate writes 3.5 as "3.50".
std::string Average(float value) { return Format("{0:0.000}", value); }
std::string Rate(float value) { return Format("{0:0.00}", value); }

const char* ColumnOf(PlayerRecord type) {
  // The batters' table is tried first, so a pitcher's type reaches the second table only because
  // its distance from `B_Game` lies outside the first.
  if (HasIndex(kBatterColumns, BatterIndex(type))) return kBatterColumns[BatterIndex(type)];
  return HasIndex(kPitcherColumns, PitcherIndex(type)) ? kPitcherColumns[PitcherIndex(type)] : kNothing;
}

std::string ValueOf(PlayerRecord type, const BatterRecord& record) {
  switch (type) {
    case B_AB:
      return Whole(record.AB());
    case B_HIT:
      return Whole(record.HIT());
    case B_AVG:
      return Average(record.AVG());
    case B_OBP:
      return Average(record.OBP());
    case B_SLG:
      return Average(record.SLG());
    case B_OPS:
      return Average(record.OPS());
    default:
      // Types up to `B_StealSuccess` are read from the record by index. The later ones are
      // computed and need a case of their own above, or they come out as "-".
      return type >= B_Game && type <= B_StealSuccess ? Whole(record[BatterIndex(type)]) : kNothing;
  }
}

std::string ValueOf(PlayerRecord type, const PitcherRecord& record) {
  switch (type) {
    case P_Inning:
      return record.InningString();
    case P_BSD:
      return Whole(record.BSD());
    case P_ERA:
      return Rate(record.ERA());
    case P_OBA:
      return Average(record.OBA());
    case P_WHIP:
      return Rate(record.WHIP());
    // Hold lies behind the computed figures in the column table, outside the range that the
    // default reads by index, so it is fetched by the record's own type.
    case P_Hold:
      return Whole(record.GetRecord(PitcherRecord::Type::Hold));
    default:
      return type >= P_Game && type <= P_SHO ? Whole(record[PitcherIndex(type)]) : kNothing;
  }
}

}  // namespace

// The comma comes first, so the caller must have put the line's first field into `sb` already.
void MatchLogUtil::Append(std::string& sb, std::string_view strAppend, std::string_view strAppendEx) {
  sb.append(",").append(strAppend).append(strAppendEx);
}

void MatchLogUtil::Append(std::string& sb, PlayerRecord type, std::string_view tag) { Append(sb, ColumnOf(type), tag); }

void MatchLogUtil::Append(std::string& sb, PlayerRecord type, std::string_view user_tag, std::string_view other_tag) {
  Append(sb, type, user_tag);
  Append(sb, type, other_tag);
}

void MatchLogUtil::Append(std::string& sb, PlayerRecord type, const IRecord* record) {
  // A cast of a null pointer gives null too, so a missing record ends up as "-" just like one of
  // another class.
  auto* batting = dynamic_cast<const BatterRecord*>(record);
  auto* pitching = dynamic_cast<const PitcherRecord*>(record);
  Append(sb, batting ? ValueOf(type, *batting) : pitching ? ValueOf(type, *pitching) : kNothing);
}

void MatchLogUtil::Append(std::string& sb, PlayerRecord type, const IRecord* user_rec, const IRecord* other_rec) {
  Append(sb, type, user_rec);
  Append(sb, type, other_rec);
}
