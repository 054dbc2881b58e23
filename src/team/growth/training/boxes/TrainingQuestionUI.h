#pragma once

#include "ui/boxes/PopupUI.h"

class EventPriceUI;
class TrainingGradeInfo;

/// The base of the popups that ask before a trained phase is taken back, or moved to another card: they show the phase
/// and a price.
class TrainingQuestionUI : public PopupUI {
 public:
  void Describe(Fields& f) override;

 protected:
  Ref<TrainingGradeInfo> gradeInfo;
  Ref<EventPriceUI> cost;
};
