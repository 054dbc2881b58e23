#pragma once

#include "ui/screens/UIBase.h"

class VersusMatchMiddle;
class VersusMatchNormalBottom;
class VersusMatchTop;
struct VersusInfo;

/// Both teams before the first pitch: what they play for, their starters and their standing.
class VersusMatchStartSceneUI : public UIBase {
 public:
  void Describe(Fields& f) override;
  void Apply(const VersusInfo& info, float time);
  void RefreshTime(float time);

 private:
  Ref<VersusMatchTop> uiMatchTop;
  Ref<VersusMatchMiddle> uiMatchMiddle;
  Ref<VersusMatchNormalBottom> uiMatchBottom;
};
