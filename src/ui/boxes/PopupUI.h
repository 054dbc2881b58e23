#pragma once

#include "ui/screens/UIBase.h"

/// A popup that the user closes with its X or with the back key. OK closes it too and then calls `onOk`, unless the box
/// overrides `OnOk`.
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
