#pragma once

#include "social/club/progress/Mission.h"
#include "ui/screens/UIBase.h"

class Button;
class Label;
class ScrollView;
class Toggle;
class WrapContent;

/// The user's own missions in their club, or those of the whole club.
class ClubMissionUI : public UIBase {
 public:
  using Type = Club::Mission::ClubMissionType;

  void Describe(Fields& f) override;
  void Init() override;
  /// Shows the chosen list from its start.
  void Apply();

  Callback<std::vector<int>> onDailyReward, onWeeklyReward;
  /// Called with the two numbers of a link (see `AppMove`).
  Callback<int, int> onMove;

 private:
  void Fill(Object& row, int place, int index);
  void Press(const Club::MissionData& mission);
  void Claim(std::vector<int> uIDs);
  void Select(Type type);
  void OnDaily() { Select(Type::Daily); }
  void OnWeekly() { Select(Type::Weekly); }
  void OnAllReceive();

  Ref<Label> label_Notice;
  std::vector<Ref<Toggle>> toggles;
  Ref<ScrollView> Scroll;
  Ref<WrapContent> Grid;
  Ref<Button> button_Allreceive;
  Type type = Type::Daily;
};
