#pragma once

#include "ui/screens/UIBase.h"

/// A screen that is made from a template under a fixed parent when it is needed.
template <class T>
struct UIAttach {
  void Describe(Fields& f) {
    FIELD(root_object);
    FIELD(template_object);
  }

  bool isValid() const { return static_cast<bool>(uiObject); }

  void SetActive(bool value) {
    if (root_object) root_object->SetActive(value);
  }

  void Init() {
    if (!root_object || !template_object) return;
    uiObject = UIBase::MakeUI<T>(root_object, Ref<UIBase>(template_object));
    if (!uiObject) Log::Warning("[UI] ui object load & attach failed!");
  }

  void Clear() {
    if (uiObject) std::exchange(uiObject, nullptr)->Clear();
  }

  Ref<Object> root_object;
  Ref<T> template_object, uiObject;
};
