#pragma once

#include "ui/screens/UIBase.h"

class ExpireTimer;
class Label;

/// The bar above the lobby of a weekly mode: the week, the time until it closes, and the user's tickets.
class WeekBarUI : public UIBase {
 public:
  /// Returns a text like "2026 season · Week 3". The year is that of the Sunday that ends the current week, in
  /// universal time, by which the server counts the weeks.
  static std::string Title(int week);

  void Describe(Fields& f) override;

 protected:
  void ShowWeek(int week, const ExpireTimer& end);
  void ShowTickets(int count, int most);
  static void GoToTicketShop();

 private:
  Ref<Label> label_DateTitle, label_TimeHour, label_TimeMinute, label_TimeSec, label_TicketCount;
};
