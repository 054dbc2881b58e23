#pragma once

#include "engine/ui/TouchArea.h"

/// Calls one callback with one stored argument when its object is clicked.
class UIEventComponent : public Component, public TouchListener {
 public:
  void AddCompanions() override { object().GetOrAdd<TouchArea>(); }
  /// Replaces the stored callback and argument.
  void AddClickAction(Callback<std::any> action, std::any arg);
  void OnClick() override { onClick(clickarg); }

  std::any clickarg;
  Callback<std::any> onClick;

 protected:
  void OnCreate() override { AddCompanions(); }
};
