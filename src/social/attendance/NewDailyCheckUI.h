#pragma once

#include "social/attendance/DailyBoardUI.h"

class Label;

/// The daily gifts of the programme for new and returning users.
class NewDailyCheckUI : public DailyBoardUI {
 public:
  void Describe(Fields& f) override;
  /// Shows the days, and requests today's gift unless the user already has it.
  void Apply();

 protected:
  void EndCheckEffect(const std::vector<ItemUnit>& gifts) override;

 private:
  void OnMsgNewDailyReward();

  Ref<Label> label_Guide;
};
