#pragma once

#include "ui/screens/UIBase.h"

class SeasonResultTopbarInfoUI;

/// What the pages of a stage's end share: a title bar, and a button whose event is `OnNextPage`.
class SeasonResultPageUI : public UIBase {
 public:
  void Describe(Fields& f) override;

  Callback<> onNextPage;

 protected:
  /// Beside the title stand the stage that has ended, or `series`, and the season's level.
  void SetTitlebarInfo(const Text& title);
  void SetTitlebarInfo(const Text& title, const Text& series);

 private:
  void OnNextPage();

  Ref<SeasonResultTopbarInfoUI> uiTopbarInfo;
  bool isNextSilent = false;
};
