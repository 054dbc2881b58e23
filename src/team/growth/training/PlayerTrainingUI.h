#pragma once

#include "team/growth/GrowthTab.h"

class Button;
class EventPriceUI;
class GrowthCardList;
class Label;
class PlayerTrainingInfoUI;
class PlayerTrainingPhaseUI;
class Sprite;
class ToolTip;

/// The training tab. A card has ten phases of training, each of which raises some stats. The user picks a card and one
/// of its phases, and trains the phase, resets it or passes it down to another card.
class PlayerTrainingUI : public GrowthTab {
 public:
  void Describe(Fields& f) override;
  void Init() override;
  void Clear() override;
  void ShowCard(Category category, int uniqueID) override;
  void Refresh() override;

  /// Trains the selected phase once. In a series of trainings, `completeCount` says how many are already done.
  void OnClickAgainTraining(TrainingGrade selectGrade, int selectTranningCount, int completeCount);
  void OnClickReset();

  Ptr<PlayerBase> targetPlayer;
  TrainingPhase selectedPhase = TrainingPhase::None;

 private:
  /// Redraws the panels, the buttons and the mark in the list, to fit what the user has chosen.
  void UpdateInfo();
  /// Whether the chosen phase could be trained if the user had more training points.
  bool lacksPoints() const;
  void SetResetBtnInfo();
  void SetTrainingBtnInfo();
  void SetPassDownBtnInfo();
  void SetStaffTeamEffect();
  void SetEvent();

  void OnClickCardItem(int uid);
  void OnClickTrainingPhase(TrainingPhase phase);
  void OnClickTraining();
  void OnClickCompleteTraining(TrainingGrade selectGrade, int selectTranningCount);
  void OnOkCancel_Reset();
  void OnClickOpenPassDownUI();

  Ref<GrowthCardList> uiPlayerList;
  Ref<PlayerTrainingInfoUI> uiTrainingInfo;
  Ref<PlayerTrainingPhaseUI> uiTrainingPhase;
  /// The hint to choose a card, and the panels that take its place once one is chosen.
  Ref<Object> go_TrainingInfoDesc, go_Target;
  Ref<Button> button_Reset, button_Training, button_PassDown;
  Ref<EventPriceUI> resetCost, trainingCost;
  Ref<ToolTip> tooltip_Event;
  Ref<Object> teamEffectGroup;
  Ref<Sprite> sprite_TeamEffect;
  Ref<Label> label_TeamEffect;
};
