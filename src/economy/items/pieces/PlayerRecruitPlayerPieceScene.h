#pragma once

#include "economy/market/scene/PlayerRecruitSubScene.h"

class PlayerPieceSceneUIEx;

/// Where cards become pieces, and pieces rewards or players.
class PlayerRecruitPlayerPieceScene : public PlayerRecruitSubScene {
 public:
  explicit PlayerRecruitPlayerPieceScene(PlayerRecruitScene& scene) : PlayerRecruitSubScene(scene, Type::PlayerPiece) {}

  void Enter() override;
  void Exit() override;
  bool OnBack() override;
  void Refresh();
  void RefreshTrade();
  /// Shows the daily exchange as it stands now.
  void ShowDailyExchange();
  /// The slot that he chose belongs to another player.
  static void TellThatOfferChanged();

 private:
  // In the daily exchange.
  void OnClickExchange(uint8_t slotNo);
  void OnClickExpandPiece();
  void OnPlayerDetail(uint8_t slotNo);

  Ref<PlayerPieceSceneUIEx> playerPieceSceneUI;
};
