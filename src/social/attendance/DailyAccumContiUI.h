#pragma once

#include "social/attendance/AccumulateGiftTBL.h"
#include "social/attendance/DailyBoardUI.h"

class Label;

/// Today's login gift and the next ones, either for all days on which the user has logged in or for consecutive days.
/// Today gets a stamp when its gift is granted.
class DailyAccumContiUI : public DailyBoardUI {
 public:
  void Describe(Fields& f) override;
  void Apply(int count);

  Callback<> onFinishedEffect;
  /// Today's gifts; empty until the animation of today's stamp has ended.
  std::vector<ItemUnit> received;

 protected:
  void EndCheckEffect(const std::vector<ItemUnit>& gifts) override;

 private:
  Ref<Label> label_Title;
  AccumulateGiftData::AttendType type = AccumulateGiftData::AttendType::None;
};
