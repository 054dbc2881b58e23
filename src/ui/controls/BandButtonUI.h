#pragma once

#include "ui/screens/UIBase.h"

class Label;
class UIButtonEx;

/// A button that a band can cover, to say why it is not available.
class BandButtonUI : public UIBase {
 public:
  void Describe(Fields& f) override;
  void Init() override { SetActiveBand(false); }

  void SetActiveBand(bool bActive);
  /// Ignored while the band is shown.
  void SetButtonEnabled(bool bEnabled);

  std::string buttonText() const;
  void SetButtonText(const Text& text);
  std::string bandText() const;
  void SetBandText(const Text& text);

 private:
  Ref<UIButtonEx> buttonObject;
  Ref<Object> bandObject;
  Ref<Label> label_bandText;
};
