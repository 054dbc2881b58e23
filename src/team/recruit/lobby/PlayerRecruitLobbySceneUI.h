#pragma once

#include "team/recruit/scene/PlayerRecruitSubScene.h"
#include "ui/screens/UIBase.h"

class PlayerRecruitLobbyItemUI;
class PlayerRecruitLobbyShopUI;

/// A tile for each way to get new players, and beside them the shop's offers.
class PlayerRecruitLobbySceneUI : public UIBase {
 public:
  using Place = PlayerRecruitSubSceneType;

  void Describe(Fields& f) override;
  void Init() override;
  void Clear() override;
  void Apply();

  Callback<Place> onClickScene;

 private:
  void SetEventGroup();
  void OnClickScene(Place place);
  void OnClickEvent();
  void OnClickItemProb();

  Ref<PlayerRecruitLobbyItemUI> uiAuction, uiScout, uiPlayerPiece;
  Ref<PlayerRecruitLobbyShopUI> uiShopList;
  Ref<Object> go_EventGroup;
};
