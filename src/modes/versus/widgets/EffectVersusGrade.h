#pragma once

#include "modes/versus/widgets/RankGradeIconUI.h"
#include "ui/screens/UIBase.h"

class ClipPlayer;
struct VersusInfo;

/// Turns the emblem of the user's old class into that of his new one, over the whole screen.
// Partial: only after a match, not yet at the start of a week.
class EffectVersusGrade : public UIBase {
 public:
  NESTED_ENUM(Type, int, None = -1, NewWeek, Up, Down)

  static Ref<EffectVersusGrade> Open(const VersusInfo& info, Type type);
  static void Close();

  void Describe(Fields& f) override;
  bool isPlaying() const;

 private:
  void OnUpdate() override { SetActive(isPlaying()); }

  RankGradeIconUI uiPrevRankGrade, uiCurrRankGrade;
  Ref<Label> label_Desc;
  Ref<ClipPlayer> anim;
};
