/*
 * Sums up a team's match in short lines, one for each kind of feat, such as home runs or a
 * complete game. Apply asks for the feats in a fixed order, drops those that nobody achieved and
 * writes the rest into the labels. Each line comes from MainRecord, which sorts a copy of the
 * players by the statistic, cuts off those without an entry and names the leaders. The feat tables
 * supply the title and the comparison for each statistic.
 */
#include "modes/results/MatchResultTeamRecUI.h"

#include "app/text/TextUtility.h"
#include "cards/tables/PlayerTBL.h"
#include "engine/scene/FieldList.h"
#include "ui/screens/UIUtil.h"

TEMPLATE("Match/MatchResultTeamRecUI", MatchResultTeamRecUI)

namespace {

using Manage::Utility::GetString;
using Manage::Utility::GetStringFormat;
using Pitching = PitcherRecord::Type;
using Batting = BatterRecord::Type;

constexpr StringId kNothingNotable{911635}, kCaption{911636}, kNameAndCount{915058}, kNameAndStrikeOuts{915059};
constexpr int kMostNamed = 3;

template <class Record>
struct Feat {
  typename Record::Type type;
  StringId title;
  // Used as a sorting order. It has to put players with an entry before those without, because
  // MainRecord cuts the list at the first player who has none.
  int (*compare)(const Record&, const Record&);
};

// The order of this table is also the order of the pitching lines in Apply.
constexpr Feat<PitcherRecord> kPitchingFeats[] = {{Pitching::SHO, {900132}, PitcherRecord::CompareBySHO},
                                                  {Pitching::CG, {900131}, PitcherRecord::CompareByCG},
                                                  {Pitching::QS, {900139}, PitcherRecord::CompareByQS},
                                                  {Pitching::PStrikeOut, {900129}, PitcherRecord::CompareByPStrikeOut}};
constexpr Feat<BatterRecord> kBattingFeats[] = {{Batting::Homerun, {900106}, BatterRecord::CompareByHomerun},
                                                {Batting::Hit3, {900105}, BatterRecord::CompareByHit3},
                                                {Batting::Hit2, {900104}, BatterRecord::CompareByHit2},
                                                {Batting::StealSuccess, {900112}, BatterRecord::CompareByStealSuccess},
                                                {Batting::Hit1, {900103}, BatterRecord::CompareByHit1},
                                                {Batting::RBI, {900107}, BatterRecord::CompareByRBI}};

/// The player's name; empty if he is unknown.
std::string PlayerNameOf(const CountedRecord& record) {
  // A user-made player counts as unknown unless his unique ID is positive. His name comes from the
  // record, not from PlayerTBL.
  if (record.isMyPlayer) return record.uniqueID() > 0 ? AsTyped(record.playerName) : "";
  const PlayerData* player = PlayerTBL::Find(record.playerUID());
  return player ? player->name() : "";
}

std::string Mention(Pitching type, const std::string& name, int count) {
  // These three are named without a number; the other pitching types show their count.
  if (type == Pitching::QS || type == Pitching::CG || type == Pitching::SHO) return Format("  [8E97A7]{0}[-]", name);
  return "  " + GetStringFormat(type == Pitching::PStrikeOut ? kNameAndStrikeOuts : kNameAndCount, name, count);
}

// The unnamed type only selects this overload, since batting feats are all worded alike.
std::string Mention(Batting, const std::string& name, int count) {
  return " " + GetStringFormat(kNameAndCount, name, count);
}

/// Takes a copy of the list, because sorting the match's own list would reorder it on other panels, too.
template <class Record>
std::string MainRecord(std::vector<Ptr<Record>> players, typename Record::Type type, const auto& feats) {
  const Feat<Record>* feat = FindIf(feats, [&](const Feat<Record>& each) { return each.type == type; });
  if (feat) Sort(players, [&](const auto& left, const auto& right) { return feat->compare(*left, *right); });
  // Relies on the sort above. Home runs of 2, 1, 0, 0 leave the first two players; in an unsorted
  // 0, 2, 1 the cut would remove everybody.
  players.erase(std::ranges::find_if(players, [&](const auto& player) { return player->GetRecord(type) < 1; }),
                players.end());
  if (players.empty()) return {};

  std::string desc = GetStringFormat(kCaption, feat ? GetString(feat->title) : "");
  for (int place = 0; place < std::min(Count(players), kMostNamed); ++place) {
    std::string name = PlayerNameOf(*players[place]);
    // A player without a name is left out but still uses up one of the three places, so nobody
    // moves up to replace him.
    if (!name.empty()) desc += Mention(type, name, players[place]->GetRecord(type));
  }
  // With five players left, three places are used and the count is 2. With two it is -1, and
  // AndMore returns the text unchanged.
  return MatchResultTeamRecUI::AndMore(desc, Count(players) - kMostNamed);
}

}  // namespace

std::string MatchResultTeamRecUI::AndMore(const std::string& text, int others) {
  constexpr StringId kAndMore{910908};
  return others > 0 ? GetStringFormat(kAndMore, text, others) : text;
}

std::string MatchResultTeamRecUI::GetPitcherMainRecord(const TeamRecord& record, Pitching type) {
  return MainRecord<PitcherRecord>(record.pitcherRecords, type, kPitchingFeats);
}

std::string MatchResultTeamRecUI::GetBatterMainRecord(const TeamRecord& record, Batting type) {
  return MainRecord<BatterRecord>(record.batterRecords, type, kBattingFeats);
}

void MatchResultTeamRecUI::Describe(Fields& f) { FIELDS(label_title, unit_records); }

void MatchResultTeamRecUI::Apply(StringId title, const TeamRecord& record) {
  std::vector<std::string> lines;
  for (const auto& feat : kPitchingFeats) lines.push_back(GetPitcherMainRecord(record, feat.type));
  // RBI has an entry in kBattingFeats but gets no line on this panel.
  for (Batting type : {Batting::Homerun, Batting::Hit3, Batting::Hit2, Batting::StealSuccess, Batting::Hit1})
    lines.push_back(GetBatterMainRecord(record, type));
  // Feats without any player came back as empty text. They must go before the check below, or the
  // list would never be empty.
  std::erase(lines, "");
  if (lines.empty()) lines.push_back(GetString(kNothingNotable));

  UIUtil::SetLabel(label_title, title);
  // Runs over the labels, not the lines. Lines beyond the last label are dropped, so feats late in
  // the order are the first to go, and spare labels are written too, which replaces their earlier
  // text.
  for (int line = 0; line < Count(unit_records.labels); ++line) unit_records.Apply(line, AtOrEmpty(lines, line));
}
