#pragma once

#include "team/growth/GrowthTab.h"
#include "team/growth/training/TrainingPrices.h"

class Button;
class EventPriceUI;
class GrowthCardList;
class PlayerTrainingInfoUI;
class PlayerTrainingPhaseUI;

/// Moves a trained phase from one card to another of the same role. A card's training has ten phases, each of which
/// raises some stats.
class PlayerTrainingPassDownUI : public GrowthTab {
 public:
  void Describe(Fields& f) override;
  /// Opens the panel for that card; called in place of `Init`.
  void Initialize(Ptr<PlayerBase> source);
  void Clear() override;
  void Refresh() override;

  /// Shows that the server has moved the phase: its button flashes on the source card, and then on the receiver.
  void StartEffect(TrainingPhase phase) { Start(ShowMove(phase)); }

  Ptr<PlayerBase> fromPlayer, toPlayer;
  TrainingPhase selectedPhase = TrainingPhase::None;

 private:
  std::vector<Ptr<PlayerBase>> GetPlayer(Category category) const;
  void ResetToPlayerList();
  void TellIfNobodyListed();
  void FromRefresh();
  /// Shows the hint, the list or the receiver, whichever is due.
  void ToRefresh();
  void ReleaseUnfitReceiver();
  /// Shows the price, and enables the button if the user can pay it.
  void SetBtnState();
  Routine ShowMove(TrainingPhase phase);

  void OnClickTrainingPhase(TrainingPhase phase);
  void OnClickCardItem(int uid);
  void OnReleaseCardItem(int uid);
  void OnClickPassDown();
  void DoPassDown(const PassDownPrice& shown);

  Ref<PlayerTrainingInfoUI> uiFromTrainingInfo, uiToTrainingInfo;
  Ref<PlayerTrainingPhaseUI> uiFromTrainingPhase, uiToTrainingPhase;
  Ref<GrowthCardList> uiToPlayerList;
  Ref<Object> go_PassDonwInfoDesc, go_ToPlayerInfoUI;
  Ref<Button> btn_PassDown;
  Ref<EventPriceUI> cost;
  /// Takes all touches while a move is shown.
  Ref<Object> go_Block;
};
