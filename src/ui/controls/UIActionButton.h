#pragma once

#include "ui/look/UIColor.h"

/// Makes the button on its object call `actionEvent` with the number `actionKey`.
class UIActionButton : public Component {
 public:
  /// Adds this component to `root` if it has none. `text` and `color` are for the label named "Label" inside `root`.
  static Ref<UIActionButton> Active(const Ref<Object>& root, int actionKey, Callback<int> actionEvent,
                                    const Text& text = {}, std::optional<UIColor> color = {});
  static Ref<UIActionButton> Active(const Ref<Component>& root, int actionKey, Callback<int> actionEvent,
                                    const Text& text = {}, std::optional<UIColor> color = {});
  static Ref<UIActionButton> Remove(const Ref<Object>& root);
  static Ref<UIActionButton> Remove(const Ref<Component>& root);

  void Describe(Fields& f) override;
  void Init(int activeKey, Callback<int> onAction);
  void Clear();
  void OnClickItem() { actionEvent(actionKey); }
  void SetLabel(const Text& text, std::optional<UIColor> color = {});
  void SetLabelColor(UIColor color);

  int actionKey = 0;
  Callback<int> actionEvent;
};
