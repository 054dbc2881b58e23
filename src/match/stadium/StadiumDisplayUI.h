#pragma once

#include "match/stadium/StadiumScreen.h"

class Label;
class Picture;
class PlayerBase;
class StadiumLineScore;

namespace Unit {
class PlayerRecordUI;
}

/// The scoreboard's screen: it shows the batter who comes up, and cheers a home run.
class StadiumDisplayUI : public StadiumScreen {
 public:
  void Describe(Fields& f) override;
  void Init() override;
  void OnEnter(Match::StateType state) override;

  void Apply(const PlayerBase& baseData);
  void ClearDisplay();
  void ShowHREffect(bool bGrandSlam);
  void DeActiveEffect();

  Ref<Object> infoGroup, effGroup, effHR, effGS;
  Ref<Label> playerFirstName, playerLastName, playerAVG, playerAVGTitle;
  Ref<Picture> playerPhoto;
  Ref<StadiumLineScore> lineScore;

 private:
  bool ShowBatter();

  Ref<Unit::PlayerRecordUI> recUI;
};
