#pragma once

#include "team/recruit/scene/PlayerRecruitSubScene.h"
#include "ui/screens/UIBase.h"

class Label;

/// A tile of the recruiting lobby: one way to get new players, and its current state.
class PlayerRecruitLobbyItemUI : public UIBase {
 public:
  using Place = PlayerRecruitSubSceneType;

  void Describe(Fields& f) override;
  void Apply(Place shown);

 protected:
  void OnUpdate() override;

 private:
  void SetAuction();
  /// Lists the scouts who are out, the best one first.
  void SetScout();
  void SetDescInfo(int line, StringId title, const std::string& desc);
  /// Hides all lines from `firstLine` on.
  void ResetDescInfo(int firstLine);
  void SetEvnetInfo(bool isActive);

  Ref<Label> label_Title;
  std::array<Ref<Label>, 4> label_DescTitle, label_Desc;
  Ref<Object> label_ScoutDesc, go_EventGroup;
  Place place = Place::Max;
};
