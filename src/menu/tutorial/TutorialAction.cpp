/*
 * Chooses the action class for a tutorial and turns step indexes into action numbers. Play records
 * both and calls Run; the subclass then moves the tutorial on through Pause, Stop or Hide.
 */
#include "menu/tutorial/TutorialAction.h"

#include "menu/tutorial/TutorialAction_Enchant.h"
#include "menu/tutorial/TutorialAction_InGame.h"
#include "menu/tutorial/TutorialAction_Roaster.h"
#include "menu/tutorial/TutorialUI.h"
#include "menu/tutorial/tables/TutorialTables.h"

Ptr<TutorialAction> TutorialAction::Get(TutorialKind kind, TutorialUI& ui) {
  if (kind == TutorialKind::InGame) return MakePtr<TutorialAction_InGame>(ui);
  if (kind == TutorialKind::Roaster) return MakePtr<TutorialAction_Roaster>(ui);
  if (kind == TutorialKind::Enchant) return MakePtr<TutorialAction_Enchant>(ui);
  return {};
}

void TutorialAction::Play(int index) {
  if (!HasIndex(parent.steps, index) || !parent.steps[index]->action) return;
  currentIndex = index;
  // Counts the earlier steps that ask for an action: if steps 0, 2 and 3 do, Play(3) gives type 2.
  currentType = std::ranges::count(parent.steps.begin(), parent.steps.begin() + index, true, &TutorialStepData::action);
  Run();
}

void TutorialAction::Pause() { parent.OnNextStep(currentIndex); }

void TutorialAction::Stop() {
  Resume();
  Pause();
}

void TutorialAction::Hide() { parent.Hide(currentIndex); }
