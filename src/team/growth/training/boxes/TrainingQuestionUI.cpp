/*
 * Registers the phase panel, the price and the OK handler for the popups built on this base.
 */
#include "team/growth/training/boxes/TrainingQuestionUI.h"

#include "engine/scene/FieldList.h"
#include "team/growth/training/panels/TrainingGradeInfo.h"
#include "team/growth/widgets/EventPriceUI.h"

void TrainingQuestionUI::Describe(Fields& f) {
  PopupUI::Describe(f);
  FIELDS(gradeInfo, cost);
  METHOD(OnOk);
}
