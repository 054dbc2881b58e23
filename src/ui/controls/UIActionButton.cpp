/*
 * Ties a number and a callback to the clicks of a button. Active finds or adds the component on an
 * object and runs Init, which clears the earlier binding before it subscribes. Remove clears the
 * binding but leaves the component in place, so a later Active uses it again.
 */
#include "ui/controls/UIActionButton.h"

#include "engine/ui/Button.h"
#include "ui/screens/UIUtil.h"

COMPONENT(UIActionButton)

namespace {

// Turns a null component into a null object, so the overloads that take a component need no check
// of their own.
Ref<Object> ObjectOf(const Ref<Component>& component) { return component ? Ref<Object>(component->object()) : nullptr; }

}  // namespace

Ref<UIActionButton> UIActionButton::Active(const Ref<Object>& root, int actionKey, Callback<int> actionEvent,
                                           const Text& text, std::optional<UIColor> color) {
  if (!root) return {};
  Ref<UIActionButton> action = root->GetOrAdd<UIActionButton>();
  action->Init(actionKey, std::move(actionEvent));
  // Empty text leaves the label as it is; a colour can still be set without any text.
  if (!text.empty()) action->SetLabel(text);
  if (color) action->SetLabelColor(*color);
  return action;
}

Ref<UIActionButton> UIActionButton::Active(const Ref<Component>& root, int actionKey, Callback<int> actionEvent,
                                           const Text& text, std::optional<UIColor> color) {
  return Active(ObjectOf(root), actionKey, std::move(actionEvent), text, color);
}

Ref<UIActionButton> UIActionButton::Remove(const Ref<Object>& root) {
  Ref<UIActionButton> action = root ? root->Get<UIActionButton>() : nullptr;
  if (action) action->Clear();
  return action;
}

Ref<UIActionButton> UIActionButton::Remove(const Ref<Component>& root) { return Remove(ObjectOf(root)); }

void UIActionButton::Describe(Fields& f) {
  FIELD(actionKey);
  METHOD(OnClickItem);
}

void UIActionButton::Init(int activeKey, Callback<int> onAction) {
  // Takes off the earlier subscription, so that after repeated calls one click still calls the
  // action once. It also resets the key and callback, so it must come before they are set.
  Clear();
  actionKey = activeKey;
  actionEvent = std::move(onAction);
  // Without a Button the key and callback are still stored, but no click is subscribed.
  if (auto button = object().Get<Button>()) button->onClick.Add({this, &UIActionButton::OnClickItem});
}

void UIActionButton::Clear() {
  actionKey = 0;
  actionEvent = nullptr;
  // Removes by target instead of clearing the event, because other objects may listen to the same
  // button.
  if (auto button = object().Get<Button>()) button->onClick.Remove(*this);
}

void UIActionButton::SetLabel(const Text& text, std::optional<UIColor> color) {
  UIUtil::SetLabel(object(), "Label", text, color);
}

void UIActionButton::SetLabelColor(UIColor color) { UIUtil::SetColor(object().Find<Label>("Label"), color); }
