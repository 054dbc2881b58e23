/*
 * Shows a card's training as a row of marks, one for each phase. SetPhase goes through the marks
 * and either makes one blink or stops its blinking and gives it the colour of its grade.
 */
#include "team/growth/training/TrainingPhaseUI.h"

#include "cards/PlayerBase.h"
#include "engine/ui/Tween.h"
#include "ui/look/ContentsColorTBL.h"
#include "ui/screens/UIUtil.h"

COMPONENT(TrainingPhaseUI)

namespace {

Color ColorOf(TrainingGrade grade) {
  using enum ContentsColorData::Color_Grade;
  constexpr std::array kColors{C, A, S, SS};
  // Grades count from 1: grade 1 takes index 0 and grade 4 index 3. A grade of 0 gives -1, which
  // is no index, and so grey.
  int index = ToInt(grade) - 1;
  return HasIndex(kColors, index) ? ContentsColorTBL::GetColor_Grade(kColors[index]) : Color::Bytes(80, 80, 80);
}

}  // namespace

void TrainingPhaseUI::Describe(Fields& f) { FIELD(sprite_phase); }

void TrainingPhaseUI::SetPhase(const Ptr<PlayerBase>& player) {
  // Without a card the marks stay as they were.
  if (!player) return;
  for (int index = 0; index < Count(sprite_phase); ++index) {
    Ref<Sprite> mark = sprite_phase[index];
    if (!mark) continue;
    auto phase = static_cast<TrainingPhase>(index + 1);
    if (player->IsTrainingPossible(phase)) {
      mark->color = ContentsColorTBL::GetColor(17);
      TweenAlpha::Begin(mark->object(), 0.5f, 0.1f, Ease::In)->repeat = Repeat::PingPong;
    } else {
      // The mark may still be blinking from an earlier call, and a running tween would go on
      // changing its alpha.
      UIUtil::SetEnable(mark->object().Get<TweenAlpha>(), false);
      SetGrade(phase, player->training.GetGrade(phase));
    }
  }
}

void TrainingPhaseUI::SetGrade(TrainingPhase phase, TrainingGrade grade) {
  UIUtil::SetColor(AtOrEmpty(sprite_phase, ToInt(phase) - 1), ColorOf(grade));
}
