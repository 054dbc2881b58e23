#pragma once

#include "ui/boxes/PopupUI.h"

class SeasonActionPointInfoUI;
class SeasonInitUI;
class SeasonProgressRankUI;
class SeasonScheduleUI;
class Toggle;

/// The season at a glance: the standings, the schedule and the action points, which certain plays have earned. On a
/// fourth page the user can give the season up.
class SeasonProgressBoxUI : public PopupUI {
 public:
  NESTED_ENUM(Type, int, Rank, Schedule, ActionPoint, SeasonInit)

  static Ref<SeasonProgressBoxUI> Open(Type type);

  void Describe(Fields& f) override;
  void Init() override;

  Callback<> onSeasonExit;

 private:
  void Apply(Type type);
  void SetState(Type type);
  void Choose(Type type);
  void OnRank() { Choose(Type::Rank); }
  void OnSchedule() { Choose(Type::Schedule); }
  void OnActionPoint() { Choose(Type::ActionPoint); }
  void OnSeasonExit();

  std::vector<Ref<Toggle>> toggle;
  Ref<SeasonProgressRankUI> RankUI;
  Ref<SeasonScheduleUI> scheduleUI;
  Ref<SeasonActionPointInfoUI> ActionPointUI;
  Ref<SeasonInitUI> initUI;
  /// The tab that the user last chose by hand.
  Type toggleState = Type::Rank;
};
