/*
 * Shows the grade box with fresh numbers at each opening. `Open` hands the current week from
 * `TurnVersusManager` to the block and the first tab, while `Init` fills the two panels that
 * depend only on tables.
 */
#include "modes/turnversus/grades/TurnVersusGradeInfoBoxUI.h"

#include "app/sound/AppSound.h"
#include "engine/ui/Toggle.h"
#include "modes/turnversus/TurnVersusManager.h"
#include "modes/turnversus/grades/TurnVersusGradeInfo.h"
#include "modes/turnversus/grades/TurnVersusRewardPanels.h"
#include "ui/screens/MainUI.h"

TEMPLATE("TurnVersus/TurnVersusGradeInfoBoxUI", TurnVersusGradeInfoBoxUI)

void TurnVersusGradeInfoBoxUI::Open() {
  const TurnVersusManager& turnVs = TurnVersusManager::Inst();
  auto box =
      MainUI::ActiveUI<TurnVersusGradeInfoBoxUI>(UI::TurnVersusGradeInfoBoxUI, "TurnVersus/TurnVersusGradeInfoBoxUI");
  box->week.Apply(turnVs.gradePoint(), turnVs.weeklyPlayTurnCount);
  box->grade->Apply(turnVs.weeklyInfo);
  // Selects the first tab again, whichever one the user chose last time.
  box->toggle_grade->Set(true);
}

void TurnVersusGradeInfoBoxUI::Describe(Fields& f) {
  PopupUI::Describe(f);
  FIELDS(week, toggle_grade, grade, reward, activePoint);
  METHOD(OnToggle);
}

void TurnVersusGradeInfoBoxUI::Init() {
  reward->Init();
  activePoint->Init();
}

void TurnVersusGradeInfoBoxUI::OnToggle() { AppSound::PlayUISound(UIEffectSound::MenuSelect); }
