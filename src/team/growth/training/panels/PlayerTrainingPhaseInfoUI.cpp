/*
 * Draws the button of one phase and reports clicks on it. Apply stores the phase and derives the
 * rest from the card: the number, the mark for a finished phase, the outline of the selected one
 * and the icon. StartEffect runs apart from this, as a routine that lasts as long as the clip
 * plays.
 */
#include "team/growth/training/panels/PlayerTrainingPhaseInfoUI.h"

#include "cards/PlayerBase.h"
#include "cards/growth/TrainingPhaseUI.h"
#include "cards/growth/UpgradeUtility.h"
#include "engine/scene/FieldList.h"
#include "engine/ui/ClipPlayer.h"
#include "ui/look/ContentsColorTBL.h"
#include "ui/screens/UIUtil.h"

COMPONENT(PlayerTrainingPhaseInfoUI)

void PlayerTrainingPhaseInfoUI::Describe(Fields& f) {
  FIELDS(sprite_Complete, sprite_Strok, texture_Icon, label_Number, ani_Effect);
  METHOD(OnClickPhase);
}

void PlayerTrainingPhaseInfoUI::Apply(const PlayerBase& player, TrainingPhase ownPhase, bool isSelected,
                                      bool isPassDownScene) {
  // Has to come first: SetIcon reads this member, and a click passes it to onClickPhase.
  phase = ownPhase;
  TrainingGrade grade = player.training.GetGrade(phase);
  UIUtil::SetLabel(label_Number, std::to_string(ToInt(phase)));
  SetComplete(grade);
  SetStroke(isSelected);
  // When a trained phase is being given away, no phase counts as trainable here, so none blinks.
  SetIcon(player, grade, !isPassDownScene && player.IsTrainingPossible(phase));
}

void PlayerTrainingPhaseInfoUI::SetComplete(TrainingGrade grade) {
  // A phase without a grade has not been trained, so its mark is hidden.
  UIUtil::SetActive(sprite_Complete, grade != TrainingGrade::None);
  UIUtil::SetColor(sprite_Complete, TeamManage::Upgrade::Utility::GetColor_TrainingGrade(grade, true));
}

void PlayerTrainingPhaseInfoUI::SetStroke(bool isSelected) {
  constexpr int kSelectedColor = 20, kPlainColor = 10;
  UIUtil::SetSprite(sprite_Strok, isSelected ? "STROK_002" : "STROK_001");
  UIUtil::SetColor(sprite_Strok, ContentsColorTBL::GetColor(isSelected ? kSelectedColor : kPlainColor));
}

void PlayerTrainingPhaseInfoUI::SetIcon(const PlayerBase& player, TrainingGrade grade, bool isTrainingPossible) {
  UIUtil::SetTexture(texture_Icon, TeamManage::Upgrade::Utility::GetTexture_TrainingIcon(player.isPitcher(), phase));
  // The icon is dereferenced, so the layout must provide one.
  TrainingPhaseUI::Paint(*texture_Icon, grade, isTrainingPossible);
}

Routine PlayerTrainingPhaseInfoUI::StartEffect() {
  // The clip's object is activated before the wait, which checks once a frame whether it is still
  // playing. Without a clip the wait ends at once.
  UIUtil::SetActive(ani_Effect, true);
  while (ani_Effect && ani_Effect->IsPlaying()) co_await NextFrame{};
  OffEffect();
}

// Also open to callers, who can hide the flash without waiting for the routine.
void PlayerTrainingPhaseInfoUI::OffEffect() { UIUtil::SetActive(ani_Effect, false); }
