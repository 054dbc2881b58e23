#pragma once

#include "ui/screens/UIBase.h"

class Label;
class SeasonMainPSGameResultUI;
class Sprite;

/// The user's post-season series on the season's home screen: its emblem, its score and its games.
class SeasonPostSeasonInfoUI : public UIBase {
 public:
  void Describe(Fields& f) override;
  void Apply();

 private:
  void SetSeriesEmblem();

  Ref<SeasonMainPSGameResultUI> ui_PSGameResult;
  Ref<Label> label_LevelInfo, label_MatchRecord, label_Desc;
  Ref<Sprite> sprite_PostSeasonEmblem;
};
