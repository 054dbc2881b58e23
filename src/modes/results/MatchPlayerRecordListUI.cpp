#include "modes/results/MatchPlayerRecordListUI.h"

#include "app/helpers/GameObjectPool.h"
#include "cards/records/TeamRecord.h"
#include "engine/layout/Template.h"
#include "engine/scene/FieldList.h"
#include "engine/ui/Grid.h"
#include "engine/ui/ScrollView.h"
#include "modes/results/MatchPlayerRecordListItemUI.h"
#include "ui/screens/UIUtil.h"

TEMPLATE("Match/MatchPlayerRecordListUI", MatchPlayerRecordListUI)

template <class Record>
static std::vector<Ptr<Record>> ThoseWhoPlayed(std::vector<Ptr<Record>> records,
                                               int (*compare)(const Record&, const Record&)) {
  std::erase_if(records, [](const Ptr<Record>& record) { return !record->isGamePlay(); });
  Sort(records, [&](const auto& left, const auto& right) { return compare(*left, *right); });
  return records;
}

void MatchPlayerRecordListUI::Describe(Fields& f) {
  FIELDS(recordType, sv, grid, label_No, label_Name, label_Enchant, label_Potision, label_Records);
}

void MatchPlayerRecordListUI::Init() {
  if (!goPool)
    goPool = GameObjectPool::MakeComponent(object(), LoadTemplate("Match/MatchPlayerRecordListItem"), 10, 10);
}

void MatchPlayerRecordListUI::ApplyTeam(const TeamRecord& team) {
  if (isPitcher()) return Apply(ThoseWhoPlayed(team.pitcherRecords, PitcherRecord::CompareByPotision));
  Apply(ThoseWhoPlayed(team.batterRecords, BatterRecord::CompareByLineupNo));
}

void MatchPlayerRecordListUI::SetRecordTitle() {
  constexpr StringId kDecoration{900250}, kNumber{900254}, kName{900251}, kBoost{900252}, kPosition{900253};
  UIUtil::SetLabel(label_No, isPitcher() ? kDecoration : kNumber);
  UIUtil::SetLabel(label_Name, kName);
  UIUtil::SetLabel(label_Enchant, kBoost);
  UIUtil::SetLabel(label_Potision, kPosition);
  for (int index = 0; const auto& column : MatchPlayerRecordListItemUI::Columns(isPitcher()))
    UIUtil::SetLabel(AtOrEmpty(label_Records, index++), column.caption);
}

void MatchPlayerRecordListUI::SetList(const std::vector<Ptr<IRecord>>& records) {
  SetRecordTitle();
  goPool->Remove(grid->object());
  for (int slotNo = 1; const Ptr<IRecord>& record : records)
    goPool->AddChild(grid->object())->Get<MatchPlayerRecordListItemUI>()->Apply(record, isPitcher(), slotNo++, false);
  sv->ResetPosition();
}
