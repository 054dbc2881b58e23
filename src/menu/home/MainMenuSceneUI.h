#pragma once

#include "app/helpers/ExpireTimer.h"
#include "ui/screens/UIBase.h"

class BannerLimitUI;
class BannerUI;
class Label;
class MainShopNoticeUI;
class Picture;
class Sprite;
class UserBase;
struct BannerSpacialData;
struct CommonMainBannerData;
namespace Club {
struct User;
}
namespace Unit {
class SceneUnitUI;
class TeamPowerUnitUI;
}  // namespace Unit

/// The home screen: the user's team and money, the timed offers, and buttons to everything else.
class MainMenuSceneUI : public UIBase {
 public:
  NESTED_ENUM(BTN, int, Notice, EventPopup, AttendanceCheck, NewComeBackUser, SpecialShop, Monster, Advertisement,
              Exchange, Inventory, Mail, PlayMode, Legend, Scout, Shop, TeamManagement, Google, Achievement, Club,
              Friend, Capsule, Mission, WebEvent, StarShop, MileageShop, Banner, Roulette, NewUser, Montyly,
              PremiumService, ChainShop, MissionPackage, LimitShop)

  void Describe(Fields& f) override;
  void Init() override;

  void SetMyTeamInfo(const UserBase& userBase);
  /// Pass null for a user without a club.
  void SetMyClubInfo(const Club::User* clubUser);
  void RefreshMoneyInfo();
  void RefreshNotice();
  void RefreshClubWar();
  void SetWebEvent();
  void SetTeamPowerInfo();
  void OpenAchievementBtn();

  void SetNewUserInfo();
  /// Shows a button during the monster event, in which special cards can be made.
  void SetActiveMonsterBtn();
  void SetActiveMonsterUI(bool isAfter);
  void SetAdvertisementBtn();
  /// Updates the buttons of the server's events, some of which are known only after the daily update.
  void OnServerEvents() { SetWebEvent(), SetAdvertisementBtn(), SetActiveMonsterBtn(); }
  void SetLimitShopInfo(const Ptr<BannerSpacialData>& data);

  /// Called with the tapped button; only `Banner` comes with a banner.
  Callback<BTN, const CommonMainBannerData*> onClickAction;

 protected:
  void OnUpdate() override { RefreshNotice(); }

 private:
  void OnClickClubBuff();
  void LightIcon(const Ref<Object>& icon, bool isLit);
  void DimIconLater(const Ref<Object>& icon);
  /// Shows `shown` until `remaining` reaches zero; the label counts the time down.
  void SetTimer(const Ref<Object>& shown, const Ref<Label>& label, std::function<TimeSpan()> remaining);
  Routine CountDown(Ref<Object> shown, Ref<Label> label, std::function<TimeSpan()> remaining);
  Routine UpdateMonsterPopup(bool isAfter);

  Ref<Unit::SceneUnitUI> uiSceneUnit;
  Ref<Label> label_Gold, label_Cash, label_Mileage, label_RosterPrice, label_TeamName, label_UserName;
  Ref<Picture> texture_TeamLogo, texture_Team;
  Ref<Sprite> sprite_TeamColor, sprite_UserNation, sprite_ClubIcon;
  Ref<Unit::TeamPowerUnitUI> uiTeamPower;
  Ref<MainShopNoticeUI> uiNotice;
  Ref<BannerUI> uiBanner;
  Ref<BannerLimitUI> uiLimitBanner;
  Ref<Object> go_Google, go_Achievement, go_ClubWarIcon, button_ClubBuff, btn_WebEvent;
  Ref<Object> btn_Monster, go_MonsterBlockCol, go_MonsterPopUp, go_NewUserMission, go_NewUserPackage, go_Advertisement;
  Ref<Label> label_NewUserMission, label_NewUserMissionTime, label_AdvertisementTime;
  /// True if the achievement button has slid out, or is sliding out.
  bool achievementPlay = false;
};
