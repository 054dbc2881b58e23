#pragma once

#include "ui/screens/UIBase.h"

/// A popup that its X and the back key hide. Its OK hides it too and then calls `onOk`, unless the box overrides that.
class PopupUI : public UIBase {
 public:
  void Describe(Fields& f) override;
  bool Shuts() override;
  virtual void OnClose();

 protected:
  /// A box with an OK button names this method in its `Describe`.
  virtual void OnOk();

  Callback<> onOk;
};
