#include "modes/results/MatchPlayerRecordListItemUI.h"

#include "cards/records/BatterRecord.h"
#include "cards/records/PitcherRecord.h"
#include "cards/widgets/PlayerRecordUI.h"
#include "ui/screens/UIUtil.h"

TEMPLATE("Match/MatchPlayerRecordListItem", MatchPlayerRecordListItemUI)

auto MatchPlayerRecordListItemUI::Columns(bool isPitcher) -> std::span<const Column> {
  using enum UnitEnum::PlayerRecord;
  static constexpr Column kPitching[] = {
      {P_ERA, {900135}},        {P_Inning, {900133}}, {P_PRuns, {900128}}, {P_PHit, {900126}}, {P_PHomerun, {900127}},
      {P_PStrikeOut, {900129}}, {P_Balls, {900110}},  {P_BallD, {900111}}, {P_OBA, {900136}},  {P_WHIP, {900137}}};
  static constexpr Column kBatting[] = {
      {B_AVG, {900115}},  {B_AB, {900113}},    {B_HIT, {900114}},          {B_Homerun, {900106}}, {B_RBI, {900107}},
      {B_Runs, {900108}}, {B_Balls, {900110}}, {B_StealSuccess, {900112}}, {B_SLG, {900117}},     {B_OBP, {900116}}};
  return isPitcher ? kPitching : kBatting;
}

void MatchPlayerRecordListItemUI::Apply(const Ptr<IRecord>& record, bool isPitcher, int slotNo, bool isUserTeamMark) {
  if (Ptr<PitcherRecord> pitcher = record.As<PitcherRecord>(); pitcher && isPitcher) {
    NameAsPitcher(pitcher->order);
    SetPlayerInfo(*pitcher, pitcher->order, 1);
    SetPitcherTitle(*pitcher);
  } else if (Ptr<BatterRecord> batter = record.As<BatterRecord>(); batter && !isPitcher) {
    NameAsBatter(*batter);
    SetPlayerInfo(*batter, batter->lineup + 1, batter->order);
  } else {
    return;
  }
  SetBG(slotNo, isUserTeamMark);
  for (int index = 0; const Column& column : Columns(isPitcher)) SetRecordType(index++, column.type);
  if (uiRecord) uiRecord->Apply(record);
}

void MatchPlayerRecordListItemUI::SetPitcherTitle(const PitcherRecord& record) {
  using enum PitcherRecord::Type;
  constexpr StringId kNoDecision{910970};
  constexpr std::pair<PitcherRecord::Type, StringId> kDecisions[] = {
      {Save, {910974}}, {Hold, {910973}}, {Lose, {910972}}, {Win, {910971}}};
  auto* decision = FindIf(kDecisions, [&](const auto& each) { return record.GetRecord(each.first) > 0; });
  UIUtil::SetLabel(label_Idx, decision ? decision->second : kNoDecision);
}
