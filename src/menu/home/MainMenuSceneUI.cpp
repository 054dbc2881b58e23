/*
 * Fills the home screen from `UserBase`, the tables and the managers, and hands taps to its owner
 * through `onClickAction`. `Init` hides the timed offers, and later calls bring them back with a
 * countdown routine that hides its object again at zero. Countdowns and delayed colour changes are
 * keyed by the name of the object they act on, so a new one can stop the old, and objects that use
 * them need distinct names. The monster popup is a routine of its own, which runs once at a time.
 */
#include "menu/home/MainMenuSceneUI.h"

#include "app/assets/AssetLoader.h"
#include "app/sound/AppSound.h"
#include "app/text/TextUtility.h"
#include "cards/rosters/Roster.h"
#include "cards/rosters/RosterValue.h"
#include "crafting/monster/MonsterManager.h"
#include "economy/ads/AdManager.h"
#include "economy/events/BannerData.h"
#include "economy/events/BannerLimitUI.h"
#include "economy/events/BannerUI.h"
#include "economy/shop/offers/PresentOffers.h"
#include "engine/draw/Texture.h"
#include "engine/scene/FieldList.h"
#include "engine/services/Platform.h"
#include "engine/ui/ClipPlayer.h"
#include "league/TeamUtility.h"
#include "league/tables/TeamGroupTBL.h"
#include "league/tables/TeamListTBL.h"
#include "menu/home/MainShopNoticeUI.h"
#include "social/club/ClubManager.h"
#include "social/club/ClubMessages.h"
#include "social/club/ClubUtility.h"
#include "social/club/buffs/ClubBuffBoxUI.h"
#include "team/roster/RosterUtility.h"
#include "team/widgets/TeamPowerUnitUI.h"
#include "ui/screens/SceneUnitUI.h"
#include "ui/screens/UIUtil.h"
#include "user/EVENT_INFO.h"
#include "user/UserBase.h"

TEMPLATE("MainMenu/MainMenuSceneUI", MainMenuSceneUI)

using namespace Manage::Utility;

namespace {

using BTN = MainMenuSceneUI::BTN;

// Pairs the name under which a handler is registered with the button it reports, so a plain button
// needs just a row here and a `BTN` value. The names are keys: correcting a spelling changes the
// name that is registered. `Banner` has no row because its tap must carry the banner's data, so
// `Init` connects it.
constexpr std::pair<const char*, BTN> kHandlers[] = {
    {"OnNotice", BTN::Notice},
    {"OnEvent", BTN::EventPopup},
    {"OnAttendanceCheck", BTN::AttendanceCheck},
    {"OnNewCombackUser", BTN::NewComeBackUser},
    {"OnSpecialShop", BTN::SpecialShop},
    {"OnMonster", BTN::Monster},
    {"OnAdvertisement", BTN::Advertisement},
    {"OnExchange", BTN::Exchange},
    {"OnInventory", BTN::Inventory},
    {"OnMail", BTN::Mail},
    {"OnPlayMode", BTN::PlayMode},
    {"OnLegend", BTN::Legend},
    {"OnScout", BTN::Scout},
    {"OnShop", BTN::Shop},
    {"OnTeamManageMent", BTN::TeamManagement},
    {"OnGoogle", BTN::Google},
    {"OnAchievement", BTN::Achievement},
    {"OnClub", BTN::Club},
    {"OnFriend", BTN::Friend},
    {"OnCapsule", BTN::Capsule},
    {"OnMission", BTN::Mission},
    {"OnWebEvent", BTN::WebEvent},
    {"OnStarShop", BTN::StarShop},
    {"OnMileageShop", BTN::MileageShop},
    {"OnRoulette", BTN::Roulette},
    {"OnNewUser", BTN::NewUser},
    {"OnMonthly", BTN::Montyly},
    {"OnPremiumService", BTN::PremiumService},
    {"OnChainShop", BTN::ChainShop},
    {"OnMissionPackage", BTN::MissionPackage},
};

constexpr int kMainBannerType = 1;
constexpr Color kLitIcon = Color::Bytes(178, 203, 57);
constexpr float kLitSeconds = 2;

}  // namespace

void MainMenuSceneUI::Describe(Fields& f) {
  FIELDS(uiSceneUnit, label_Gold, label_Cash, label_Mileage, label_RosterPrice, label_TeamName, label_UserName,
         texture_TeamLogo, texture_Team, sprite_TeamColor, sprite_UserNation, sprite_ClubIcon, uiTeamPower, uiNotice,
         uiBanner, uiLimitBanner, go_Google, go_Achievement, go_ClubWarIcon, button_ClubBuff, btn_WebEvent, btn_Monster,
         go_MonsterBlockCol, go_MonsterPopUp, go_NewUserMission, go_NewUserPackage, go_Advertisement,
         label_NewUserMission, label_NewUserMissionTime, label_AdvertisementTime);
  // The handlers run long after this loop. Capturing by reference works because `handler` refers
  // to an element of `kHandlers`, which has static storage; looping over copies would leave the
  // lambdas with dangling references.
  for (const auto& handler : kHandlers) f(handler.first, this, [&] { onClickAction(handler.second, nullptr); });
  METHOD(OnClickClubBuff);
  // Settles the button after a slide: it stays active after `SlideIn` and goes inactive after
  // `SlideOut`. Hiding it any sooner would cut the second clip short.
  f("OnAchievementSlid", this, [this] { go_Achievement->SetActive(achievementPlay); });
  f("OnPress_GogglePlayIcon", this, [this] { LightIcon(go_Google, true); });
  f("OnRelease_GogglePlayIcon", this, [this] { DimIconLater(go_Google); });
  f("OnPress_AchievementIcon", this, [this] { LightIcon(go_Achievement, true); });
  f("OnRelease_AchievementIcon", this, [this] { DimIconLater(go_Achievement); });
}

void MainMenuSceneUI::Init() {
  go_Google->SetActive(Platform::Inst().kind != PlatformKind::IPhone);
  uiSceneUnit->Apply();
  // A banner tap leaves by the same callback as the buttons, but with its data in place of null.
  uiBanner->Initialize(kMainBannerType,
                       {this, [this](const CommonMainBannerData* data) { onClickAction(BTN::Banner, data); }});
  // Each of these waits for a later call: `go_Achievement` for `OpenAchievementBtn`, the
  // advertisement for an enabled limit, and the others for a countdown with time left.
  for (const auto& hidden : {go_Achievement, btn_Monster, go_NewUserMission, go_NewUserPackage, go_Advertisement}) {
    hidden->SetActive(false);
  }
  SetWebEvent();
  RefreshClubWar();
}

void MainMenuSceneUI::SetMyTeamInfo(const UserBase& userBase) {
  const TeamGroupData* group = TeamGroupTBL::GetData(userBase.TeamNo());
  // Without a row for the team number the whole panel stays as it was, money and team power
  // included. A missing `TeamListTBL` row further down costs only the emblem.
  if (!group) return;
  UIUtil::SetLabel(label_TeamName, StringId{group->teamNameFullNo});
  UIUtil::SetColor(sprite_TeamColor, GetTeamColor(userBase.TeamNo()));
  SetNationIcon(sprite_UserNation, userBase.nNation, true);
  UIUtil::SetLabel(label_UserName, AsTyped(userBase.TeamName));
  UIUtil::SetTexture(texture_Team,
                     AssetLoader::LoadAsset<Texture>("Texture/Menu", "Team_" + std::to_string(userBase.TeamNo())));
  RefreshMoneyInfo();
  UIUtil::SetLabel(label_RosterPrice, GetMoneyText(GetRosterPrice(Roster::defRosterNo)));
  if (const TeamListData* team = TeamListTBL::GetData(userBase.TeamID())) {
    UIUtil::SetTexture(texture_TeamLogo, GetTeamEmblemTexture(team->teamLogo_Temp03));
  }
  SetTeamPowerInfo();
}

void MainMenuSceneUI::SetMyClubInfo(const Club::User* clubUser) {
  UIUtil::SetActive(sprite_ClubIcon, clubUser != nullptr);
  button_ClubBuff->SetActive(clubUser != nullptr);
  if (clubUser) Club::Utility::SetAuthImage(sprite_ClubIcon, clubUser->authLevel);
}

void MainMenuSceneUI::RefreshMoneyInfo() {
  const UserBase& user = UserBase::Inst();
  UIUtil::SetLabel(label_Gold, GetMoneyText(user.GetMoney(E_GAME_MONEY::eGM_POINT)));
  UIUtil::SetLabel(label_Cash, GetMoneyText(user.GetMoney(E_GAME_MONEY::eGM_CASH)));
  UIUtil::SetLabel(label_Mileage, GetMoneyText(user.GetMoney(E_GAME_MONEY::eGM_MILEAGE)));
}

// Runs on each `OnUpdate`, so goods that start or stop being announced are picked up without any
// event.
void MainMenuSceneUI::RefreshNotice() { uiNotice->ApplyNotice(); }

void MainMenuSceneUI::RefreshClubWar() {
  const auto& war = ClubManager::Inst().clubWarInfo;
  // An open war that has not been entered shows no icon. `GameModeItemUI::SetVersusAction` makes
  // the same test, so change the two together.
  go_ClubWarIcon->SetActive(war.isOpenedClubWar() && war.isEnteredClubWar());
}

void MainMenuSceneUI::SetWebEvent() { btn_WebEvent->SetActive(Net::EVENT_INFO::isWebEvent); }

void MainMenuSceneUI::SetTeamPowerInfo() {
  uiTeamPower->SetTeamPowerInfo(Roster::defRosterNo, true);
  for (int roster : {Roster::defRosterNo, Roster::maxRosterNo}) TeamPowerChange(roster, roster == Roster::defRosterNo);
}

void MainMenuSceneUI::OnClickClubBuff() {
  // The box opens right after the request is sent and does not wait for the answer.
  Net::GProtocol::OnSend_R_CLUB_BUFF_INFO();
  ClubBuffBoxUI::Open();
}

// Toggles, despite its name: the first call turns `achievementPlay` to true and plays `SlideIn`,
// the second turns it back and plays `SlideOut`. The object is activated in both cases because the
// clip plays on it; `OnAchievementSlid` hides it afterwards if need be.
void MainMenuSceneUI::OpenAchievementBtn() {
  LightIcon(go_Achievement, false);
  achievementPlay = !achievementPlay;
  go_Achievement->SetActive(true);
  go_Achievement->Get<ClipPlayer>()->Play(achievementPlay ? "SlideIn" : "SlideOut");
}

void MainMenuSceneUI::LightIcon(const Ref<Object>& icon, bool isLit) {
  // Drops a dimming that is still pending from an earlier release. Otherwise, with a release at 0
  // s and a new press at 1.5 s, the icon would turn white at 2 s while still held.
  CancelInvoke(icon->name);
  UIUtil::SetColor(icon->Find<Sprite>("Icon"), isLit ? kLitIcon : Color::White());
}

void MainMenuSceneUI::DimIconLater(const Ref<Object>& icon) {
  // Must use the same key as the `CancelInvoke` in `LightIcon`, or a new press could not call this
  // off.
  Invoke(icon->name, kLitSeconds, [this, icon] { LightIcon(icon, false); });
}

void MainMenuSceneUI::SetNewUserInfo() {
  constexpr StringId kNewUser{814002}, kReturningUser{936080};
  UIUtil::SetLabel(label_NewUserMission, UserBase::Inst().newDailyData.isReturningUser() ? kReturningUser : kNewUser);
  // `endDate` serves here as the time left, not as a date. A finished comeback reports zero
  // instead, which makes `CountDown` hide the button even if the programme has time left. The
  // lambda reads `UserBase` afresh on each pass, so such a change shows within about a second.
  SetTimer(go_NewUserMission, label_NewUserMissionTime, [] {
    const NewDailyData& programme = UserBase::Inst().newDailyData;
    return programme.isComebackEnd() ? TimeSpan() : programme.endDate();
  });
  // The package depends on `hasProgramme` rather than on the missions, so it can outlast the
  // mission button. It has no label to count down on.
  SetTimer(go_NewUserPackage, {}, [] {
    const NewDailyData& programme = UserBase::Inst().newDailyData;
    return programme.hasProgramme() ? programme.endDate() : TimeSpan();
  });
}

void MainMenuSceneUI::SetActiveMonsterBtn() {
  SetTimer(btn_Monster, {},
           [timer = MonsterManager::Inst().monsterEventInfo.expireTimer] { return timer.remainTime(); });
}

void MainMenuSceneUI::SetActiveMonsterUI(bool isAfter) {
  SetActiveMonsterBtn();
  // While the popup routine runs, a further call only renews the button; a second routine would
  // show and hide the same objects out of step.
  if (!IsRunning("MonsterPopup")) Start(UpdateMonsterPopup(isAfter), "MonsterPopup");
}

void MainMenuSceneUI::SetAdvertisementBtn() {
  Ptr<const ADTimeLimitData> limit = AdManager::Inst().GetTimeLimitData(ADTIMELIMIT::Main);
  go_Advertisement->SetActive(limit && limit->isEnable);
  if (!limit) return;
  // Times the label's own object, not the button: at zero only the time disappears, while the
  // button stays for as long as the limit is enabled.
  SetTimer(label_AdvertisementTime->object(), label_AdvertisementTime,
           [limit] { return limit->remainTimer.remainTime(); });
}

void MainMenuSceneUI::SetLimitShopInfo(const Ptr<BannerSpacialData>& data) { uiLimitBanner->ApplyLimitShop(data); }

void MainMenuSceneUI::SetTimer(const Ref<Object>& shown, const Ref<Label>& label, std::function<TimeSpan()> remaining) {
  // Without this, two routines would drive the same object, and the older one would hide it when
  // its own time ran out.
  Stop(shown->name);
  Start(CountDown(shown, label, std::move(remaining)), shown->name);
}

// Takes its parameters by value because a coroutine outlives the call that starts it: references
// would dangle after the first `co_await`, for instance to the empty label that some callers pass
// as a temporary.
Routine MainMenuSceneUI::CountDown(Ref<Object> shown, Ref<Label> label, std::function<TimeSpan()> remaining) {
  // Asks again on each pass instead of subtracting seconds, so the source can shorten or end the
  // time. With 2.5 s left, passes run at 2.5, 1.5 and 0.5 s, and the object is hidden half a
  // second after the end. With nothing left at the start it is hidden at once.
  while (remaining().ticks > 0) {
    shown->SetActive(true);
    UIUtil::SetLabel(label, GetRemainTimeText(remaining()));
    co_await Seconds{1};
  }
  shown->SetActive(false);
}

Routine MainMenuSceneUI::UpdateMonsterPopup(bool isAfter) {
  MonsterManager& monsters = MonsterManager::Inst();
  // This is a copy, so `waitTime` stays fixed for the whole routine, and changes must be written
  // to the manager itself.
  MonsterEventPopUp popUp = monsters.monsterEventPopUp;
  // `isActive` means that the popup has had its turn, not that it is on screen. `isAfter`
  // overrides only `isSkip`; it cannot bring back a popup that has already been shown.
  if (!monsters.isMonsterEvent() || popUp.isActive || (!isAfter && popUp.isSkip())) co_return;

  // Active only for the second before the popup appears, then switched off as the popup takes
  // over.
  go_MonsterBlockCol->SetActive(true);
  co_await Seconds{1};
  go_MonsterPopUp->SetActive(true);
  go_MonsterBlockCol->SetActive(false);
  AppSound::PlayUISound(UIEffectSound::Monster_Alarm);
  co_await Seconds{popUp.waitTime};

  // Set only after the full wait, so a routine stopped earlier leaves the popup its turn. From
  // here on, new runs end at the test above.
  monsters.monsterEventPopUp.isActive = true;
  go_MonsterPopUp->SetActive(false);
  // Comes last so that the offers do not open while the popup is showing. The early return above
  // does not reach it.
  PresentMenuOffers();
}
