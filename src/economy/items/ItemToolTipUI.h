#pragma once

#include "ui/screens/UIBase.h"

class Label;

namespace Unit {

/// The box that `ItemToolTip` shows; it follows the object that it explains.
class ItemToolTipUI : public UIBase {
 public:
  void Describe(Fields& f) override;
  void Show(const Text& text, const Ref<Object>& go);
  void Hide();

 protected:
  void OnLateUpdate() override { Follow(); }

 private:
  void Follow();

  Ref<Label> label_tooltip;
  Ref<Object> go_Box, go_attached;
};

}  // namespace Unit
