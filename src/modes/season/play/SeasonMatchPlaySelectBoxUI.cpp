/*
 * Offers tabs for playing the game oneself and for automatic play, and keeps the choice in the box
 * until `Confirm` writes it to the season's settings. `Open` loads the saved choice through
 * `Apply`. A change of tab, or a return from the shop, then goes through `SetDefaultSetting`,
 * which decides whether the tab shows a slider, a text or an advert. The sliders report back
 * through `OnSelPlayInning` and `OnSelTicketCount`, and `onOk` is called once the settings are
 * saved and the box is hidden.
 */
#include "modes/season/play/SeasonMatchPlaySelectBoxUI.h"

#include "app/sound/AppSound.h"
#include "app/tables/constants/GameCommonTBL.h"
#include "app/text/TextUtility.h"
#include "cards/utility/ItemUtility.h"
#include "economy/ads/ADButtonUI.h"
#include "economy/ads/AdManager.h"
#include "economy/ads/AdMessages.h"
#include "economy/ads/RewardedVideoPlugin.h"
#include "economy/shop/ShopPopUp.h"
#include "engine/scene/FieldList.h"
#include "engine/ui/Sprite.h"
#include "engine/ui/Toggle.h"
#include "league/MatchTypes.h"
#include "modes/season/SeasonManager.h"
#include "ui/boxes/MessageUI.h"
#include "ui/lists/SliderSelectUI.h"
#include "ui/look/CustomColor.h"
#include "ui/screens/MainUI.h"
#include "ui/screens/RefreshUI.h"
#include "ui/screens/UIUtil.h"
#include "user/items/ItemData.h"

TEMPLATE("Season/SeasonMatchPlaySelectBoxUI", SeasonMatchPlaySelectBoxUI)

using namespace Manage::Utility;
using Match::PlayPart;
using Match::PlayType;
using TogType = SeasonMatchPlaySelectBoxUI::TogType;

namespace {

constexpr StringId kNeedsQuickTicket{911054};

constexpr const char* kSeasonQuickTicketRefresh = "SeasonQuickTicket";

int getQuickCount() { return GetMyItemCount(ITEM_EFFECT_CATEGORY::QuickTicket); }
// The limit is the smaller of the table's value and the tickets owned: a table value of 10 with 3
// tickets gives 3, and no tickets give 0.
int maxQuickCount() {
  return std::min(GameCommonTBL::GetData(GameCommonData::Season_AutoQuickTicket_Max), getQuickCount());
}
int maxSimulCount() { return GameCommonTBL::GetData(GameCommonData::Season_AutoSimulTicket_Max); }

// Reverses what `Confirm` saves: an automatic tab is stored as Relay plus the quick flag, another
// tab as Play plus its part. A part other than Attack or Defense selects Play_All.
TogType LastChoice(const SeasonManager& season) {
  if (season.settings.playType() == PlayType::Relay)
    return season.settings.playQuick() ? TogType::Auto_Quick : TogType::Auto_Simul;
  if (season.settings.playStyle() == PlayPart::Attack) return TogType::Play_Attack;
  return season.settings.playStyle() == PlayPart::Defense ? TogType::Play_Defense : TogType::Play_All;
}

PlayPart PartOf(TogType tab) {
  if (tab == TogType::Play_Attack) return PlayPart::Attack;
  return tab == TogType::Play_Defense ? PlayPart::Defense : PlayPart::All;
}

}  // namespace

Ref<SeasonMatchPlaySelectBoxUI> SeasonMatchPlaySelectBoxUI::Open(Callback<> onOk) {
  auto box =
      MainUI::ActiveUI<SeasonMatchPlaySelectBoxUI>(UI::SeasonMatchPlaySelectBoxUI, "Season/SeasonMatchPlaySelectBoxUI");
  if (!box) return {};
  box->onOk = std::move(onOk);
  box->Apply();
  return box;
}

void SeasonMatchPlaySelectBoxUI::Close() { MainUI::InactiveUI(UI::SeasonMatchPlaySelectBoxUI); }

void SeasonMatchPlaySelectBoxUI::Describe(Fields& f) {
  PopupUI::Describe(f);
  FIELDS(uiToggle, slider_ticket, slider_inning, label_ticket, label_inning, label_Count, label_TypeDesc,
         label_PlayDesc, sprite_Color, go_BtnOk, btn_AD);
  METHOD(OnOk);
  METHOD(OnClickPlayAllTab);
  METHOD(OnClickPlayAttackTab);
  METHOD(OnClickPlayDefenseTab);
  METHOD(OnClickAutoSimulTab);
  METHOD(OnClickTeamAutoQuickTab);
  METHOD(OnClickAD);
  METHOD(OnClickQuickTicketAdd);
}

void SeasonMatchPlaySelectBoxUI::Init() {
  slider_inning->onFinish = {this, &SeasonMatchPlaySelectBoxUI::OnSelPlayInning};
  slider_ticket->onFinish = {this, &SeasonMatchPlaySelectBoxUI::OnSelTicketCount};
  // `Clear` removes this registration by the same key. When the shop closes, the count and the
  // current tab are drawn again, so newly bought tickets replace the advert offer with the slider.
  RefreshUI::Register(kSeasonQuickTicketRefresh, RefreshType::Shop_Close,
                      {this, &SeasonMatchPlaySelectBoxUI::RefreshQuickTicketUIs});
}

void SeasonMatchPlaySelectBoxUI::Clear() { RefreshUI::Remove(kSeasonQuickTicketRefresh); }

void SeasonMatchPlaySelectBoxUI::Apply() {
  const SeasonManager& season = SeasonManager::Inst();
  // The slider for innings starts at 1, so a smaller saved value is raised to that.
  selPassInning = std::max(1, season.settings.passInning());
  selQuickCount = season.settings.quickCount();
  selSimulCount = season.settings.simulCount();
  selTagType = LastChoice(season);
  // The advert's details are requested only if it could be offered at all, that is, without any
  // quick ticket.
  if (getQuickCount() == 0 && AdManager::Inst().IsActiveCountLimitAD(ADCOUNTLIMIT::SeasonPlayQuick))
    Net::GProtocol::OnSend_N_COMMERCIAL_INFO(ADAction::Offer, ADCategory::SeasonPlayQuick);
  RefreshQuickTicketUIs();
}

void SeasonMatchPlaySelectBoxUI::RefreshQuickTicketUIs() {
  UIUtil::SetLabel(label_Count, std::to_string(getQuickCount()));
  UIUtil::SetColor(sprite_Color, getQuickCount() == 0 ? CustomColor::Color_15 : CustomColor::Color_01);
  SetDefaultSetting(selTagType);
}

void SeasonMatchPlaySelectBoxUI::SetDefaultSetting(TogType tag) {
  constexpr StringId kIsPlayedAlone{911806}, kGoesOnAfterAllStars{911807}, kAboutAutoPlay{911061},
      kAboutTakingOver{911060};
  // This must be set first, because `isAuto` and `isQuick` read it below.
  selTagType = tag;
  At(uiToggle, ToInt(tag))->Set(true);
  // Both buttons return to their normal state, as `ShowAdvertOffer` may have changed them for the
  // tab shown before.
  go_BtnOk->SetActive(true);
  btn_AD->SetActive(false);

  // On the automatic tabs an all-star game takes precedence over missing tickets, both in the
  // texts and in the branches below, and neither slider is shown for it.
  bool isAllStar = isAuto() && SeasonManager::Inst().isPlayAllStar();
  bool lacksTickets = isQuick() && getQuickCount() == 0;
  UIUtil::SetActive(slider_inning, !isAuto());
  UIUtil::SetActive(slider_ticket, isAuto() && !isAllStar && !lacksTickets);
  UIUtil::SetActive(label_TypeDesc, isAllStar || lacksTickets);
  UIUtil::SetLabel(label_TypeDesc, isAllStar ? kIsPlayedAlone : kNeedsQuickTicket);
  UIUtil::SetLabel(label_PlayDesc, isAllStar ? kGoesOnAfterAllStars : isAuto() ? kAboutAutoPlay : kAboutTakingOver);

  if (!isAuto()) {
    slider_inning->Setting(Match::kRegulationInnings, 1, selPassInning);
    OnSelPlayInning(selPassInning);
  } else if (isAllStar) {
    return;
  } else if (lacksTickets) {
    ShowAdvertOffer();
  } else if (isQuick()) {
    ShowCountSlider(maxQuickCount(), selQuickCount);
  } else {
    ShowCountSlider(maxSimulCount(), selSimulCount);
  }
}

// `count` must be the member that `OnSelTicketCount` writes for the current tab, so that the
// limited value is kept. A count of 5 with a limit of 3 becomes 3, and a limit of 0 still gives 1.
void SeasonMatchPlaySelectBoxUI::ShowCountSlider(int most, int& count) {
  count = std::max(1, std::min(count, most));
  slider_ticket->Setting(most, 1, count);
  OnSelTicketCount(count);
}

void SeasonMatchPlaySelectBoxUI::ShowAdvertOffer() {
  constexpr StringId kWatchAdvert{965001};
  btn_AD->Apply(ADCOUNTLIMIT::SeasonPlayQuick, kWatchAdvert);
  // Without an active advert button, OK stays on show, and pressing it tells the user that a
  // ticket is needed.
  if (!btn_AD->isActive()) return;
  // An advert pays for one game, so the count is fixed at 1, and OK is hidden because it would
  // confirm without the advert.
  selQuickCount = 1;
  go_BtnOk->SetActive(false);
}

void SeasonMatchPlaySelectBoxUI::OnChangeTab(TogType tab) {
  AppSound::PlayUISound(UIEffectSound::MenuSelect);
  if (tab != selTagType) SetDefaultSetting(tab);
}

void SeasonMatchPlaySelectBoxUI::OnSelPlayInning(int value) {
  constexpr StringId kTakeOverIn{911310};
  selPassInning = std::max(1, value);
  UIUtil::SetLabel(label_inning, GetStringFormat(kTakeOverIn, selPassInning));
}

// Both automatic tabs share this slider, so the current tab decides which of the two counts is
// stored.
void SeasonMatchPlaySelectBoxUI::OnSelTicketCount(int value) {
  constexpr StringId kInARow{911034};
  (isQuick() ? selQuickCount : selSimulCount) = value;
  UIUtil::SetLabel(label_ticket, GetStringFormat(kInARow, value));
}

void SeasonMatchPlaySelectBoxUI::Confirm(bool isPaidByAdvert) {
  AppSound::PlayUISound(UIEffectSound::Ok);
  // This returns before any setting is changed, and the box stays open.
  if (isQuick() && getQuickCount() == 0 && !isPaidByAdvert) return MessageUI::Active(kNeedsQuickTicket);
  SeasonManager& season = SeasonManager::Inst();
  season.settings.ApplyPlayType(isAuto() ? PlayType::Relay : PlayType::Play, PartOf(selTagType), isQuick(),
                                isPaidByAdvert);
  season.settings.ApplyPassInning(isAuto() ? 1 : selPassInning);
  // Only the count of the chosen tab is saved, so the other automatic tab keeps its earlier
  // setting.
  if (isQuick()) season.settings.ApplyQuickCount(selQuickCount);
  if (selTagType == TogType::Auto_Simul) season.settings.ApplySimulCount(selSimulCount);
  SetActive(false);
  onOk.CallOnce();
}

void SeasonMatchPlaySelectBoxUI::OnClickAD() {
  // The click itself saves nothing: `Confirm(true)` is passed on as a callback, and its flag lets
  // a quick game through without a ticket.
  RewardedVideoPlugin::ShowRV({this, [this] { Confirm(true); }}, {}, ADCategory::SeasonPlayQuick);
}

void SeasonMatchPlaySelectBoxUI::OnClickQuickTicketAdd() {
  AppSound::PlayUISound(UIEffectSound::Ok);
  ShopPopUp::Open(GoodsCategory::Item);
}
