/*
 * Declares the screen that sets the user's score beside his rival's. Both panels share one
 * structure, and each is bound, filled and animated by itself.
 */
#pragma once

#include "modes/season/derby/match/HRDerbyScreen.h"

class ClipPlayer;
class Label;
class Sprite;

/// The score of the current match between two batters of the home run derby.
class HRDerbyRecordUI : public PlayScreen {
 public:
  void Describe(Fields& f) override;

 private:
  struct HRPlayerInfo {
    void Describe(Fields& f);
    void Apply(const Match::HRDerbyPlayerEx& side);
    void RefreshUserRecord(int hrCount, float currDist, float bestDist);

    Ref<CardUI> card;
    Ref<Sprite> sprite_Mask;
    Ref<Label> label_UserType, label_Count, label_EffCount, label_CurrDistance, label_BestDistance;
    // The count this panel showed last. It is kept between refreshes so that a rise can be told
    // from a repeat.
    int shownCount = 0;
  };

  bool IsShownIn(StateType state) const override {
    return IsBetween(state, StateType::PitchAndSteal, StateType::Score);
  }
  void Apply() override;

  HRPlayerInfo userInfo, otherInfo;
};
