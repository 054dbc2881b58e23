#pragma once

#include "ui/boxes/MessageTypes.h"
#include "ui/screens/UIBase.h"

class EventPriceUI;
class TrainingGradeInfo;

/// The base of the popups that ask before a trained phase leaves its card: they show the phase and a price.
class TrainingQuestionUI : public UIBase {
 public:
  void Describe(Fields& f) override;
  bool Shuts() override;

 protected:
  Ref<TrainingGradeInfo> gradeInfo;
  Ref<EventPriceUI> cost;
  dgMsgInvoke onOkCancel;

 private:
  void OnClick_Ok() { Answer(MsgID::Ok); }
  void OnClick_Cancel() { Answer(MsgID::Cancel); }
  void Answer(MsgID id);
};
