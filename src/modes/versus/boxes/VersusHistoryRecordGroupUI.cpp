/*
 * Lists the records of a team's pitchers or batters in a table that the user can sort by column.
 * The column arrays drive both the sort tags and the cells, which keeps each tag over its own
 * figure. `Init` has to run before `Apply`, as it chooses the first sort column. From then on
 * `Refresh` rebuilds the table from `team`, `sortType` and `sortLesser`, and the last two survive
 * a change of team.
 */
#include "modes/versus/boxes/VersusHistoryRecordGroupUI.h"

#include "cards/records/TeamRecord.h"
#include "engine/layout/Template.h"
#include "engine/scene/FieldList.h"
#include "modes/results/PlayerRecordListItemUI.h"
#include "modes/results/SortTagUI.h"
#include "modes/season/awards/RecordOrder.h"
#include "ui/lists/ScrollViewUI.h"
#include "ui/screens/UIUtil.h"

TEMPLATE("Versus/VersusHistoryRecordGroupUI", VersusHistoryRecordGroupUI)

using UnitEnum::PlayerRecord;

namespace {

using enum PlayerRecord;

// A statistic and its title. The position in the array is also the index of the sort tag and of
// the cell.
struct Column {
  PlayerRecord type;
  StringId name;
};
// clang-format off
constexpr Column kBatting[] = {{B_AVG, {900115}}, {B_HIT, {900114}}, {B_Homerun, {900106}}, {B_RBI, {900107}},
                               {B_Runs, {900108}}, {B_StealSuccess, {900112}}, {B_SLG, {900117}}, {B_OBP, {900116}}};
constexpr Column kPitching[] = {{P_ERA, {900143}}, {P_Game, {900146}}, {P_Win, {900121}}, {P_Lose, {900123}},
                                {P_Save, {900124}}, {P_Inning, {900133}}, {P_PStrikeOut, {900129}}, {P_WHIP, {900137}}};
// clang-format on

std::span<const Column> ColumnsOf(bool isPitcher) { return isPitcher ? kPitching : kBatting; }

// Sorts its own copy of the pointers, so the team's order is untouched, and returns them as
// `IRecord`, so that `Refresh` needs one loop for both roles.
template <class Record>
std::vector<Ptr<IRecord>> BestFirst(std::vector<Ptr<Record>> records, PlayerRecord by) {
  Sort(records, [&](const auto& left, const auto& right) { return Season::CompareRecords(by, *left, *right); });
  return {records.begin(), records.end()};
}

}  // namespace

void VersusHistoryRecordGroupUI::Describe(Fields& f) { FIELDS(isPitcher, label_Name, label_Empty, uiSortTag, uiList); }

void VersusHistoryRecordGroupUI::Init() {
  constexpr StringId kPitcher{912101}, kBatter{912102};
  // Relies on `isPitcher` being set already. Batters start with `B_AVG`, pitchers with `P_ERA`.
  sortType = ColumnsOf(isPitcher).front().type;
  UIUtil::SetLabel(label_Name, isPitcher ? kPitcher : kBatter);
  for (const auto& tag : uiSortTag)
    tag->onClickSortTag = {this, [this](PlayerRecord type, Unit::SortRecordTagUI&) { OnClickSortTag(type); }};
}

void VersusHistoryRecordGroupUI::Apply(Ptr<TeamRecord> teamRecord) {
  team = std::move(teamRecord);
  Refresh();
}

void VersusHistoryRecordGroupUI::Refresh() {
  // The layout has to supply a tag for each column, which is eight for either role.
  for (int index = 0; const Column& column : ColumnsOf(isPitcher))
    At(uiSortTag, index++)->Apply(column.type, column.name, column.type == sortType, sortLesser);

  std::vector<Ptr<IRecord>> records;
  // Without a team the list stays empty and `label_Empty` is shown.
  if (team) records = isPitcher ? BestFirst(team->pitcherRecords, sortType) : BestFirst(team->batterRecords, sortType);
  if (sortLesser) std::ranges::reverse(records);
  uiList->RemoveAll();
  for (int no = 1; const Ptr<IRecord>& record : records) {
    Ref<PlayerRecordListItemUI> row = uiList->AddItem<PlayerRecordListItemUI>();
    for (int cell = 0; const Column& column : ColumnsOf(isPitcher)) row->SetRecordType(cell++, column.type);
    row->Apply(no++, record, isPitcher, false);
  }
  uiList->ResetPosition();
  UIUtil::SetActive(label_Empty, records.empty());
}

void VersusHistoryRecordGroupUI::OnClickSortTag(PlayerRecord type) {
  // Compares with the old `sortType`, so it must come before the assignment below. A second tap on
  // `P_ERA` turns the order round, a third turns it back, and a tap on `P_Win` starts with the
  // best again.
  sortLesser = type == sortType && !sortLesser;
  sortType = type;
  Refresh();
}
