#pragma once

#include "engine/scene/Component.h"

enum class SeasonSeries : int;
class CommonPageUI;
class GameObjectPool;
class Grid;
class Label;
class ProgressBar;
class SeasonScheduleItemUI;
class Sprite;

/// The user's games, ten rounds to a page; in the post-season, the games of the user's series. A round is a day of the
/// schedule, with or without a game.
class SeasonScheduleUI : public Component {
 public:
  void Describe(Fields& f) override;
  /// Turns to the current round.
  void Apply();

 private:
  void ApplyPennantRace();
  void ApplySeries();
  void ApplySeriesState(SeasonSeries series);
  void SetHrDerbyPos(int lastRound);
  void ShowPage(int page);
  void OnPageAction(int page);
  void OnOpenMatchTeamBox(int roundNumber);

  Ref<Object> PennantGroup, PostSeasonGroup, DrawGroup;
  /// Reaches from the start of the progress bar to the round of the home run derby; the derby's mark is at its end.
  Ref<Object> HrDerby;
  Ref<Label> label_title, label_rank, label_record, label_Currentseries, label_lastRound;
  Ref<Grid> grid;
  Ref<GameObjectPool> pool;
  Ref<CommonPageUI> pageUI;
  Ref<Sprite> sprite_PostSeasonEmblem;
  Ref<ProgressBar> slider_match;
  std::vector<Ref<SeasonScheduleItemUI>> Itemlist;
};
