#pragma once

#include "engine/ui/TouchArea.h"
#include "team/create/LeagueLook.h"
#include "ui/screens/UIBase.h"

class CenterOnChild;
class GameObjectPool;
class Toggle;
struct TeamGroupData;

/// A screen on which the user picks a club.
class TeamSelectUI : public UIBase {
 public:
  void Describe(Fields& f) override;
  virtual void SetDefaultTeam(int teamNo);
  void HideBottom();

  /// Called with the team number of the picked club.
  Callback<int> TeamSelectAction;

 private:
  Ref<Object> Bottom;
};

/// One club of the carousel. A tap brings it to the middle; a tap on the club in the middle picks it.
class TeamCreateListItem : public Component, public TouchListener {
 public:
  void Describe(Fields& f) override;
  void AddCompanions() override { object().GetOrAdd<TouchArea>(); }
  void Apply(const TeamGroupData& data, Callback<int> onPick, std::string_view teamlogo);
  void Center(bool bCenter);
  void OnClick() override;

  int teamNo = 0;

 private:
  Ref<Picture> sprite_team;
  Ref<Sprite> sprite_color;
  Ref<Label> label_teamName;
  Ref<Object> sprite_black, eff_TeamSelect;
  Callback<int> clickAction;
  bool isCenter = false;
};

/// The two leagues, then the clubs of one of them as a carousel.
class TeamSelectSceneUI_QSL : public TeamSelectUI {
 public:
  static constexpr const char* kPath = "TeamCreate/TeamSelectSceneUI_QSL";

  void Describe(Fields& f) override;
  void Init() override { SetState(State::Start); }
  /// Shows the league of that club; the carousel begins with the league's first club.
  void SetDefaultTeam(int teamNo) override;

 private:
  enum class State { Start, League_Team };

  void SetState(State state);
  void OpenLeague(int wanted);
  void RefreshTeam(int wanted);
  void RefreshTeamList();
  void SelectDefaultTeam();
  void RefreshTeamInfo(int teamNo);
  void OnCenter();
  void OnSelectTeam(int teamNo) { TeamSelectAction(teamNo); }
  void OnLeagueGroup() { OpenLeague(league); }
  void OnEL() { OpenLeague(kLeagueEL); }
  void OnWL() { OpenLeague(kLeagueWL); }
  void OnToggle_EL() { OpenLeague(kLeagueEL); }
  void OnToggle_WL() { OpenLeague(kLeagueWL); }

  std::vector<Ref<Object>> StateGroup;
  std::vector<Ref<Toggle>> toggle_league;
  Ref<CenterOnChild> grid;
  Ref<GameObjectPool> pool;
  LeagueLook leagueLook;
  Ref<Label> label_league, label_Year, label_LeagueGrade, label_History;
  int league = kLeagueEL;
};
