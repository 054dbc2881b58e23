#pragma once

#include "ui/screens/UIBase.h"

/// The base of the screens that follow the choice of a club. Each has a back button, and one that leads to the next
/// step.
class TeamCreateStepUI : public UIBase {
 public:
  void Describe(Fields& f) override;
  bool Shuts() override;

  Callback<> onback;

 private:
  virtual void Proceed() = 0;
  void OnNext();
  void OnBack();
};
