/*
 * Colours one mark for each training phase of a card. A phase that can be trained now blinks in a
 * colour of its own, and any other shows the colour of its grade.
 */
#include "cards/growth/TrainingPhaseUI.h"

#include "cards/PlayerBase.h"
#include "cards/growth/UpgradeUtility.h"
#include "engine/ui/Sprite.h"
#include "ui/look/ContentsColorTBL.h"

COMPONENT(TrainingPhaseUI)

void TrainingPhaseUI::Describe(Fields& f) { FIELD(sprite_phase); }

void TrainingPhaseUI::Paint(Widget& mark, TrainingGrade grade, bool isTrainable) {
  using namespace TeamManage::Upgrade::Utility;
  constexpr int kTrainableColor = 17;
  mark.color = isTrainable ? ContentsColorTBL::GetColor(kTrainableColor) : GetColor_TrainingGrade(grade, false);
  // Set in both cases, so that a mark stops blinking once its phase can't be trained.
  SetBlinking(mark, isTrainable);
}

void TrainingPhaseUI::SetPhase(const Ptr<PlayerBase>& player) {
  if (!player) return;
  for (int number = 0; const Ref<Sprite>& mark : sprite_phase) {
    // The number rises even where a mark is missing, so the others keep their phases. The first
    // mark stands for phase 1.
    TrainingPhase phase{++number};
    if (mark) Paint(*mark, player->training.GetGrade(phase), player->IsTrainingPossible(phase));
  }
}
