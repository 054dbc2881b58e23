#pragma once

#include "modes/versus/lobby/VersusTopbarBoxUI.h"
#include "modes/versus/overview/VersusMainListItem.h"

class VersusManager;

/// The top bar above one panel for each ranked mode.
class VersusMainSceneUI : public UIBase {
 public:
  void Describe(Fields& f) override { FIELDS(uiTopBarBox, items); }
  void Apply(VersusManager& versus);

  Ref<VersusTopbarBoxUI> uiTopBarBox;
  /// Indexed by mode.
  std::vector<Ref<VersusMainListItem>> items;
};
