/*
 * Shows a leader board of pitchers or batters, sorted by one record of the season's league
 * ranking. Each click changes the page, the filter or the order and then runs `Apply`, which
 * redraws the titles and rebuilds `entries` from a refreshed ranking. The scroll view gets its
 * rows through `FillRow`, which reads `entries` and the current column page. `Init` has to come
 * first, because it picks the sort column and connects the tags and the list.
 */
#include "modes/season/records/SeasonPlayerRecordListGroupUI.h"

#include "app/sound/AppSound.h"
#include "app/text/TextUtility.h"
#include "engine/layout/Template.h"
#include "engine/scene/FieldList.h"
#include "modes/results/SortTagUI.h"
#include "modes/season/SeasonManager.h"
#include "modes/season/records/SeasonPlayerRecordListItem.h"
#include "ui/lists/ScrollViewUI.h"
#include "ui/look/CustomColor.h"
#include "ui/screens/UIUtil.h"

TEMPLATE("Season/Records/LeaderBoard", SeasonPlayerRecordListGroupUI)

namespace {

using namespace Manage::Utility;
using enum UnitEnum::PlayerRecord;
using ColumnPage = SeasonPlayerRecordListGroupUI::ColumnPage;

// clang-format off
constexpr ColumnPage kPitching[] = {
    {{{P_ERA, {900143}}, {P_Game, {900146}}, {P_Win, {900121}}, {P_Lose, {900123}},
      {P_Save, {900124}}, {P_Hold, {900147}}, {P_Inning, {900133}}, {P_WHIP, {900137}}}},
    {{{P_PStrikeOut, {900129}}, {P_PHit, {900126}}, {P_PHomerun, {900127}}, {P_PRuns, {900128}},
      {P_Balls, {900110}}, {P_CG, {900131}}, {P_SHO, {900132}}, {P_QS, {900139}}}}};
// A column's place in its page decides which sort tag and which cell of a row show it, so moving
// an entry moves both together.
constexpr ColumnPage kBatting[] = {
    {{{B_AVG, {900115}}, {B_Game, {900146}}, {B_Bat, {900101}}, {B_AB, {900113}},
      {B_HIT, {900114}}, {B_Hit2, {900140}}, {B_Hit3, {900141}}, {B_Homerun, {900106}}}},
    {{{B_RBI, {900107}}, {B_Runs, {900108}}, {B_StealSuccess, {900112}}, {B_Balls, {900110}},
      {B_StrikeOut, {900109}}, {B_SLG, {900117}}, {B_OBP, {900116}}, {B_OPS, {900118}}}}};
// clang-format on

// These are true for rates, such as the earned run average, by which only players who have played enough are ranked.
bool IsRequireInning(UnitEnum::PlayerRecord type) { return type == P_ERA || type == P_WHIP; }
bool IsRequireBats(UnitEnum::PlayerRecord type) {
  return type == B_AVG || type == B_OBP || type == B_SLG || type == B_OPS;
}

}  // namespace

void SeasonPlayerRecordListGroupUI::Describe(Fields& f) {
  FIELDS(isPitcher, uiSortTag, label_Team, label_Name, label_NextRecord, uiDescLabel, Sprite_Left, Sprite_Right,
         svList);
  METHOD(OnClickTeamTitle);
  METHOD(OnClickNextRecord);
}

void SeasonPlayerRecordListGroupUI::Init() {
  constexpr StringId kPitcher{900307}, kBatter{900308}, kWhoIsListedPitching{911084}, kWhoIsListedBatting{911085};
  // The first page is still selected here, so pitchers start with `P_ERA` and batters with
  // `B_AVG`.
  sortType = columns().front().type;
  for (const auto& tag : uiSortTag)
    tag->onClickSortTag = {this, [this](PlayerRecord type, Unit::SortRecordTagUI&) { OnClickSortTag(type); }};
  svList->onWrapUpdate = {this, [this](Object& row, int, int index) { FillRow(row, index); }};
  UIUtil::SetLabel(label_Name, isPitcher ? kPitcher : kBatter);
  UIUtil::SetLabel(uiDescLabel, isPitcher ? kWhoIsListedPitching : kWhoIsListedBatting);
}

void SeasonPlayerRecordListGroupUI::Apply() {
  RefreshRecordTitle();
  RefreshRecordList();
}

const ColumnPage& SeasonPlayerRecordListGroupUI::columns() const {
  // The flag serves as the index: false is the first page, true the second.
  return (isPitcher ? kPitching : kBatting)[isNextRecord];
}

void SeasonPlayerRecordListGroupUI::RefreshRecordTitle() {
  constexpr StringId kMine{911087}, kLeague{911086}, kMainStats{911088}, kMoreStats{911078};
  UIUtil::SetLabel(label_Team, isUserTeam ? kMine : kLeague, CustomColor::Color_12);
  UIUtil::SetLabel(label_NextRecord, isNextRecord ? kMainStats : kMoreStats);
  UIUtil::SetColor(Sprite_Left, isNextRecord ? Color::White() : Color::Black());
  UIUtil::SetColor(Sprite_Right, isNextRecord ? Color::Black() : Color::White());
  // Turning the page leaves `sortType` alone. A list sorted by `P_ERA` keeps that order on the
  // second page, where no tag is marked because none of its eight columns has that type.
  for (int index = 0; const Column& column : columns())
    At(uiSortTag, index++)->Apply(column.type, column.name, column.type == sortType, sortLesser);
}

std::vector<Ptr<IRecord>> SeasonPlayerRecordListGroupUI::Ranking() const {
  SeasonManager::Inst().RefreshPlayerRecRanking();
  const Season::PlayerRecRanking& league = *SeasonManager::Inst().playerRecRanking();
  if (!isPitcher) {
    auto batters = league.GetBatterRecordRanking(sortType, IsRequireBats(sortType), true);
    return {batters.begin(), batters.end()};
  }
  auto pitchers = league.GetPitcherRecordRanking(sortType, IsRequireInning(sortType), true);
  // Records with a position before `SP` are dropped here, before the ranks are counted, so they
  // leave no gaps in the numbering.
  std::erase_if(pitchers, [](const auto& record) { return PlayerPosition(record->position) < PlayerPosition::SP; });
  return {pitchers.begin(), pitchers.end()};
}

void SeasonPlayerRecordListGroupUI::RefreshRecordList() {
  std::vector<Ptr<IRecord>> ranking = Ranking();
  if (sortLesser) std::ranges::reverse(ranking);
  entries.clear();
  for (int rank = 0; const Ptr<IRecord>& record : ranking) {
    // The rank goes up even for players that the filter hides. If the user's players come third
    // and seventeenth, their rows say 3 and 17, not 1 and 2.
    ++rank;
    if (!isUserTeam || SeasonManager::Inst().IsUserTeam(record->teamID)) entries.push_back({rank, record});
  }
  // `entries` must be complete by now, since `FillRow` looks up the rows of the list in it.
  svList->SetWrapContents(Count(entries));
  svList->ResetPosition();
}

void SeasonPlayerRecordListGroupUI::FillRow(Object& row, int index) const {
  // An index outside `entries` leaves the row as it is.
  if (!HasIndex(entries, index)) return;
  const auto& [rank, record] = entries[index];
  Ref<SeasonPlayerRecordListItem> item = row.Get<SeasonPlayerRecordListItem>();
  // The types are set on every fill, because the page may have been turned since this row was last
  // used.
  for (int cell = 0; const Column& column : columns()) item->SetRecordType(cell++, column.type);
  item->Apply(rank, record, isPitcher, SeasonManager::Inst().IsUserTeam(record->teamID));
  // The rank is padded to three digits: rank 7 gives `Index.007`.
  row.name = Format("Index.{0:000}", rank);
}

void SeasonPlayerRecordListGroupUI::OnClickTeamTitle() {
  AppSound::PlayUISound(UIEffectSound::Ok);
  isUserTeam = !isUserTeam;
  Apply();
}

void SeasonPlayerRecordListGroupUI::OnClickNextRecord() {
  AppSound::PlayUISound(UIEffectSound::Ok);
  isNextRecord = !isNextRecord;
  Apply();
}

void SeasonPlayerRecordListGroupUI::OnClickSortTag(PlayerRecord type) {
  // Must come before `sortType` changes, since it compares with the old column. A second click on
  // the same tag turns the order round and a third turns it back; a click on another tag starts
  // with `sortLesser` false.
  sortLesser = type == sortType && !sortLesser;
  sortType = type;
  Apply();
}
