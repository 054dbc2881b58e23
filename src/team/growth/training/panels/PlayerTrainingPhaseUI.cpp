/*
 * Draws a card's training for one selected phase: its title, what each grade gives or the enchant
 * level it needs, and the state of every phase button. A call to Apply redraws all of it from the
 * card, so it has to run again when the card or the selection changes. The buttons receive
 * onClickPhase only there, so set it first.
 */
#include "team/growth/training/panels/PlayerTrainingPhaseUI.h"

#include "app/text/TextUtility.h"
#include "cards/PlayerBase.h"
#include "cards/growth/ManageTrainingStepTBL.h"
#include "engine/scene/FieldList.h"
#include "team/growth/training/panels/PlayerTrainingPhaseInfoUI.h"
#include "team/growth/training/panels/TrainingGradeInfo.h"
#include "ui/screens/UIUtil.h"

COMPONENT(PlayerTrainingPhaseUI)

void PlayerTrainingPhaseUI::Describe(Fields& f) {
  FIELDS(mode, label_Title, label_PhaseEnchantInfo, gradeInfo, phase9, phaseInfo);
}

void PlayerTrainingPhaseUI::Apply(const PlayerBase& player, TrainingPhase selectedPhase) {
  const TrainingStepData* step = ManageTrainingStepTBL::Find(player.isPitcher(), selectedPhase);
  UIUtil::SetLabel(label_Title, step ? Manage::Utility::GetString(step->nameStrId) : "");
  SetGradeInfo(player, selectedPhase);
  for (int number = 0; const auto& button : phaseInfo) {
    // Phases count from 1, array places from 0: the first button becomes phase 1, the tenth phase
    // 10.
    TrainingPhase phase{++number};
    button->Apply(player, phase, phase == selectedPhase, mode == Mode::Source);
    button->onClickPhase = onClickPhase;
  }
}

void PlayerTrainingPhaseUI::SetGradeInfo(const PlayerBase& player, TrainingPhase phase) {
  constexpr StringId kOpensAtLevel{925680};
  bool isTrained = player.IsTrainingComplete(phase);
  // A receiving card shows gains only for phases it has trained; the other modes also show what a
  // phase open for training could give.
  bool showsGains = isTrained || (mode != Mode::Receiver && player.IsTrainingPossible(phase));
  bool showsOwnGains = isTrained && phase >= TrainingGradeInfo::kFirstRandomPhase;
  showsOwnGains ? phase9->Apply(player, phase) : phase9->SetActive(false);
  for (int number = 0; const auto& row : gradeInfo) {
    TrainingGrade grade{++number};
    // The rows and phase9 exclude each other. If phase 9 is open but untrained, the four rows show
    // the table's gains; once it is trained, they give way to the card's own.
    showsGains && !showsOwnGains ? row->Apply(player.isPitcher(), phase, grade) : row->SetActive(false);
    row->object().Find("go_Held")->SetActive(grade == player.training.GetGrade(phase));
  }

  const TrainingStepData* step = ManageTrainingStepTBL::Find(player.isPitcher(), phase);
  std::string needed = Manage::Utility::GetStringFormat(kOpensAtLevel, step ? step->enchant : 0);
  UIUtil::SetLabel(label_PhaseEnchantInfo, mode == Mode::Training ? needed : "-");
  UIUtil::SetActive(label_PhaseEnchantInfo, !showsGains && phase != TrainingPhase::None);
}

Routine PlayerTrainingPhaseUI::StartEffet(TrainingPhase phase) {
  return At(phaseInfo, ToInt(phase) - 1)->StartEffect();
}

void PlayerTrainingPhaseUI::OffEffect() {
  for (const auto& button : phaseInfo) button->OffEffect();
}
