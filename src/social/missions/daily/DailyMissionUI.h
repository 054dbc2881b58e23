#pragma once

#include "social/missions/widgets/MissionItemUI.h"

class ADTopFixItem;
class Button;
class ScrollView;
class WrapContent;
struct MissionDailyData;
struct MissionDailyEventData;

/// The list of today's missions, with the bonus on top and an advert above it.
class DailyMissionUI : public UIBase {
 public:
  /// Stands for the bonus in place of a mission's id.
  static constexpr int kEvent = 0;

  void Describe(Fields& f) override;
  void Init() override;
  /// From the start of the list.
  void Refresh(const std::vector<MissionDailyData>& missions, const MissionDailyEventData& event);
  void ApplyAD();
  /// A video was watched to its reward.
  void SetOnClickAD(Callback<> onClickAD);

  Callback<> AllReceiveAction;
  /// The button of a mission.
  Callback<int> action;

 private:
  void Fill(Object& row, int place, int index);
  void OnAllReceive();

  Ref<Label> label_completeCount;
  Ref<ScrollView> Scroll;
  Ref<WrapContent> Grid;
  Ref<Button> button_Allreceive;
  Ref<ADTopFixItem> adBox;
  std::vector<std::pair<int, MissionRow>> rows;
};
