#pragma once

#include "app/frame/IScene.h"
#include "menu/home/MainMenuSceneUI.h"
#include "net/IProtocol.h"
#include "platform/ads/IAdPlacement.h"

/// The scene of the home screen. On entry it asks the server for the daily update, the notices and the events; then it
/// does what the screen's buttons ask for.
class MainMenuScene : public Component, public IScene, public IAdPlacement {
 public:
  /// Empty while another scene is active.
  static Ref<MainMenuScene> Current();

  bool OnBack() override;
  bool OnMove(int /*subScene*/) override { return true; }
  void ADRefresh() override { Adjust_AdvertisementBtn(); }
  void OnClick_HotTime();

  // Message handlers call these when something on the screen has changed.
  void Adjust_UserProperty() { Adjust_MoneyInfo(); }
  void Adjust_MoneyInfo();
  void Adjest_DailyUpdate();
  void Adjust_MonsterEventBtn();
  void Adjust_NewUserUI();
  void Adjust_SpacialShopUI();
  void Adjust_AdvertisementBtn();
  void Adjust_MonsterEventUI(bool isAfter);
  void RefreshLimitShop();

 protected:
  void OnStart() override;
  void OnDestroy() override;

 private:
  void Initialize();
  void ShowClub();
  void RegisterRefreshes();
  void SendPacket();

  void OnOption();
  void OnClickAction(MainMenuSceneUI::BTN btn, const CommonMainBannerData* banner);
  void OnClickBanner(const CommonMainBannerData* data);
  /// Offers the user a rewarded advert; false if they have to wait for the next one.
  bool OfferAdvert();
  void OnClickFreeAD();
  void RewardAD();
  void OnClickGames();

  SceneProtocol<MainMenuScene> sceneProtocol;
  Ref<MainMenuSceneUI> sceneUI;
};
