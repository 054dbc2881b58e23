#include "match/presentation/results/MatchPlayerRecordListUI.h"

#include "app/helpers/GameObjectPool.h"
#include "engine/layout/Template.h"
#include "engine/scene/FieldList.h"
#include "engine/ui/Grid.h"
#include "engine/ui/ScrollView.h"
#include "match/presentation/results/MatchPlayerRecordListItemUI.h"
#include "match/simulation/records/TeamRecord.h"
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
  UIUtil::SetLabel(label_No, StringId{isPitcher() ? 900250 : 900254});
  UIUtil::SetLabel(label_Name, StringId{900251});
  UIUtil::SetLabel(label_Enchant, StringId{900252});
  UIUtil::SetLabel(label_Potision, StringId{900253});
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
