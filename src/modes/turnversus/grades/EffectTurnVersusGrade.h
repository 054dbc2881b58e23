#pragma once

#include "modes/versus/widgets/RankGradeIconUI.h"
#include "ui/screens/UIBase.h"

/// Shows over the whole screen how the emblem of last week's grade turns into that of the new week, and then closes.
/// The user's grade follows from their points of the week.
class EffectTurnVersusGrade : public UIBase {
 public:
  static void Open();

  void Describe(Fields& f) override;

 private:
  void Close() { SetActive(false); }

  RankGradeIconUI uiPrevRankGrade, uiCurrRankGrade;
  Ref<Label> label_Desc;
};
