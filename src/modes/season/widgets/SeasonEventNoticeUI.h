#pragma once

#include "engine/scene/Component.h"

class ToolTip;

/// A mark that shows while the server multiplies what season games earn; its tool tip says by how much.
class SeasonEventNoticeUI : public Component {
 public:
  void Describe(Fields& f) override;
  void Apply();

 private:
  Ref<ToolTip> toolTip_Event;
};
