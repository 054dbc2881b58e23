#pragma once

class UIBase;

/// Names a screen's template and says where it comes from.
struct UIResc {
  UIResc() = default;
  UIResc(const char* name) : uiName(name) {}
  UIResc(std::string name, bool resc = true) : uiName(std::move(name)), isResc(resc) {}
  UIResc(const Ref<UIBase>& screen);

  bool isValid() const { return !uiName.empty() || uiBase; }
  /// The template itself, not a copy.
  Ref<Object> GetObject() const;

  std::string uiName;
  /// A screen that serves as the template; if it is set, the name is not used.
  Ref<UIBase> uiBase;
  /// False: the downloaded bundles are tried before the built-in resources.
  bool isResc = true;
};
