#pragma once

#include "social/attendance/AccumulateGiftTBL.h"
#include "social/attendance/DailyBoardUI.h"

class Label;

/// The next gifts for days logged in, either in all or in a row, from today's on.
class DailyAccumContiUI : public DailyBoardUI {
 public:
  void Describe(Fields& f) override;
  void Apply(int count);

  Callback<> onFinishedEffect;
  /// Today's gifts, once their stamp has landed.
  std::vector<ItemUnit> received;

 protected:
  void EndCheckEffect(const std::vector<ItemUnit>& gifts) override;

 private:
  Ref<Label> label_Title;
  AccumulateGiftData::AttendType type = AccumulateGiftData::AttendType::None;
};
