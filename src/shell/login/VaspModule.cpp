/*
 * Forwards the game's requests to the publisher's SDK after checking that the platform can be
 * used. Most views go through CanShowView, which tells the user about maintenance and refuses
 * builds without the platform. Their results come back in callbacks that are defined elsewhere.
 * The getters read the account and login type that the sign-in has stored, so they are meaningful
 * only after it.
 */
#include "shell/login/VaspModule.h"

#include "app/frame/BuildConfig.h"
#include "shell/login/VaspLogin.h"
#include "ui/boxes/MessageUI.h"

using namespace VaspManager;

namespace {

// Matches whichever market the build is for.
constexpr int kAnyMarket = 100;

/// False while the platform is under maintenance; then tells the user so.
bool IsOpen() {
  constexpr StringId kMaintenance{990002};
  if (isEmergency) MessageUI::Active(kMaintenance);
  return !isEmergency;
}

// IsOpen comes first, so the maintenance message also appears in a build without the publisher's
// platform.
bool CanShowView() { return IsOpen() && isVasp(); }

// keyID is the number of a text, and that text, not the number, is what the SDK receives as the
// key.
void ShowContents(Sdk::ContentsKind kind, int keyID) {
  if (CanShowView()) Sdk::publisher->ShowCustomContents(kind, Text(StringId{keyID}).str(), OnShowDirectBanner);
}

}  // namespace

void VaspModule::ShowReview(int market) {
  if (market < 1 || !isVasp()) return;
  // With 100 the review is shown in every market; with 2, only if the build's market has the value
  // 2.
  if (market == kAnyMarket || market == ToInt(BuildConfig::buildMarket())) Sdk::publisher->ShowReview();
}

void VaspModule::ShowPromotion() {
  if (CanShowView()) Sdk::publisher->ShowPromotion(Sdk::PromotionKind::Banner, false, OnShowPromotionBanner);
}

void VaspModule::ShowDirectBanner(int eventID) { ShowContents(Sdk::ContentsKind::Direct, eventID); }

void VaspModule::ShowCustomView(int eventID) { ShowContents(Sdk::ContentsKind::View, eventID); }

void VaspModule::ShowNotice() {
  if (CanShowView()) Sdk::publisher->ShowPromotion(Sdk::PromotionKind::News, true, OnPromotionEvent);
}

void VaspModule::ShowInquire() {
  if (CanShowView()) Sdk::publisher->ShowDialog(Sdk::DialogKind::Inquiry, account_vid, OnShowVaspDialog);
}

void VaspModule::ShowPrivacy() {
  if (CanShowView()) Sdk::publisher->ShowTerms(OnAuthShowTerms);
}

void VaspModule::ShowCommunity() {
  constexpr StringId kCommunityPage{991067}, kCannotOpen{991096};
  // Needs no SDK, hence no isVasp test. During maintenance the address is not opened, and only the
  // maintenance message appears.
  if (IsOpen() && !Platform::Inst().OpenUrl(Text(kCommunityPage).str())) MessageUI::Active(kCannotOpen);
}

void VaspModule::VaspLogin() {
  // The answer takes the same path as at the start: on success OnAuthLogin stores the account and,
  // outside the login scene, loads that scene.
  if (CanShowView()) Sdk::publisher->Login(Sdk::LoginType::Account, OnAuthLogin);
}

void VaspModule::ShowVasp() {
  if (CanShowView()) Sdk::publisher->ShowDialog(Sdk::DialogKind::Home, account_vid, OnShowVaspDialog);
}

std::string VaspModule::GetPID() { return account_vid; }

std::string VaspModule::GetUID() { return account_uid; }

std::string VaspModule::GetGameToken() { return account_accessToken; }

bool VaspModule::IsAccount() { return loginType == Sdk::LoginType::Account; }

bool VaspModule::IsGuest() { return loginType == Sdk::LoginType::Guest; }

void VaspModule::SendLocalPush(int id, const std::string& title, const std::string& msg, int sec) {
  RegistLocalPush(id, title, msg, sec);
}

void VaspModule::CancelLocalPush(int id) { UnRegistLocalPush(id); }

// A mere question, so it skips IsOpen, which could open a message box.
bool VaspModule::GetOfferwallState() { return isVasp() && Sdk::publisher->IsOfferwallEnabled(); }

void VaspModule::ShowOfferwall() {
  if (isVasp()) Sdk::publisher->ShowOfferwall(onPromotionViewCB);
}
