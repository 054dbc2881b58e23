#pragma once

#include "ui/screens/UIResc.h"

/// The base of every screen, popup, bar and widget group.
class UIBase : public Component {
 public:
  /// Makes a screen under a parent, outside the slots of a `UIManager`.
  template <class T>
  static Ref<T> MakeUI(const Ref<Object>& uiParent, const UIResc& uiResc, bool active = true,
                       bool addComponent = false) {
    Ref<Object> copy = MakeCopy(uiParent, uiResc);
    if (!copy) return {};
    Ref<T> screen = addComponent ? copy->GetOrAdd<T>() : copy->Get<T>();
    SetUp(screen, *copy, active);
    return screen;
  }

  /// True if the object itself is switched on, even if one of its parents is off.
  virtual bool isActive() const { return object().activeSelf(); }
  /// Called once after the screen is attached, before it is first shown.
  virtual void Init() {}
  /// Called once before the screen's holder destroys it.
  virtual void Clear() {}
  /// Handles the back key; true when this screen has used it.
  virtual bool Shuts() { return false; }
  virtual void SetActive(bool value) { object().SetActive(value); }
  void SetStatic(bool value) { isStatic = value; }

  /// A static screen stays when a scene ends; `MainUI` removes the others.
  bool isStatic = false;

 private:
  static Ref<Object> MakeCopy(const Ref<Object>& uiParent, const UIResc& uiResc);
  static void SetUp(const Ref<UIBase>& screen, Object& copy, bool active);
};
