#pragma once

#include "ui/screens/UIBase.h"

class SeasonResultTopbarInfoUI;

/// What the result pages of a season share: a title bar, and a button whose event is `OnNextPage`.
class SeasonResultPageUI : public UIBase {
 public:
  void Describe(Fields& f) override;

  Callback<> onNextPage;

 protected:
  /// These show the title, the level at which the season is played, and `series`. Without `series` they say whether
  /// this was the regular season or the post-season.
  void SetTitlebarInfo(const Text& title);
  void SetTitlebarInfo(const Text& title, const Text& series);

 private:
  void OnNextPage();

  Ref<SeasonResultTopbarInfoUI> uiTopbarInfo;
  bool isNextSilent = false;
};
