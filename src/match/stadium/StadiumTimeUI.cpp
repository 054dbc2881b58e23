#include "match/stadium/StadiumTimeUI.h"

#include "engine/base/Date.h"
#include "engine/ui/Label.h"

COMPONENT(StadiumTimeUI)

void StadiumTimeUI::Describe(Fields& f) { FIELD(uiLabelHour), FIELD(uiLabelMinute); }

void StadiumTimeUI::OnUpdate() {
  fTick += Time::delta;
  if (fTick < kRefreshSeconds) return;
  fTick = 0;
  DateTime now = DateTime::Now();
  uiLabelHour->SetText(now.ToString("HH"));
  uiLabelMinute->SetText(now.ToString("mm"));
}
