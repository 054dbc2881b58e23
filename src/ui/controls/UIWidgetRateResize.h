#pragma once

#include "engine/ui/Widget.h"

/// Sizes a widget so that it covers the screen without changing its aspect ratio.
class UIWidgetRateResize : public Component {
 public:
  void Describe(Fields& f) override;

  Ref<Widget> widget;
  /// The aspect that the widget keeps.
  Vec2 spriteSize{800, 480};

 protected:
  void OnStart() override;
  void OnLateUpdate() override;

 private:
  Vec2 screenSize{0};
};
