#include "modes/results/MatchRecordTapUI.h"

#include "app/sound/AppSound.h"
#include "engine/ui/Toggle.h"

TEMPLATE("Match/MatchRecordTapUI", MatchRecordTapUI)

void MatchRecordTapUI::Describe(Fields& f) {
  FIELD(uiToggle);
  METHOD(OnClickMatchRecord);
  METHOD(OnClickPitcherRecord);
  METHOD(OnClickBatterRecord);
}

void MatchRecordTapUI::Apply(Tap type) {
  currTap = type;
  At(uiToggle, HasIndex(uiToggle, type) ? type : Tap::Match)->Set(true);
}

void MatchRecordTapUI::OnChangeTap(Tap type) {
  AppSound::PlayUISound(UIEffectSound::Ok);
  if (std::exchange(currTap, type) != type) onClickTap(type);
}
