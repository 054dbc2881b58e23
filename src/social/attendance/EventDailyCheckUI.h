#pragma once

#include "social/attendance/DailyBoardUI.h"
#include "social/attendance/EventDailyData.h"
#include "social/attendance/EventGiftTBL.h"

class Label;
class ScrollView;

/// The days of an attendance event, and the bonus of its last one. Nothing is taken before the user asks for it.
class EventDailyCheckUI : public DailyBoardUI {
 public:
  void Describe(Fields& f) override;
  void Apply();
  /// Stamps this day, whose gifts have just come.
  void Adjust(int day);

 protected:
  void EndCheckEffect(const std::vector<ItemUnit>& gifts) override;

 private:
  const EventDailyData::EventData& event() const;
  void ShowDays();
  void ScrollToCurrent();
  void Claim();

  EventGiftData::AttendType type = EventGiftData::AttendType::None;
  Ref<Label> label_Title, label_LastTitle;
  /// Empty on a board whose days all fit.
  Ref<ScrollView> scrollView;
};
