#pragma once

#include "modes/versus/VersusTypes.h"
#include "ui/boxes/PopupUI.h"

class BaseFrameUI;
class Label;
struct VersusInfo;

/// A popup about one ranked mode, which its title names. Some also count the user's matches of the week towards the
/// number that the weekly reward requires.
class VersusModeBoxUI : public PopupUI {
 public:
  void Describe(Fields& f) override;

 protected:
  /// Shows the mode's name, and returns its record; null if there is no such mode.
  const VersusInfo* ApplyMode(Versus::eModeType mode);

  Versus::eModeType modeType = Versus::eModeType::Max;

 private:
  Ref<BaseFrameUI> frame;
  Ref<Label> label_MinMatchCount;
};
