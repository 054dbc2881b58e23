/*
 * Writes columns of a record into pairs of labels, one `RecordUI` for each column. Rows come from
 * the layout, from `FindUIs` or from `AddUI`, and `SetTypes` can point them at other columns
 * afterwards. `Apply` sends a real-life record to `RealText` and everything else, null included,
 * to `ApplyGame`, which picks the batting or the pitching side by the range that the column's type
 * lies in. Types must be set before `Apply`, since each row reads its own type while it draws.
 */
#include "cards/widgets/PlayerRecordUI.h"

#include "cards/PlayerBase.h"
#include "cards/records/RealRecord.h"
#include "cards/records/TotalRecord.h"
#include "cards/utility/StatUtility.h"
#include "ui/screens/UIUtil.h"

COMPONENT(Unit::PlayerRecordUI)

namespace Unit {

using UnitEnum::PlayerRecord;
using enum PlayerRecord;

namespace {

std::string Average(float value) { return Format("{0:#.000}", value); }
std::string Hundredths(float value) { return Format("{0:0.00}", value); }

/// The batting or the pitching part of a record; all zero if the record has none.
template <class Side>
Side SideOf(const Ptr<IRecord>& record, Side (TotalRecord::*sum)() const) {
  // A record that is already the wanted side is copied. A `TotalRecord` is asked for that side
  // through the member function `sum`. A null record fails both casts and ends up as zeros.
  if (auto* side = dynamic_cast<const Side*>(record.get())) return *side;
  if (auto* total = dynamic_cast<const TotalRecord*>(record.get())) return (total->*sum)();
  return Side(0, 0, 0);
}

std::string BattingText(const BatterRecord& record, PlayerRecord type) {
  switch (type) {
    case B_AB:
      return std::to_string(record.AB());
    case B_HIT:
      return std::to_string(record.HIT());
    case B_AVG:
      return Average(record.AVG());
    case B_OBP:
      return Average(record.OBP());
    case B_SLG:
      return Average(record.SLG());
    case B_OPS:
      return Average(record.OPS());
    default:
      // Plain counts are found by their distance from `B_Game`, so `BatterRecord::Type` must list
      // them in the same order as `PlayerRecord`: `B_Game` itself gives 0, the next type gives 1.
      // The cases above have accessors of their own.
      return std::to_string(record.GetRecord(BatterRecord::Type(ToInt(type) - ToInt(B_Game))));
  }
}

std::string PitchingText(const PitcherRecord& record, PlayerRecord type) {
  switch (type) {
    case P_Inning:
      return record.InningString();
    case P_BSD:
      return std::to_string(record.BSD());
    case P_ERA:
      return Hundredths(record.ERA());
    case P_OBA:
      return Format("{0:0.000}", record.OBA());
    case P_WHIP:
      return Hundredths(record.WHIP());
    case P_Hold:
      // Hold is looked up by name instead of by its distance from `P_Game`.
      return std::to_string(record.GetRecord(PitcherRecord::Type::Hold));
    default:
      // The same mapping as for batters, counted from `P_Game`; the order of `PitcherRecord::Type`
      // has to match.
      return std::to_string(record.GetRecord(PitcherRecord::Type(ToInt(type) - ToInt(P_Game))));
  }
}

std::string RealText(const RealRecord* record, PlayerRecord type) {
  using Real = PlayerBaseRecord;
  // Ties a column to its source in a real-life record. Columns that name no format are printed
  // with the plain `{0}`.
  struct Column {
    PlayerRecord type;
    Real source;
    std::string_view format = "{0}";
  };
  // A type that is missing here is shown as a dash by the last line of this function; `B_OPS` is
  // one such type.
  static constexpr Column columns[] = {{B_Homerun, Real::HOMERUN},
                                       {B_RBI, Real::RBI},
                                       {B_Runs, Real::Runs},
                                       {B_Balls, Real::Balls},
                                       {B_StealSuccess, Real::SB},
                                       {B_AB, Real::AB},
                                       {B_HIT, Real::HIT},
                                       {B_AVG, Real::AVG, "{0:#.000}"},
                                       {B_OBP, Real::OBP, "{0:#.000}"},
                                       {B_SLG, Real::SLG, "{0:#.000}"},
                                       {P_Win, Real::WIN},
                                       {P_Lose, Real::LOSE},
                                       {P_Save, Real::SAVE},
                                       {P_PStrikeOut, Real::SO},
                                       {P_Balls, Real::P_Balls},
                                       {P_Hold, Real::HOLD},
                                       {P_ERA, Real::ERA, "{0:0.00}"},
                                       {P_WHIP, Real::WHIP, "{0:0.00}"}};
  // Innings have their own text form, so they bypass the table of numbers.
  if (type == P_Inning) return record ? record->InningString() : "0";
  const Column* column = FindIf(columns, [&](const Column& one) { return one.type == type; });
  return column ? Format(column->format, record ? record->GetRecord(column->source) : 0.f) : "-";
}

}  // namespace

void RecordUI::FindUIs(const Ref<Object>& root) {
  label_Value = root->Find<Label>("Label_RecordValue");
  label_Name = root->Find<Label>("Label_RecordName");
}

void RecordUI::Apply(const Ptr<IRecord>& record) const {
  // The test for null comes first, so a missing record takes the game path and shows zeros.
  record && record->recordType() == RecordType::Real ? ApplyReal(record) : ApplyGame(record);
  UIUtil::SetLabel(label_Name, Manage::Utility::GetRecordName(enum_Type));
}

void RecordUI::ApplyGame(const Ptr<IRecord>& record) const {
  std::string text = "0";
  // `B_MinRange` and `B_MaxRange` are markers outside the range, hence the strict comparisons. A
  // type in neither range keeps the text "0".
  if (enum_Type > B_MinRange && enum_Type < B_MaxRange) {
    text = BattingText(SideOf(record, &TotalRecord::batting), enum_Type);
  } else if (enum_Type > P_MinRange && enum_Type < P_MaxRange) {
    text = PitchingText(SideOf(record, &TotalRecord::pitching), enum_Type);
  }
  UIUtil::SetLabel(label_Value, text);
}

void RecordUI::ApplyReal(const Ptr<IRecord>& record) const {
  UIUtil::SetLabel(label_Value, RealText(dynamic_cast<const RealRecord*>(record.get()), enum_Type));
}

void PlayerRecordUI::FindUIs() {
  records.clear();
  // Clears the old rows first, so that calling it again does not double them. Only batting types
  // are searched, up to and including `B_OPS`; `SetTypes(true)` can turn the rows found into
  // pitching columns.
  for (int type = ToInt(B_Game); type <= ToInt(B_OPS); ++type) AddUIs(PlayerRecord(type));
}

void PlayerRecordUI::AddUIs(PlayerRecord type) {
  Ref<Object> root = object().Find(NameOf(type));
  // A layout may leave out columns. Those get no row, so the index of a row is its place among the
  // objects found, not its type.
  if (!root) return;
  records.emplace_back().SetType(type);
  records.back().FindUIs(root);
}

void PlayerRecordUI::AddUI(PlayerRecord type, const Ref<Label>& value, const Ref<Label>& name) {
  // One label is enough for a row; with neither, nothing is added.
  if (value || name) records.push_back({type, value, name});
}

void PlayerRecordUI::Apply(const Ptr<IRecord>& record) {
  for (const RecordUI& row : records) row.Apply(record);
}

void PlayerRecordUI::SetType(int index, PlayerRecord type) {
  if (HasIndex(records, index)) records[index].SetType(type);
}

void PlayerRecordUI::SetTypes(bool isPitcher) {
  constexpr std::array kPitcher{P_ERA, P_Win, P_Lose, P_Save, P_Hold, P_Inning, P_WHIP, P_PStrikeOut, P_Balls};
  constexpr std::array kBatter{B_AB, B_AVG, B_HIT, B_Homerun, B_RBI, B_Runs, B_StealSuccess, B_Balls, B_OBP};
  // Both lists must have the same length, because the reference binds to either array and the
  // length is part of the array's type.
  const auto& types = isPitcher ? kPitcher : kBatter;
  // `SetType` skips an index without a row, so a shorter layout shows just the first columns. Rows
  // after the ninth keep their type.
  for (int column = 0; column < Count(types); ++column) SetType(column, types[column]);
}

void PlayerRecordUI::ShowCareer(const PlayerBase& player) {
  // Has to come before `Apply`, which reads the types. They stay set for later records too.
  SetTypes(player.isPitcher());
  Apply(MakePtr<RealRecord>(player));
}

}  // namespace Unit
