#pragma once

#include "economy/items/widgets/MissionItemUI.h"

class ADTopFixItem;
class Button;
class ScrollView;
class WrapContent;
struct MissionDailyData;
struct MissionDailyEventData;

/// The list of today's missions, with an advert above it. The first row is the bonus for claiming several of the
/// missions' rewards.
class DailyMissionUI : public UIBase {
 public:
  /// Passed to `action` for the bonus, in place of a mission's id.
  static constexpr int kEvent = 0;

  void Describe(Fields& f) override;
  void Init() override;
  /// Shows the list from its start.
  void Refresh(const std::vector<MissionDailyData>& missions, const MissionDailyEventData& event);
  void ApplyAD();
  /// Sets what is called when the user has watched the advert and earned its reward.
  void SetOnClickAD(Callback<> onClickAD);

  Callback<> AllReceiveAction;
  /// Called with the id of the mission whose button was tapped.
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
