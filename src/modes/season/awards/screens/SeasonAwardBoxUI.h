#pragma once

#include "ui/boxes/PopupUI.h"

class SeasonGoldenGloveUI;
class SeasonResultPlayerAwardPageUI;
class Toggle;

/// The races for the season's awards. Opens with the tab that was chosen last.
class SeasonAwardBoxUI : public PopupUI {
 public:
  static void Open();

  void Describe(Fields& f) override;

 private:
  void Apply();
  void OnClickTab();

  /// The four single awards, then the golden gloves.
  std::vector<Ref<Toggle>> toggle;
  Ref<SeasonResultPlayerAwardPageUI> AwardPage;
  Ref<SeasonGoldenGloveUI> GoldenGlove;
};
