#pragma once

#include "ui/screens/UIBase.h"

/// What the screens after the club's choice share: a way back and a way on.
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
