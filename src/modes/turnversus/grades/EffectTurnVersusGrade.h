#pragma once

#include "modes/versus/widgets/RankGradeIconUI.h"
#include "ui/screens/UIBase.h"

/// The points of a week decide on the user's grade. This turns the emblem of last week's grade into that of the new
/// week, over the whole screen, and then closes.
class EffectTurnVersusGrade : public UIBase {
 public:
  static void Open();

  void Describe(Fields& f) override;

 private:
  void Close() { SetActive(false); }

  RankGradeIconUI uiPrevRankGrade, uiCurrRankGrade;
  Ref<Label> label_Desc;
};
