#pragma once

#include "cards/PlayerEnums.h"
#include "team/create/LeagueLook.h"
#include "team/create/TeamCreateStepUI.h"

class GameObjectPool;
class ScrollView;
class TextInput;
class Toggle;
struct TeamCreateData;
struct TeamGroupData;

/// A club in the list of a division.
class TeamLeagueListItemUI : public UIBase {
 public:
  void Describe(Fields& f) override;
  void Apply(std::string_view teamLogo, StringId teamName, bool bMyTeam);

 private:
  Ref<Picture> texture_Team;
  Ref<Label> label_TeamName;
};

/// A player in the list of a club.
class TeamPlayerListItemUI : public UIBase {
 public:
  void Describe(Fields& f) override;
  void Apply(PlayerPosition position, const std::string& name);

 private:
  Ref<Label> label_Position, label_PlayerName;
};

/// Asks for the team's name, beside the chosen club's division, history and players.
class TeamNameSelectSceneUI : public TeamCreateStepUI {
 public:
  void Describe(Fields& f) override;
  void Apply(int teamNo);
  void ReceiveNameCheck(StringId verdict, bool success);

  Callback<const std::string&> onTeamNameCheck;

 private:
  enum class InfoState { Desc, Picher, Batter };

  struct LeagueInfoUI : LeagueLook {
    void Describe(Fields& f);
    void Apply(const TeamGroupData& group);

    Ref<ScrollView> uiScroll;
    Ref<GameObjectPool> goPool;
  };

  struct TeamInfoUI {
    void Describe(Fields& f);
    void Apply(const TeamCreateData& row, int league);
    /// Shows the pitchers or the batters. If that list is shown already, shows the club's history instead.
    void Switch(InfoState list);
    void RefreshGroupUI();
    void ApplyPlayerListData(bool isPitcher);

    Ref<Label> label_Year, label_HomeGround, label_LeagueGrade, label_TitleCount, label_History;
    Ref<Object> playerListGroup, detailInfoGroup;
    Ref<ScrollView> uiScroll;
    Ref<GameObjectPool> goPool;
    Ref<Toggle> toggle_Picher, toggle_Batter;
    int teamNo = 0, leagueOption = kLeagueEL;
    InfoState infoState = InfoState::Desc;
  };

  void Proceed() override;
  void OnClickPitcher() { teamInfoUI.Switch(InfoState::Picher); }
  void OnClickBatter() { teamInfoUI.Switch(InfoState::Batter); }

  Ref<Picture> texture_team;
  Ref<Label> label_teamName;
  Ref<TextInput> input;
  LeagueInfoUI leagueInfoUI;
  TeamInfoUI teamInfoUI;
  bool bSuccessName = false;
};
