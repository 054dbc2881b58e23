#pragma once

#include "league/VersusTypes.h"
#include "ui/boxes/PopupUI.h"

class BaseFrameUI;
class Label;
struct VersusInfo;

/// A popup about one ranked mode, with the mode's name as its title. Some also show how many matches the user has
/// played this week, because the weekly reward requires a number of them.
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
