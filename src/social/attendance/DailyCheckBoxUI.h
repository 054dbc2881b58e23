#pragma once

#include "social/attendance/DailyCheckBox.h"
#include "ui/boxes/PopupUI.h"

class DailyAccum_ContinuousUI;
class DailyCheckUI;
class EventDailyCheckUI;
class Label;
class NewDailyCheckUI;
class Toggle;

/// Shows each attendance board under a tab of its own. A board has a gift for each day, and a stamp on each day that
/// the user has attended.
class DailyCheckBoxUI : public PopupUI {
 public:
  void Describe(Fields& f) override;
  void Init() override;

  void Open(DailyCheckBoxTapType type);
  void AdjustCheck(int day);
  void Renew();
  /// Changes to the next tab that has a gift today, if any.
  void GoOn();
  /// True while today's stamp is landing on the open board, after which its gift is shown.
  bool IsChecking() const;

 protected:
  void OnEnable() override;
  void OnDisable() override;
  void OnDestroy() override;

 private:
  void OnClickTap();
  void SetPage(DailyCheckBoxTapType type);
  bool HasPage(DailyCheckBoxTapType type) const;
  Routine ShowRemainTime();
  std::string GetNewDailyRemainTime() const;

  /// Indexed by `DailyCheckBoxTapType`.
  std::vector<Ref<Toggle>> toggleGroup;
  Ref<Label> label_NewDailyCheck_new, label_Event_2, label_NewDailyValue;
  Ref<DailyCheckUI> dailyCheckGroup;
  Ref<DailyAccum_ContinuousUI> dailyAccum_ContinuousGroup;
  Ref<NewDailyCheckUI> newDailyCheckMainGroup;
  Ref<EventDailyCheckUI> eventDailyWeekly, eventDailyPeriod;
  DailyCheckBoxTapType tapType = DailyCheckBoxTapType::None;
};
