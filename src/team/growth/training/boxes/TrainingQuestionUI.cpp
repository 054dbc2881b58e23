#include "team/growth/training/boxes/TrainingQuestionUI.h"

#include "app/sound/AppSound.h"
#include "engine/scene/FieldList.h"
#include "team/growth/training/panels/TrainingGradeInfo.h"
#include "team/growth/widgets/EventPriceUI.h"

void TrainingQuestionUI::Describe(Fields& f) {
  FIELDS(gradeInfo, cost);
  METHOD(OnClick_Ok);
  METHOD(OnClick_Cancel);
}

bool TrainingQuestionUI::Shuts() {
  OnClick_Cancel();
  return true;
}

void TrainingQuestionUI::Answer(MsgID id) {
  AppSound::PlayUISound(id == MsgID::Ok ? UIEffectSound::Ok : UIEffectSound::Cancel);
  SetActive(false);
  onOkCancel.CallOnce(id);
}
