#pragma once

#include "team/recruit/scene/PlayerRecruitSubScene.h"

class PlayerPieceSceneUIEx;

/// The sub-scene in which the user takes cards apart into pieces, and trades pieces for rewards or players.
class PlayerRecruitPlayerPieceScene : public PlayerRecruitSubScene {
 public:
  explicit PlayerRecruitPlayerPieceScene(PlayerRecruitScene& scene) : PlayerRecruitSubScene(scene, Type::PlayerPiece) {}

  void Enter() override;
  void Exit() override;
  bool OnBack() override;
  void Refresh();
  void RefreshTrade();
  /// Opens the daily exchange, where the user gets players for pieces. If it is open already, draws it again.
  void ShowDailyExchange();
  /// Tells the user that the daily exchange now offers other players.
  static void TellThatOfferChanged();

 private:
  // These answer the buttons of the daily exchange.
  void OnClickExchange(uint8_t slotNo);
  void OnClickExpandPiece();
  void OnPlayerDetail(uint8_t slotNo);

  Ref<PlayerPieceSceneUIEx> playerPieceSceneUI;
};
