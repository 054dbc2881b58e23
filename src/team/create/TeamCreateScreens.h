#pragma once

#include "ui/screens/UIBase.h"

class Label;
class Picture;
class Sprite;
class TextInput;

/// A club's crest and name on its colour.
class TeamCreateListItem : public Component {
 public:
  void Describe(Fields& f) override;
  void Apply(int teamNo);

 private:
  Ref<Picture> texture_team;
  Ref<Sprite> sprite_color;
  Ref<Label> label_teamName;
};

/// What the screens of the steps share: the way back, and the club that is chosen.
class TeamCreateStepUI : public UIBase {
 public:
  void Describe(Fields& f) override;
  bool Shuts() override;
  virtual void Apply();
  void OnNext();

  Callback<> onback;

 private:
  virtual void Proceed() = 0;

  Ref<TeamCreateListItem> club;
};

/// The clubs of both leagues.
class TeamSelectSceneUI_QSL : public TeamCreateStepUI {
 public:
  void Describe(Fields& f) override;
  void Init() override;

  Callback<int> TeamSelectAction;

 private:
  void Proceed() override { TeamSelectAction(teamNo_); }

  /// One for each league.
  std::vector<Ref<Object>> grid;
  Ref<Object> itemTemplate;
  int teamNo_ = 0;
};

class TeamNameSelectSceneUI : public TeamCreateStepUI {
 public:
  void Describe(Fields& f) override;
  void Apply() override;
  void ReceiveNameCheck(StringId verdict, bool success);

  Callback<const std::string&> onTeamNameCheck;

 private:
  void Proceed() override;

  Ref<TextInput> input;
};

class TeamNationSelectSceneUI : public TeamCreateStepUI {
 public:
  void Describe(Fields& f) override;
  void Init() override;

  Callback<> onnext;

 private:
  void Proceed() override { onnext(); }

  Ref<Object> grid, itemTemplate;
};

/// All choices, before the team is created.
class TeamCreateFinalSceneUI : public TeamCreateStepUI {
 public:
  void Describe(Fields& f) override;
  void Apply() override;

  Callback<> oncreate;

 private:
  void Proceed() override { oncreate(); }

  Ref<Label> label_UserName, label_Nation, label_League;
  Ref<Sprite> sprite_nation;
};
