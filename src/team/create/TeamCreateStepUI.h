#pragma once

#include "ui/screens/UIBase.h"

/// The base of the screens that follow the choice of a club; each has a button back and a button to the next step.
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
