/*
 * Fills the popup that asks before a phase is reset. It takes the grade from the caller but looks
 * up the price itself, so the running discount is the one at the time of opening.
 */
#include "team/growth/training/boxes/TrainingResetPopupUI.h"

#include "team/growth/training/TrainingPrices.h"
#include "team/growth/training/panels/TrainingGradeInfo.h"
#include "team/growth/widgets/EventPriceUI.h"
#include "ui/screens/MainUI.h"

TEMPLATE("BoxUI/Teammanage/TrainingResetPopupUI", TrainingResetPopupUI)

Ref<TrainingResetPopupUI> TrainingResetPopupUI::Open(Callback<> onOk, bool isPitcher, TrainingPhase phase,
                                                     TrainingGrade grade) {
  auto popup =
      MainUI::ActiveUI<TrainingResetPopupUI>(UI::TrainingResetPopupUI, "BoxUI/Teammanage/TrainingResetPopupUI");
  if (!popup) return {};
  popup->onOk = std::move(onOk);
  popup->gradeInfo->Apply(isPitcher, phase, grade);
  TrainingPrice price = TrainingPrice::OfReset(phase);
  // Passes the price before and after the discount, along with its rate.
  popup->cost->Apply(price.origin, price.cost(), price.evtRate);
  return popup;
}
