#include "match/presentation/widgets/ControlTimerUI.h"

#include "ui/screens/UIUtil.h"

TEMPLATE("GamePlay/Item/ControlTimer", ControlTimerUI)

void ControlTimerUI::TimerColor::Apply(int wholeSeconds) const {
  UIUtil::SetColor(sprite_Color, AtOrEmpty(colors, std::min(wholeSeconds, Count(colors) - 1)));
}

void ControlTimerUI::Apply(float seconds) {
  ShowWaiting(false);
  RefreshTime(seconds);
}

void ControlTimerUI::RefreshTime(float seconds) {
  if (!label_Time) return;
  if (seconds <= 0) ShowWaiting(true);
  UIUtil::SetLabel(label_Time, std::to_string(SecondsShown(seconds)));
  timeColor.Apply(SecondsShown(seconds) - 1);
}

void ControlTimerUI::ShowWaiting(bool isWaiting) {
  UIUtil::SetActive(label_Waiting, isWaiting);
  UIUtil::SetActive(sprite_VS, !isWaiting);
  UIUtil::SetActive(label_Time, !isWaiting);
}
