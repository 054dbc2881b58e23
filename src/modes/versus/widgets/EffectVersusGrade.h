#pragma once

#include "modes/versus/widgets/RankGradeIconUI.h"
#include "ui/screens/UIBase.h"

class ClipPlayer;
struct VersusInfo;

/// The users' points put them into classes. This turns the emblem of the user's old class into that of the new one,
/// over the whole screen.
class EffectVersusGrade : public UIBase {
 public:
  NESTED_ENUM(Type, int, None = -1, NewWeek, Up, Down)

  static Ref<EffectVersusGrade> Open(const VersusInfo& info, Type type);
  static void Close();

  void Describe(Fields& f) override;
  bool isPlaying() const;

 private:
  void SetGradeUIs(const VersusInfo& info, Type type);
  void SetDesc(const VersusInfo& info, Type type);
  /// Hides the effect at its end, and then reveals the mission of a new week.
  void OnUpdate() override;

  /// Despite its name, `uiNextRankGrade` is the glow around `uiCurrRankGrade`.
  RankGradeIconUI uiPrevRankGrade, uiCurrRankGrade, uiNextRankGrade;
  Ref<Label> label_Desc;
  Ref<ClipPlayer> anim;
};
