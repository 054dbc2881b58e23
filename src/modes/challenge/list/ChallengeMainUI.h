#pragma once

#include "ui/screens/UIBase.h"

namespace Challenge {
struct ListInfo;
}
namespace Unit {
class ScrollViewUI;
}

/// All challenges that are open to the user, as a strip of cards.
class ChallengeMainUI : public UIBase {
 public:
  void Describe(Fields& f) override;
  void Init() override;
  void SetList();

  Callback<const Challenge::ListInfo&> onClickPlay;

 private:
  void OnClickRewardInfo();
  void OnClickWeeklyTeams();

  Ref<Unit::ScrollViewUI> uiScrollView;
};
