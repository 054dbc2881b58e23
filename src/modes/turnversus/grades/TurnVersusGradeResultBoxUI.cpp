/*
 * Presents the closed week held by `TurnVersusManager`: its number, its grade with the reward, and
 * a row for each kind of play that the user made. Closing the box leads on to
 * `EffectTurnVersusGrade`, which reads the same `weeklyResult`, so the result must stay set until
 * then.
 */
#include "modes/turnversus/grades/TurnVersusGradeResultBoxUI.h"

#include "app/text/TextUtility.h"
#include "modes/turnversus/TurnVersusManager.h"
#include "modes/turnversus/grades/EffectTurnVersusGrade.h"
#include "ui/boxes/BoxFrames.h"
#include "ui/lists/ScrollViewUI.h"
#include "ui/screens/MainUI.h"
#include "ui/screens/UIUtil.h"

TEMPLATE("TurnVersus/Item/WeekRow", TurnVersusGradeResultListItem)
TEMPLATE("TurnVersus/TurnVersusGradeResultBoxUI", TurnVersusGradeResultBoxUI)

using namespace Manage::Utility;

void TurnVersusGradeResultListItem::Describe(Fields& f) { FIELDS(label_title, label_count, label_point); }

void TurnVersusGradeResultListItem::Apply(const TurnVersusActivePoint& row, int count) {
  UIUtil::SetLabel(label_title, TurnVersusActivePointTBL::GetTypeString(row.type));
  UIUtil::SetLabel(label_count, GetMoneyText(count));
  // Multiplied in 64 bits, so that a large count can't overflow an `int`.
  UIUtil::SetLabel(label_point, GetMoneyText(int64_t{count} * row.ActivePoint));
}

void TurnVersusGradeResultBoxUI::Open() {
  MainUI::ActiveUI<TurnVersusGradeResultBoxUI>(UI::TurnVersusGradeResultBoxUI, "TurnVersus/TurnVersusGradeResultBoxUI")
      ->Apply();
}

void TurnVersusGradeResultBoxUI::Describe(Fields& f) {
  PopupUI::Describe(f);
  FIELDS(baseframe, week, uiScrollView);
}

void TurnVersusGradeResultBoxUI::Apply() {
  constexpr StringId kWeek{915030};
  const TurnVersusManager& turnVs = TurnVersusManager::Inst();
  // `value()` throws if no week has been closed.
  const TurnVersus::WeeklyResult& result = turnVs.weeklyResult.value();
  baseframe->SetTitleString(GetStringFormat(kWeek, result.weeklyNo));
  // `weeklyPlayTurnCount` belongs to the new week, so the closed one needs its own count.
  week.Apply(result.activePoint, turnVs.preWeeklyPlayTurnCount);
  uiScrollView->RemoveAll();
  for (int index = 0; const TurnVersusActivePoint& kind : TurnVersusActivePointTBL::Rows()) {
    // The index advances for skipped kinds too, which keeps the record in step with the table:
    // with counts 0 and 2, the only row shown is that of the second kind.
    if (int count = AtOrEmpty(result.weeklyRecord, index++); count > 0)
      uiScrollView->AddItem<TurnVersusGradeResultListItem>()->Apply(kind, count);
  }
  uiScrollView->ResetPosition();
}

void TurnVersusGradeResultBoxUI::OnClose() {
  EffectTurnVersusGrade::Open();
  SetActive(false);
}
