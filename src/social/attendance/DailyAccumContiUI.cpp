/*
 * Fills a strip of up to seven gifts that begins with today's, and keeps today's gifts for the
 * owner once the stamp has landed.
 */
#include "social/attendance/DailyAccumContiUI.h"

#include "app/text/TextUtility.h"
#include "engine/scene/FieldList.h"
#include "ui/screens/UIUtil.h"

COMPONENT(DailyAccumContiUI)

void DailyAccumContiUI::Describe(Fields& f) {
  DailyBoardUI::Describe(f);
  FIELD(label_Title);
  f("attendType", type);
}

void DailyAccumContiUI::Apply(int count) {
  constexpr StringId kInAll{936053}, kInARow{936054};
  constexpr int kCells = 7;
  UIUtil::SetLabel(label_Title, Manage::Utility::GetStringFormat(
                                    type == AccumulateGiftData::AttendType::Accumulate ? kInAll : kInARow, count));
  received.clear();
  Gifts gifts;
  // A count of 10 shows days 10 to 16, and a count of 0 starts at day 1. The first day without a
  // row ends the strip, so if the table stops at day 12, three cells are left.
  for (int day = std::max(count, 1); Count(gifts) < kCells; ++day) {
    const AccumulateGiftData* row = AccumulateGiftTBL::GetData(type, day);
    if (!row) break;
    gifts.push_back({day, {row->rewardItem, row->rewardItemCount}});
  }
  Fill(gifts);
  ShowAttended(count);
}

void DailyAccumContiUI::EndCheckEffect(const std::vector<ItemUnit>& gifts) {
  // Must be stored before the callback, which may read it at once.
  received = gifts;
  onFinishedEffect();
}
