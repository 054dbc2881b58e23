#pragma once

#include "social/attendance/DailyBoardUI.h"
#include "social/attendance/EventGiftTBL.h"
#include "user/daily/EventDailyData.h"

class Label;
class ScrollView;

/// The days of an attendance event, and the bonus of its last day. The user claims each day's gifts with a button, and
/// the day then gets a stamp.
class EventDailyCheckUI : public DailyBoardUI {
 public:
  void Describe(Fields& f) override;
  void Apply();
  /// Stamps this day; call it when the server has granted the day's gifts.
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
  /// Null on a board that shows all its days at once.
  Ref<ScrollView> scrollView;
};
